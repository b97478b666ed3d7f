namespace Game.Tests.Home.Tutorial;

public sealed class FTEProxyTests
{
    [Theory]
    [InlineData(5, "", 0, true)]
    [InlineData(5, "", 1, false)]
    [InlineData(5, "", 2, true)]
    [InlineData(5, "", 32, true)]
    [InlineData(-1, "", 100, false)]
    [InlineData(0, "010", 100, false)]
    [InlineData(0, "010", 101, true)]
    [InlineData(0, "010", 103, false)]
    public void KnowsFinishedStages(int flags, string moreFlags, int stage, bool complete)
    {
        (FTEProxy.currFteFlag, FTEProxy.curFteEx) = (flags, moreFlags);

        try
        {
            Assert.Equal(complete, FTEProxy.IsStageComplete(stage));
        }
        finally
        {
            (FTEProxy.currFteFlag, FTEProxy.curFteEx) = (0, "");
        }
    }
}
