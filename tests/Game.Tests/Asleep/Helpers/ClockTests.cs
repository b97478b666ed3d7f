namespace Game.Tests.Asleep.Helpers;

public sealed class ClockTests : IDisposable
{
    private readonly GameHost host = new();

    [Fact]
    public void TheClockFollowsTheServerOnceItIsSet()
    {
        Assert.Equal((false, Clock.UtcNow.ToUnixTimeSeconds()), (ZTime.Valid, ZTime.Now));
        host.Time.Pass(5.7f);
        ZTime.Now = 3;
        Assert.False(ZTime.Valid);
        ZTime.Now = 1_000_000;
        host.Time.Pass(9.5f);
        Assert.Equal((true, 1_000_010), (ZTime.Valid, ZTime.Now));
        Assert.Equal((10, 0), (ZTime.Since(1_000_000), ZTime.Since(2_000_000)));
    }

    [Fact]
    public void IntervalsGoByRealTimeAndTimeOutsByGameTime()
    {
        int intervals = 0;
        int timeouts = 0;
        Clock.TimeScale = 0.5f;
        object interval = Coroutines.SetInterval(() => intervals++, 1000);
        Coroutines.SetTimeout(() => timeouts++, 1000);
        Coroutines.ClearTimeout(Coroutines.SetTimeout(() => timeouts += 100, 1000));
        host.Step(1.2f);
        Assert.Equal((1, 0), (intervals, timeouts));
        host.Step(1);
        Assert.Equal((2, 1), (intervals, timeouts));
        Coroutines.ClearInterval(interval);
        host.Step(2);
        Assert.Equal(2, intervals);
    }

    [Fact]
    public void TheNextFrameIsNeverThisOne()
    {
        int? frame = null;
        var member = new Member { Update = () => frame ??= Clock.FrameCount };
        int called = 0;
        member.Update += () => Coroutines.NextFrame(() => called = Clock.FrameCount);
        ZBehaviourMgr.GetInstance().Add(member);
        host.Step();
        Assert.Equal(0, called);
        host.Step();
        Assert.Equal(frame + 1, called);
    }

    [Fact]
    public void AMemberThatFailsDoesNotHoldUpTheOthers()
    {
        int steps = 0;
        int halves = 0;
        var good = new Member { Update = () => steps++, HalfSecond = () => halves++ };
        var manager = ZBehaviourMgr.GetInstance();
        var bad = new Member { Update = () => throw new InvalidOperationException("as asked") };
        manager.Add(bad);
        manager.Add(good);
        manager.Add(good);
        host.Step();
        Assert.Equal(1, steps);
        manager.Remove(bad);
        host.Step(1);
        Assert.Equal(2, halves);
        Assert.Contains("as asked", Assert.Single(host.Errors));
    }

    public void Dispose() => host.Dispose();

    private sealed class Member : IZBehaviour
    {
        public Action? Update { get; set; }

        public Action? HalfSecond { get; set; }

        public void ZUpdate() => Update?.Invoke();

        public void ZLoopHalfSecond() => HalfSecond?.Invoke();
    }
}
