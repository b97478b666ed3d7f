namespace Game.Tests.App;

public sealed class TimerTests : IDisposable
{
    private readonly GameHost host = new();
    private readonly List<string> fired = [];

    [Theory]
    [InlineData(-5, 1)]
    [InlineData(0, 1)]
    [InlineData(90, 3)]
    public void ATimeOutRunsInALaterFrame(int milliseconds, int frames)
    {
        int start = 0;
        int end = 0;
        // Asked for inside a frame, where a careless timer would run in the same one.
        SceneFunctionMgr.Instance.UpdateEvent += () =>
        {
            if (start == 0)
                FPSDisplay.SetTimeout(milliseconds, () => end = Clock.FrameCount);
            start = start == 0 ? Clock.FrameCount : start;
        };
        host.Step(0.2f);
        Assert.Equal(frames, end - start);
    }

    [Fact]
    public void EventsFireInTheOrderOfTheirSecondsAndThenOfTheirAdding()
    {
        Add(9, 2, "late");
        Add(7, 1, "first");
        Add(3, 1, "second");
        host.Step(0.5f);
        Assert.Empty(fired);
        // The game stood still for a minute, real time went on.
        host.Time.Pass(60);
        host.Step();
        Assert.Equal(["first", "second", "late"], fired);
    }

    [Fact]
    public void AddedAgainAnEventMovesAndFiresOnce()
    {
        DelayCallBackHandler callback = () => fired.Add("moved");
        Assert.True(FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(5, 10, callback));
        Assert.False(FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(5, 3, callback));
        host.Step(3.2f);
        Assert.Equal(["moved"], fired);
        host.Step(10);
        Assert.Single(fired);
    }

    [Fact]
    public void AnEventThatFailsRunsOnceAndHoldsNobodyUp()
    {
        int calls = 0;
        FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(1, 1, () =>
        {
            calls++;
            throw new InvalidOperationException("as asked");
        });
        Add(2, 1, "same second");
        host.Step(4);
        Assert.Equal((1, "same second"), (calls, Assert.Single(fired)));
        Assert.Contains("as asked", Assert.Single(host.Errors));
    }

    [Fact]
    public void AnEventMayAddItselfAgain()
    {
        void Again()
        {
            fired.Add("again");
            FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(1, 1, Again);
        }

        Again();
        host.Step(3.1f);
        Assert.Equal(4, fired.Count);
        FPSDisplay.Instance.RemoveDelayEvent(1, Again);
        FPSDisplay.Instance.RemoveDelayEvent(77, Again);
        host.Step(2);
        Assert.Equal(4, fired.Count);
    }

    [Theory]
    [InlineData(7, 1)]
    [InlineData(1020, 0)]
    public void WhatIsOverAlreadyRunsAtOnceButForOneEvent(int id, int calls)
    {
        Add(id, 0, "now");
        Assert.Equal(calls, fired.Count);
        host.Step(2);
        Assert.Equal(calls, fired.Count);
    }

    public void Dispose() => host.Dispose();

    private void Add(int id, int seconds, string name) =>
        FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(id, seconds, () => fired.Add(name));
}
