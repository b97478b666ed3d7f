namespace Game.Tests.GuildWar;

public sealed class GvGInfoTests
{
    [Theory]
    [InlineData(GvGPeriod.Prepare, 100, 30.7f, 70)]
    [InlineData(GvGPeriod.Prepare, 100, 150f, 0)]
    [InlineData(GvGPeriod.Prepare, 0, 0f, -1)]
    [InlineData(GvGPeriod.None, 0, 0f, 0)]
    public void CountsDownFromItsArrival(int period, int left, float age, int expected)
    {
        var info = new GvGInfo { period = period, surpluseTime = left, fixTime = Clock.RealTime - age };

        Assert.Equal(expected, info.remainTime);
    }
}
