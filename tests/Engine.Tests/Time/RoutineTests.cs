using System.Collections;

namespace Engine.Tests.Time;

public sealed class RoutineTests : WorldTest
{
    private readonly Host host;
    private readonly List<string> steps = [];

    public RoutineTests()
    {
        Root.SetParent(World.Root);
        host = Root.Add<Host>();
    }

    [Fact]
    public void TheFirstStepRunsInsideTheCallAndWaitsAreKept()
    {
        var routine = host.StartRoutine(Work());
        Assert.Equal(["begin", "inner"], steps);

        Frames();
        Assert.Equal("after inner", steps[^1]);
        Frames(2);
        Assert.Equal("after inner", steps[^1]);
        Frames(2);
        Assert.Equal("end", steps[^1]);
        Assert.True(routine.IsDone);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void HidingTheHostEndsItWithoutAWord(bool isOn)
    {
        host.On = isOn;
        host.StartRoutine(Work());
        Root.Active = false;
        Root.Active = true;
        Frames(5);
        Assert.Equal(["begin", "inner"], steps);
    }

    [Fact]
    public void DelayedCallsGoOnWhileTheHostIsHidden()
    {
        int calls = 0;
        host.CallLater(() => calls++, 0.05f, 0.01f);
        Root.Active = false;
        Frames(3);
        Assert.Equal(6, calls);

        host.CancelCalls();
        Frames();
        Assert.Equal(6, calls);
    }

    [Fact]
    public void ACallIsToComeUntilItRanOrWasCancelled()
    {
        host.CallLater(Once, 0.01f);
        host.CallLater(Again, 0.01f, 0.01f);
        Assert.True(host.HasCall(Once));

        Frames();
        Assert.Equal((false, true), (host.HasCall(Once), host.HasCall(Again)));

        host.CancelCall(Again);
        Assert.False(host.HasCall(Again));
    }

    private void Once() => steps.Add("once");

    private void Again() => steps.Add("again");

    private IEnumerator Work()
    {
        steps.Add("begin");
        yield return Inner();
        steps.Add("after inner");
        yield return Wait.Seconds(0.1f);
        steps.Add("end");
    }

    private IEnumerator Inner()
    {
        steps.Add("inner");
        yield return null;
    }

    public sealed class Host : Component;
}
