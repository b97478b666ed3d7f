using System.Numerics;

namespace Game.Tests.Ui.Paging;

public sealed class UIDraggablePagesTests : UiTest
{
    private readonly List<int> filled = [];

    private Sprite[] Marks =>
        [.. Host.Get<PagesIndicator>("marks").Object.GetAll<Sprite>().Where(sprite => sprite.Object.Name == "_ICON_")];

    [Fact]
    public void ViewsThatFallBehindAreUsedAgain()
    {
        var pages = ShowPages(count: 10);
        pages.SetCurrentPage(4);
        filled.Clear();

        pages.SetCurrentPage(5);
        Frames(10);

        Assert.Equal([6], filled);
        Assert.Equal(["4:400", "5:500", "6:600"], Places(pages));
        Assert.Equal(new Vector3(-500, 0, 0), pages.LocalPosition);
    }

    [Theory]
    [InlineData(-3, 0)]
    [InlineData(9, 4)]
    public void OutsideTheNearestPageIsShown(int asked, int shown)
    {
        var pages = ShowPages(count: 5);

        pages.SetCurrentPage(asked);

        Assert.Equal(shown, pages.CurrentPage);
        Assert.Contains($"{shown}:{shown * 100}", Places(pages));
    }

    [Theory]
    [InlineData(1, -40, 0, 1)] // a short way settles on the nearest page
    [InlineData(1, -51, 0, 2)]
    [InlineData(1, -80, 0, 2)] // a flick turns the page
    [InlineData(1, 80, 0, 0)]
    [InlineData(1, 10, 90, 0)] // one that doesn't lead onward leads back
    [InlineData(0, 80, 0, 0)]
    [InlineData(4, -80, 0, 4)]
    public void ADragSettlesOnAPage(int from, float x, float y, int expected)
    {
        var pages = ShowPages(count: 5, size: 50);
        pages.SetCurrentPage(from);
        Frames(10);

        Host.Drag(Middle, new Vector2(x, y));
        Frames(10);

        Assert.Equal(expected, pages.CurrentPage);
        Assert.Equal(-expected * 50, pages.LocalPosition.X, 0.5f);
    }

    [Fact]
    public void PagesFollowTheFingerButNotBeyondTheirEnds()
    {
        var pages = ShowPages(count: 5);
        Frames(10);

        Move(0, -25, -60);
        Assert.Equal(-35, pages.LocalPosition.X, 0.5f);

        // Back beyond the start: a flick with no page to go to still leaves the first one in place.
        Move(200, 120);
        Assert.Equal(-80, pages.LocalPosition.X, 0.5f);
        Pointer.Feed(Middle + new Vector2(120, 0), false);
        Frames(10);
        Assert.Equal(0, pages.LocalPosition.X, 0.5f);
    }

    [Fact]
    public void FewerPagesLeadBackToTheLastOne()
    {
        var pages = ShowPages(count: 5);
        pages.SetCurrentPage(4);

        pages.SetMaxPageNum(3);
        Assert.Equal(2, pages.CurrentPage);

        pages.SetMaxPageNum(8);
        Assert.Equal(2, pages.CurrentPage);
        pages.SetMaxPageNum(0);
        Host.Drag(Middle, new Vector2(-80, 0));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void PagesThatGoUnderTheFingerLeaveNothingToSettleOn(int left)
    {
        var pages = ShowPages(count: 5);
        pages.SetCurrentPage(4);
        Frames(10);

        Move(0, 20);
        pages.Clear();
        pages.AddPages(left);
        Pointer.Feed(Middle + new Vector2(25, 0), false);
        Frames(10);

        Assert.Equal(0, pages.CurrentPage * left);
    }

    [Fact]
    public void AMarkLeadsToItsPage()
    {
        Host.Show("Gallery/UIDraggablePages");
        Host.Step(0.3f);
        Assert.Contains("Page 3", Host.Texts);

        var marks = Marks;
        Assert.Equal([0, 0, 1, 0, 0], marks.Select(mark => mark.Alpha));
        var last = Pointer.Camera!.ToScreen(marks[4].Position);
        Host.Tap(last);
        Host.Step(0.3f);

        Assert.Contains("Page 5", Host.Texts);
        Assert.DoesNotContain("Page 3", Host.Texts);
    }

    [Fact]
    public void MorePagesLeaveTheMarkWhereItWas()
    {
        Host.Show("Gallery/UIDraggablePages");
        Host.Step(0.3f);

        Host.Get<UIDraggablePages>("row").SetMaxPageNum(6);
        Host.Step();

        Assert.Equal([0, 0, 1, 0, 0, 0], Marks.Select(mark => mark.Alpha));
    }

    private UIDraggablePages ShowPages(int count, int size = 100)
    {
        var pages = Show<UIDraggablePages>($"""
            <Panel size="{size}" clip="Hard">
              <UIDraggablePages id="row" bVerticalPage="false" scale="1 0 1"/>
              <UIDraggablePagesClicker touch="true" size="{size}" draggablePagesContainer="row"/>
            </Panel>
            """);
        pages.InitPage(count, new Vector2(size), 3, MakePage, (int page, ref ViewObject view, bool _) =>
        {
            view.Name = Utils.IntToString(page);
            filled.Add(page);
        }, null);
        pages.SetCurrentPage(0);
        return pages;
    }

    private static bool MakePage(int page, out ViewObject? view)
    {
        view = new ViewObject();
        return true;
    }

    private void Move(params float[] places)
    {
        foreach (float place in places)
        {
            Pointer.Feed(Middle + new Vector2(place, 0), true);
            Host.Step();
        }
    }

    private static IEnumerable<string> Places(UIDraggablePages pages) =>
        pages.Object.Children.OrderBy(view => view.Name).Select(view => $"{view.Name}:{view.LocalPosition.X}");
}
