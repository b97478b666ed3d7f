using System.Collections;
using System.Numerics;

namespace Engine.Tests.Tweens;

public sealed class TweenTests : WorldTest
{
    private readonly List<string> heard = [];
    private readonly Host host;

    public TweenTests()
    {
        Root.SetParent(World.Root);
        host = Root.Add<Host>();
    }

    [Fact]
    public void AValueEasesOutAndEndsExactlyInTime()
    {
        float value = 10;
        var tween = Tween.To(() => value, v => value = v, 20, 0.2f).OnDone(() => heard.Add("done"));
        Frames(3);
        Assert.Equal(17.5f, value, 0.001f);
        Frames(2);
        Assert.True(tween.IsPlaying);
        Frames();
        Assert.Equal(20, value);
        Frames(3);
        Assert.Equal(["done"], heard);
    }

    [Fact]
    public void DelayLoopsAndPingPongKeepTheirTimes()
    {
        var values = new List<float>();
        float value = 0;
        Tween.To(() => value, v => value = v, 3, 0.1f).Ease(Ease.Linear).Delay(0.1f).Loops(2, pingPong: true)
            .OnDone(() => heard.Add("back"));
        // What is set during the delay is where the way starts.
        value = 0;
        for (int i = 0; i < 10; i++)
        {
            Frames();
            values.Add(MathF.Round(value, 3));
        }

        Assert.Equal([0, 0, 0, 1, 2, 3, 2, 1, 0, 0], values);
        Assert.Equal(["back"], heard);

        values.Clear();
        var endless = Tween.To(() => value, v => value = v, 2, 0.1f).Ease(Ease.Linear).Loops();
        Frames(100);
        Assert.Equal(2f / 3, value, 0.01f);
        endless.Finish();
        Assert.Equal(2, value);
    }

    [Fact]
    public void ANewTweenOfTheSamePropertyReplacesTheOld()
    {
        Tween.Move(Root, new Vector3(10, 0, 0), 0.1f).OnDone(() => heard.Add("old"));
        Frames(2);
        Tween.MoveWorld(Root, Vector3.Zero, 0.1f).OnDone(() => heard.Add("new"));
        Tween.Scale(Root, Vector3.Zero, 0.1f).OnDone(() => heard.Add("other property"));
        // The same setter is the same property.
        Tween.To(host.Get, host.Set, 1, 0.1f).OnDone(() => heard.Add("old setter"));
        Tween.To(host.Get, host.Set, 5, 0.1f).OnDone(() => heard.Add("new setter"));
        Frames(4);
        Assert.Equal(["new", "other property", "new setter"], heard);
        Assert.Equal(Vector3.Zero, Root.LocalPosition);
        Assert.Equal(5, host.Value);
    }

