using System.Numerics;

namespace Game.Tests.Ui.Paging;

/// <summary>Three pages of the gallery's slide view take part, a fourth one doesn't.</summary>
public sealed class GSlideViewTests : UiTest
{
    private const string First = "The road to the old castle is open.";
    private const string Second = "Your guild won the day.";
    private const string Third = "New wares have come.";

    private readonly GSlideView view;

    public GSlideViewTests()
    {
        Host.Show("Gallery/GSlideView");
        Host.Step(0.1f);
        view = Host.Get<GSlideView>("GSlideView");
    }

    [Fact]
    public void PagesGoOnByThemselvesInARing()
    {
        Host.Step(1);
        foreach (string text in new[] { First, Second, Third, First })
        {
            Assert.Equal([text], Shown());
            Host.Step(view.changeTime);
        }

        view.tweenPaused = true;
        Host.Step(view.changeTime * 2);
        Assert.Equal([Second], Shown());
    }

    [Theory]
    [InlineData(First, -100)]
    [InlineData(Second, -320)]
    [InlineData(Third, 320)]
    [InlineData(Second, -20, -60)]
    [InlineData(First, -60, -70)]
    [InlineData(First, -60, 40, 30)]
    public void ASwipeTurnsThePageWhenItIsLongOrEndsQuickly(string expected, params int[] finger)
    {
        var from = Middle;
        Pointer.Feed(from, true);
        Host.Step();
        // The first two step lengths would be flicks, so the long ways are walked.
        foreach (int place in finger.Length == 1 ? Enumerable.Range(1, 20).Select(i => finger[0] * i / 20) : finger)
        {
            Pointer.Feed(Middle + new Vector2(place, 0), true);
            Host.Step();
        }

        Pointer.Feed(Middle + new Vector2(finger[^1], 0), false);
        Host.Step(0.4f);

        Assert.Equal([expected], Shown());
    }

    [Fact]
    public void ASwipeIsNoClickOnWhatItBeganOn()
    {
        int clicks = 0;
        TouchEvents.Of(view).Click = _ => clicks++;

        Host.Drag(Middle, new Vector2(-100, 0));
        Host.Step(0.4f);
        Assert.Equal(0, clicks);

        Host.Tap(Middle);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ADotLeadsToItsPage()
    {
        var dots = view.dotContainer!.Object.GetAll<PDotItem>().ToArray();
        Assert.Equal(3, dots.Length);

        Host.Tap(Pointer.Camera!.ToScreen(dots[2].Position));
        Host.Step(0.4f);

        Assert.Equal([Third], Shown());
        Assert.Equal(dots[2].Position.X, view.dotCurrent!.Position.X, 0.001f);
    }

    private IEnumerable<string> Shown() => Host.Texts.Intersect([First, Second, Third]);
}
