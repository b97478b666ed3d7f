using System.Numerics;

namespace Engine.Tests.Tweens;

public sealed class TweenComponentTests : WorldTest
{
    private readonly List<string> heard = [];
    private readonly TweenPosition tween;

    public TweenComponentTests()
    {
        Root.SetParent(World.Root);
        tween = Root.Add<TweenPosition>();
        tween.To = new Vector3(6, 0, 0);
        tween.Duration = 0.2f;
        tween.Finished += _ => heard.Add($"{tween.Progress}");
    }

    private float X => MathF.Round(Root.LocalPosition.X, 3);

    [Fact]
    public void ItPlaysForwardAndBackwardFromWhereItStands()
    {
        tween.PlayForward();
        Frames(4);
        Assert.Equal(4, X);
        tween.PlayBackward();
        Frames(2);
        Assert.Equal(2, X);
        Frames(2);
        Assert.Equal(0, X);
        tween.Toggle();
        Frames(6);
        Assert.Equal(6, X);
        Assert.Equal(["0", "1"], heard);

        // At the end already: whoever waits for the end must hear of it.
        tween.PlayForward();
        Frames();
        Assert.Equal(["0", "1", "1"], heard);

        tween.ResetToStart();
        Assert.Equal(0, X);
        tween.JumpToEnd();
        Assert.Equal(6, X);
        Frames(2);
        Assert.Equal(3, heard.Count);
        tween.Toggle();
        Frames();
        Assert.Equal(5, X);
    }

    [Fact]
    public void StartedOnAHiddenObjectItPlaysOnceThatIsShown()
    {
        Root.Active = false;
        tween.PlayForward();
        Frames(10);
        Assert.Equal(0, X);
        Root.Active = true;
        Frames(2);
        Assert.Equal(2, X);
        tween.On = false;
        Frames(2);
        Assert.Equal(2, X);
        tween.On = true;
        Frames(4);
        Assert.Equal(6, X);
        Assert.Equal(["1"], heard);
    }

    [Fact]
    public void WhatIsStartedAtRestIsWhatPlaysOnShow()
    {
        tween.PlaysOnShow = true;
        tween.JumpToEnd();
        tween.On = false;
        Root.Active = false;
        tween.PlayBackward();
        Root.Active = true;
        Frames(2);
        Assert.Equal(4, X);
    }

    [Fact]
    public void ItStartsOverWithEachShowWhenAskedTo()
    {
        tween.PlaysOnShow = true;
        tween.From = new Vector3(3, 0, 0);
        tween.Delay = 0.1f;
        for (int i = 0; i < 2; i++)
        {
            Root.Active = false;
            Root.Active = true;
            // At its start at once, not a frame later, and until the delay is over.
            Assert.Equal(3, X);
            Frames(3);
            Assert.Equal(3, X);
            Frames(2);
            Assert.Equal(4, X);
        }
    }

    [Theory]
    [InlineData(TweenStyle.Loop, new[] { 1.6f, 3.2f, 4.8f, 0.4f, 2 })]
    [InlineData(TweenStyle.PingPong, new[] { 1.6f, 3.2f, 4.8f, 5.6f, 4 })]
    public void LoopsGoOn(TweenStyle style, float[] expected)
    {
        tween.Style = style;
        tween.Duration = 0.125f;
        tween.PlayForward();
        var places = new List<float>();
        for (int i = 0; i < expected.Length; i++)
        {
            Frames();
            places.Add(MathF.Round(X, 2));
        }

        Assert.Equal(expected, places);
        Assert.Empty(heard);
    }

    [Fact]
    public void TheEndCallsAMethodByName()
    {
        var view = Root.Add<View>();
        var child = new ViewObject("Child", Root);
        var scale = TweenScale.Begin(child, 0.1f, new Vector3(3));
        scale.FinishedMethod = nameof(View.OnScaled);
        Frames(3);
        Assert.Equal(new Vector3(3), child.LocalScale);
        Assert.Same(scale, view.Scaled);
    }

    [Fact]
    public void BeginningAnewForgetsTheFormerCaller()
    {
        TweenPosition.Begin(Root, 0.1f, Vector3.One);
        Frames(4);
        Assert.Equal(Vector3.One, Root.LocalPosition);
        Assert.Empty(heard);

        // Without a duration the value is there at once; the end still comes later, when the caller listens.
        TweenPosition.Begin(Root, 0, Vector3.Zero).Finished += _ => heard.Add("now");
        Assert.Equal(Vector3.Zero, Root.LocalPosition);
        Frames();
        Assert.Equal(["now"], heard);
    }

    [Fact]
    public void ACurveTakesThePlaceOfTheEaseAndCopiesKeepTheSettings()
    {
        Assert.True(Curve.TryParse("0:0 0.5:2 1:1", out var curve));
        tween.Curve = curve;
        var copy = tween.CopyInPlace(World.Root);
        copy.PlayForward();
        Frames(3);
        // Beyond the end and back.
        Assert.Equal(12, copy.LocalPosition.X, 0.01f);
        Assert.Empty(heard);
        Assert.Equal(0, X);
    }

    public sealed class View : Component
    {
        public TweenComponent? Scaled;

        public void OnScaled(TweenComponent tween) => Scaled = tween;
    }
}