    [Fact]
    public void ADelayedTweenLetsTheOneBeforeItEnd()
    {
        Tween.Scale(Root, new Vector3(2), 0.1f).OnDone(() => heard.Add("up"));
        Tween.Scale(Root, Vector3.One, 0.1f).Delay(0.1f).OnDone(() => heard.Add("down"));
        Frames(7);
        Assert.Equal(["up", "down"], heard);

        // But one that still waits gives way to a newer one.
        Tween.Scale(Root, Vector3.Zero, 0.1f).Delay(0.2f).OnDone(() => heard.Add("late"));
        Tween.Scale(Root, new Vector3(3), 0.1f);
        Frames(20);
        Assert.Equal(new Vector3(3), Root.LocalScale);
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void TweensEndQuietlyWithTheirTarget()
    {
        var child = new ViewObject("Child", Root);
        var childHost = child.Add<Host>();
        var move = Tween.Move(child, Vector3.One, 0.1f).OnDone(() => heard.Add("move"));
        Tween.To(childHost.Get, childHost.Set, 1, 0.1f).OnDone(() => heard.Add("component"));
        new TweenSequence().Wait(0.1f).With(Tween.Scale(child, Vector3.One, 0.1f)).OnDone(() => heard.Add("sequence"));
        Frames();
        child.Destroy();
        Frames(5);
        Assert.True(move.IsDone);
        Assert.Empty(heard);
        Assert.InRange(childHost.Value, 0.1f, 0.9f);
    }

    [Fact]
    public void StopRewindAndFinish()
    {
        Tween Start(float end) => Tween.Move(Root, new Vector3(end, 0, 0), 0.2f).Ease(Ease.Linear).OnDone(() => heard.Add($"{end}"));

        var stopped = Start(6);
        Frames(3);
        stopped.Stop();
        Frames();
        Assert.Equal(3, Root.LocalPosition.X, 0.001f);

        var rewound = Start(9);
        Frames(2);
        rewound.Rewind();
        Frames();
        Assert.Equal(3, Root.LocalPosition.X, 0.001f);
        Assert.Empty(heard);

        Start(12).Finish();
        Assert.Equal(12, Root.LocalPosition.X);
        Assert.Equal(["12"], heard);
    }

    [Fact]
    public void StopAllReachesWhatIsBelowOnlyWhenAsked()
    {
        var child = new ViewObject("Child", Root);
        var own = Tween.Move(Root, Vector3.One, 1);
        var below = Tween.Move(child, Vector3.One, 1);
        Tween sequence = new TweenSequence().Then(Tween.Scale(child, Vector3.One, 1));
        Frames();
        Tween.StopAll(Root);
        Assert.Equal([false, true, true], [own.IsPlaying, below.IsPlaying, sequence.IsPlaying]);
        Tween.StopAll(Root, below: true);
        Assert.Equal([false, false], [below.IsPlaying, sequence.IsPlaying]);
    }

    [Fact]
    public void ASequencePlaysItsPartsInOrderAndTogether()
    {
        var child = new ViewObject("Child", Root);
        var sequence = new TweenSequence()
            .Then(Tween.Move(Root, new Vector3(1, 0, 0), 0.1f).OnDone(() => heard.Add("moved")))
            .With(Tween.Scale(child, new Vector3(2), 0.2f).OnDone(() => heard.Add("scaled")))
            .Wait(0.1f)
            .Then(Tween.Move(Root, new Vector3(5, 0, 0), 0.1f).Ease(Ease.Linear).OnDone(() => heard.Add("moved on")))
            .OnDone(() => heard.Add("all"));
        Frames(5);
        Assert.Equal(["moved"], heard);
        Frames(4);
        Assert.Equal(["moved", "scaled"], heard);
        Assert.Equal(1, Root.LocalPosition.X);
        Frames();
        // The second move starts where the first one ended.
        Assert.Equal(1 + 4 / 3f, Root.LocalPosition.X, 0.001f);
        Frames(2);
        Assert.Equal(["moved", "scaled", "moved on", "all"], heard);
        Assert.True(sequence.IsDone);
    }

    [Fact]
    public void ASequenceRunsBackAndAgain()
    {
        new TweenSequence()
            .Then(Tween.Move(Root, new Vector3(3, 0, 0), 0.1f).Ease(Ease.Linear))
            .Then(Tween.Move(Root, new Vector3(3, 3, 0), 0.1f).Ease(Ease.Linear))
            .Loops(2, pingPong: true);
        Frames(6);
        Assert.Equal(new Vector3(3, 3, 0), Root.LocalPosition);
        Frames(4);
        Assert.Equal(2, Root.LocalPosition.X, 0.001f);
        Frames(2);
        Assert.Equal(Vector3.Zero, Root.LocalPosition);

        new TweenSequence().Then(Tween.Move(Root, new Vector3(1, 0, 0), 0.1f).OnDone(() => heard.Add("run"))).Loops(3);
        Frames(9);
        Assert.Equal(["run", "run", "run"], heard);
    }

    [Fact]
    public void ASequenceIsReplacedAsAWhole()
    {
        Tween Play(string name) => new TweenSequence()
            .Then(Tween.Scale(Root, new Vector3(2), 0.1f)).Then(Tween.Scale(Root, Vector3.One, 0.1f)).OnDone(() => heard.Add(name));

        Play("first");
        Frames(2);
        Play("second");
        Frames(10);
        Assert.Equal(["second"], heard);
        Assert.Equal(Vector3.One, Root.LocalScale);
    }

    [Fact]
    public void APathLeadsThroughItsPointsAndAShakeBackToItsPlace()
    {
        Vector3[] points = [new(0, 0, 0), new(1, 1, 0), new(2, 0, 0)];
        Tween.Path(Root, points, 0.2f).Ease(Ease.Linear);
        Frames(3);
        Assert.True(Vector3.Distance(points[1], Root.LocalPosition) < 0.01f);
        Frames(3);
        Assert.True(Vector3.Distance(points[2], Root.LocalPosition) < 0.0001f);

        var rest = Root.LocalPosition;
        Tween.Shake(Root, new Vector3(10, 0, 0), 0.5f);
        Frames(2);
        Assert.NotEqual(rest, Root.LocalPosition);
        Assert.Equal(rest.Y, Root.LocalPosition.Y);
        Tween.Shake(Root, new Vector3(10, 0, 0), 0.5f);
        Frames(16);
        Assert.Equal(rest, Root.LocalPosition);
    }

    [Fact]
    public void FadingReachesAllWidgetsBelowAndTurnsGoTheWholeWay()
    {
        var patch = new ViewObject("Patch", Root).Add<Patch>();
        Tween.Fade(Root, 0, 0.1f);
        Tween.Turn(Root, new Vector3(0, 0, 360), 0.1f).Ease(Ease.Linear);
        Frames();
        Assert.Equal(120, Root.LocalAngles.Z, 0.01f);
        Frames(2);
        Assert.Equal(0, patch.Alpha);

        // A panel fades as a whole and leaves its widgets as they are.
        patch.Alpha = 0.5f;
        var panel = Root.Add<Panel>();
        Tween.Fade(Root, 0, 0.1f);
        Frames(3);
        Assert.Equal([0, 0.5f], [panel.Alpha, patch.Alpha]);
    }

    [Fact]
    public void RoutinesWaitForTheEndHoweverItComes()
    {
        host.StartRoutine(Work());
        Frames(4);
        Assert.Equal(["moved"], heard);
        Tween.StopAll(Root);
        Frames();
        Assert.Equal(["moved", "stopped"], heard);

        IEnumerator Work()
        {
            yield return Tween.Move(Root, Vector3.One, 0.1f);
            heard.Add("moved");
            yield return Tween.Move(Root, Vector3.Zero, 5f);
            heard.Add("stopped");
        }
    }

    [Fact]
    public void AFailureEndsItsTweenOnly()
    {
        Tween.To(() => 0f, _ => throw new InvalidOperationException("broken"), 1, 1);
        new TweenSequence()
            .Then(Tween.Move(Root, Vector3.One, 0.1f).OnDone(() => throw new InvalidOperationException("broken")))
            .OnDone(() => heard.Add("done"));
        Frames(4);
        Assert.Equal(["done"], heard);
        Assert.Equal(2, Errors.Count);
        Errors.Clear();
    }

    [Fact]
    public void RunningTweensAllocateNothing()
    {
        var child = new ViewObject("Child", Root);
        child.Add<Patch>();
        Tween.Move(Root, Vector3.One, 1000);
        Tween.Fade(Root, 0, 1000);
        new TweenSequence().Then(Tween.Scale(child, Vector3.One, 1000)).With(Tween.Turn(child, Vector3.One, 1000));
        TweenAlpha.Begin(child, 1000, 0);
        Frames(10);
        long before = GC.GetAllocatedBytesForCurrentThread();
        World.Step(Clock.NominalFrame);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    public sealed class Host : Component
    {
        public float Value;

        public float Get() => Value;

        public void Set(float value) => Value = value;
    }
}
