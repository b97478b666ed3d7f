namespace Game.Tests.App;

public sealed class TimeStampTests : IDisposable
{
    private readonly GameHost host = new(new HostOptions
    {
        Start = new(2030, 5, 1, 13, 59, 0, TimeSpan.Zero),
        Zone = TimeZoneInfo.CreateCustomTimeZone("ten", TimeSpan.FromHours(10), "ten", "ten"),
    });

    [Fact]
    public void AStopwatchCountsWholeSeconds()
    {
        host.Time.Pass(10.4f);
        var stamp = new TimeStamp();
        host.Time.Pass(2.2f);
        Assert.Equal(3, stamp.GetTimeSpan(true));
        Assert.Equal(0, stamp.GetTimeSpan());
    }

    [Fact]
    public void AWatcherWaitsForThePlayersOwnMidnight()
    {
        TimeWatcher? watcher = null;
        Assert.True(watcher.IsTimesUp());
        watcher = new TimeWatcher();
        Assert.False(watcher.IsTimesUp());
        host.Time.Pass(60);
        Assert.True(watcher.IsTimesUp());
        Assert.True(new TimeWatcher(0).IsTimesUp());
    }

    public void Dispose() => host.Dispose();
}
