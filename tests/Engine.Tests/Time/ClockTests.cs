namespace Engine.Tests.Time;

public sealed class ClockTests : IDisposable
{
    private readonly ITimeSource before = Clock.Source;

    public void Dispose() => Clock.Source = before;

    [Fact]
    public void TheServerTellsTheDateAndTheMachineWhetherItIsSummerTime()
    {
        var winter = new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero);
        Clock.Source = new HandTime(winter, TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin"));
        Clock.Follow(winter.AddMonths(6).ToUnixTimeSeconds());
        Assert.Equal(new DateTime(2030, 7, 1, 13, 0, 0), Clock.Now.DateTime);
    }
}
