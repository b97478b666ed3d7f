using System.Numerics;

namespace Game.Tests.Ui.Gestures;

public sealed class UIClickerTests : UiTest
{
    private readonly List<string> heard = [];
    private readonly UIClicker clicker;
    private int frame;

    public UIClickerTests()
    {
        clicker = Show<UIClicker>("<UIClicker touch='true' size='200'/>");
        clicker.singleClickHandler += (_, _) => Hear("click");
        clicker.doubleClickHandler += (_, _) => Hear("double");
        clicker.longPressStartHandler += (_, _) => Hear("long");
        clicker.longPressOverHandler += (_, _) => Hear("long over");
        clicker.draggingHandler += (_, way) => Hear($"drag {((Vector2)way.data!).X}");
        clicker.dragOverHandler += (_, way) => Hear($"drop {((Vector2)way.data!).X}");
    }

    // One character a frame: "_" the finger is down, "." it is up.
    [Theory]
    [InlineData("__................", "13 click")]
    [InlineData("____________......", "13 click")]
    [InlineData("_______________...", "16 click")]
    [InlineData("________________..", "16 long, 17 long over")]
    [InlineData("__...__...........", "8 double")]
    [InlineData("__..____________________________.....", "33 double")]
    [InlineData("__................__..............", "13 click, 31 click")]
    public void TouchesBecomeOneGestureEach(string touches, string expected)
    {
        foreach (char touch in touches)
            Step(Middle, touch == '_');

        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void ADragBeginsBeyondItsThresholdAndEndsALongPress()
    {
        for (int i = 0; i < 16; i++)
            Step(Middle, true);
        Step(Middle + new Vector2(20, 0), true);
        Step(Middle + new Vector2(21, 0), true);
        Step(Middle + new Vector2(51, 0), true);
        Step(Middle + new Vector2(51, 0), false);

        Assert.Equal("16 long, 18 drag 21, 18 long over, 19 drag 51, 20 drop 51", string.Join(", ", heard));
    }

    [Theory]
    [InlineData(52, false)]
    [InlineData(53, true)]
    public void OnlyAQuickLastStepIsAFlick(float step, bool expected)
    {
        Step(Middle, true);
        Step(Middle + new Vector2(step, 0), true);

        Assert.Equal(expected, clicker.IsFastDraggingMomentum());
    }

    [Fact]
    public void AQuickStepIsNoFlickOnceTheFingerRests()
    {
        Step(Middle, true);
        Step(Middle + new Vector2(99, 0), true);
        for (int i = 0; i < 10; i++)
            Step(Middle + new Vector2(99, 0), true);

        Assert.False(clicker.IsFastDraggingMomentum());
    }

    [Fact]
    public void WithoutDoubleClicksTheClickComesAtOnce()
    {
        clicker.bSingleClick = false;
        Step(Middle, true);
        Step(Middle, false);
        for (int i = 0; i < 20; i++)
            Step(Middle, false);

        Assert.Equal(["2 click"], heard);
    }

    [Fact]
    public void ATapThatClosedItsScreenDoesNothingWhenThatOpensAgain()
    {
        Step(Middle, true);
        Step(Middle, false);
        clicker.SetActive(false);
        Frames(30);
        clicker.SetActive(true);
        Frames(30);

        Assert.Empty(heard);
    }

    [Fact]
    public void ADraggedObjectLiesWhereTheFingerHoldsIt()
    {
        var target = Box2.Around(new Vector2(1, 0), new Vector2(0.2f));
        Assert.False(clicker.IsIntersects(target));

        Step(Middle, true);
        Step(Middle + new Vector2(240, 0), true);

        Assert.True(clicker.IsIntersects(target));
    }

    [Theory]
    [InlineData(3, 0, 1)]
    [InlineData(11, 0, 4)]
    [InlineData(9, 0.3f, 1)]
    [InlineData(17, 0.3f, 4)]
    public void AShortClickIsOneBeatAndAHeldButtonBeatsUntilItIsReleased(int framesHeld, float firstPause, int expected)
    {
        var presser = clicker.Add<UILongPresser>();
        presser.FirstPause = firstPause;
        var beats = new List<object?>();
        presser.updateHandler += (_, beat) => beats.Add(beat.data);
        presser.OnReleaseHandler += (_, _) => beats.Add("over");

        for (int i = 0; i < framesHeld; i++)
            Step(Middle, true);
        for (int i = 0; i < 11; i++)
            Step(Middle, false);

        Assert.Equal([.. Enumerable.Range(0, expected).Cast<object?>(), "over"], beats);
    }

    private void Step(Vector2 finger, bool down)
    {
        frame++;
        Pointer.Feed(finger, down);
        Host.Step();
    }

    private void Hear(string gesture) => heard.Add($"{frame} {gesture}");
}
