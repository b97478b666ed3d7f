using System.Numerics;

namespace Game.Tests.Ui.Lists;

public sealed class RecyclingListTests : UiTest
{
    private const int Seen = 5;
    private const int Rows = 8;

    // What each row was filled with last.
    private readonly Dictionary<ViewObject, int> filled = [];
    private RecyclingList list = null!;

    private ScrollPanel Panel => list.draggablePages!;

    [Theory]
    [InlineData(300)] // a flick
    [InlineData(4_000)] // further than all rows reach
    [InlineData(60_000)]
    public void NoMovementLeavesABlank(float step)
    {
        Show(10_000);

        for (int i = 0; i < 10; i++)
        {
            Panel.MoveRelative(new Vector3(0, step, 0));
            AssertWindowIsFull();
        }

        while (Panel.LocalPosition.Y > 0)
        {
            Panel.MoveRelative(new Vector3(0, -MathF.Min(step * 0.7f, Panel.LocalPosition.Y), 0));
            AssertWindowIsFull();
        }

        Assert.Equal(0, list.GetCurIndex());
        // Screens rely on it: at the start, the rows stand in the order in which they were made.
        Assert.Equal(list.Object.Children, list.ItemList);
    }

    [Fact]
    public void AThrowRunsThroughTheListAndEndsWithItsLastElement()
    {
        Show(200);
        for (int i = 0; i < 60; i++)
        {
            Host.Drag(Middle - new Vector2(0, 90), new Vector2(0, 180));
            AssertWindowIsFull();
        }

        Host.Step(2);

        Assert.Equal(199, filled[list.ItemList[^1]]);
        Assert.Equal(200 * 40 - 200, Panel.LocalPosition.Y, 1f);
        Assert.Equal(1, list.mScrollBar!.Value, 0.01f);
    }

    [Theory]
    [InlineData(200, 3)] // gaps between the rows
    [InlineData(225, 0)] // a row is always cut off
    public void WheelAndScrollBarLeadToTheLastElementAndBack(int window, int gap)
    {
        Show(50, window: window, gap: gap);
        Host.Tap(Middle);

        Pointer.Scroll(-20);
        Host.Step(2);
        AssertLastElementIsWhole();
        Pointer.Scroll(20);
        Host.Step(2);
        Assert.Equal(0, Panel.LocalPosition.Y, 1f);

        Host.Drag(Pointer.Camera!.ToScreen(list.mScrollBar!.Foreground!.Position), new Vector2(0, -2 * window));
        AssertLastElementIsWhole();

        void AssertLastElementIsWhole()
        {
            AssertWindowIsFull(gap);
            Assert.Equal(49, filled[list.ItemList[^1]]);
            Assert.Equal(Panel.ClipBox.Bottom, Bounds.Of(list.ItemList[^1], Panel.Object).Bottom, gap + 1f);
        }
    }

    [Theory]
    [InlineData(3, 120, 0.5f)]
    [InlineData(100, 4_000, 3.4f)] // 50 units a frame, the last 200 slowly
    [InlineData(9_000, 360_000, 6)] // nobody is locked out for minutes
    [InlineData(20_000, 399_800, 6)] // beyond the end: the last element, without a gap below it
    [InlineData(-4, 0, 0.1f)]
    public void GoesToAnElementAtItsPace(int index, float expected, float seconds)
    {
        Show(10_000);

        list.GotoIndex(index);
        Host.Step(seconds);

        Assert.Equal(expected, Panel.LocalPosition.Y, 1f);
        AssertWindowIsFull();
        Assert.True(Panel.enableDrag);
    }

    [Fact]
    public void AListThatIsLeftAtOnceMakesItsRowsLater()
    {
        Show(100, isLeftAtOnce: true);

        Assert.Equal(Rows, list.Object.Children.Count);
        AssertWindowIsFull();
    }

    [Fact]
    public void HidingTheListOnTheWayDoesNotLockIt()
    {
        Show(10_000);
        list.GotoIndex(5_000);
        Assert.False(Panel.enableDrag);

        list.SetActive(false);

        Assert.True(Panel.enableDrag);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AResetLeadsToTheStartUnlessSwitchedOff(bool selfReposition)
    {
        Show(1_000);
        list.selfReposition = selfReposition;
        GoTo(500);

        Panel.resetPosition = true;
        Host.Step(6);

        Assert.Equal(selfReposition, list.IsTheTop());
        AssertWindowIsFull();
    }

    [Fact]
    public void NewDataStartsAtTheTopAtOnceWithTheFirstRows()
    {
        Show(1_000);
        GoTo(500);
        filled.Clear();

        list.ResetPosition(true);
        list.SetMaxCount(6);

        // The screen fills them itself, for its data may not be sorted yet.
        Assert.Empty(filled);
        Assert.Equal([0, -40, -80, -120, -160, -200], Shown().Select(row => (int)row.LocalPosition.Y + 20));
        Host.Step(1);
        Assert.Equal(0, Panel.LocalPosition.Y, 0.1f);
    }

    [Fact]
    public void ElementsThatGrowPushTheLaterOnesDown()
    {
        Show(100);
        list.SetItemOffset(2, 80);
        list.ResetPosition(true);
        list.SetMaxCount(101);

        GoTo(50);
        Assert.Equal(50 * 40 + 80, Panel.LocalPosition.Y, 1f);
        AssertWindowIsFull();

        // What is added afterwards doesn't know of the shift.
        GoTo(100);
        var last = list.ItemList.Single(row => filled[row] == 100);
        Assert.Equal(-20 - 100 * 40, last.LocalPosition.Y);

        // The scroll bar leads to the end of a last one that grew.
        list.SetItemOffset(100, 60);
        Host.Drag(Pointer.Camera!.ToScreen(list.mScrollBar!.Foreground!.Position), new Vector2(0, -400));
        Assert.Equal(101 * 40 + 60 - 200, Panel.LocalPosition.Y, 1f);
    }

    [Fact]
    public void RemovedElementsLeaveNeitherRowsNorGaps()
    {
        Show(100);
        GoTo(90);

        list.SetMaxCount(50);
        AssertWindowIsFull();
        Assert.Equal(49, filled[list.ItemList[^1]]);

        list.SetMaxCount(3);
        Assert.Equal([0, 1, 2], Shown().Select(row => filled[row]));
        Assert.Equal(0, Panel.LocalPosition.Y, 0.1f);
        Assert.Equal(0, list.mScrollBar!.Alpha);

        list.SetMaxCount(0);
        Assert.Empty(Shown());
        list.SetMaxCount(20);
        Assert.Equal(Rows, Shown().Count());
        Assert.Equal(1, list.mScrollBar.Alpha);
    }

    [Fact]
    public void TheScrollBarLeadsWhileItIsHeld()
    {
        Show(10_000);
        Host.Drag(Middle - new Vector2(0, 90), new Vector2(0, 180));
        var track = Pointer.Camera!.ToScreen(list.mScrollBar!.Position);

        Host.Drag(track + new Vector2(0, 90), new Vector2(0, -90));

        Assert.InRange(list.GetCurIndex(), 4_000, 6_000);
        AssertWindowIsFull();
        // The throw from before is over.
        float place = Panel.LocalPosition.Y;
        Host.Step(0.5f);
        Assert.Equal(place, Panel.LocalPosition.Y);
    }

    [Fact]
    public void RowsOfTheViewCanStandInATable()
    {
        list = Show<RecyclingList>("""
            <ScrollPanel size="200 200" clip="Hard">
              <Table columns="1" padding="0 5" anchor="TopLeft">
                <with.RecyclingList childeCountInScreen="4"/>
                <row repeat="7" size="200 40"/>
              </Table>
            </ScrollPanel>
            """);
        Host.Step();
        list.SetItemListAsSelfChildren(true);
        list.SetMaxCount(30);
        list.GotoIndex(20);
        Host.Step(1.5f);

        // The table must not bring the rows back to the top.
        list.Get<Table>()!.Reposition();

        Assert.Equal(20, list.GetCurIndex());
        AssertWindowIsFull(gap: 10);
    }

    private void Show(int count, bool isLeftAtOnce = false, int window = 200, int gap = 0)
    {
        list = Show<RecyclingList>($"""
            <group><recycling size="200 {window}" seen="{Seen}"/><row id="template" size="180 40" active="false"/></group>
            """);
        list.itemSpace = gap;
        list.OnItemMoved = (row, index) => filled[row] = index;
        list.SetMaxCount(count);
        list.InitItem(Host.Find("template")!.Copy(null), Rows);
        bool isDone = false;
        list.OnItemCreateDone = () => isDone = true;
        if (isLeftAtOnce)
        {
            Host.Step();
            list.SetActive(false);
            Host.Step();
            list.SetActive(true);
        }

        Host.WaitFor(() => isDone);
        for (int i = 0; i < Rows; i++)
            filled[list.ItemList[i]] = i;
    }

    private void GoTo(int index)
    {
        list.GotoIndex(index);
        Host.WaitFor(() => Panel.enableDrag);
    }

    private IEnumerable<ViewObject> Shown() => list.ItemList.Where(row => row.Shown);

    private void AssertWindowIsFull(float gap = 0)
    {
        var window = Panel.ClipBox;
        float end = window.Top;
        foreach (var row in Shown().Select(row => Bounds.Of(row, Panel.Object)).Where(row => row.Overlaps(window)))
        {
            Assert.True(row.Top >= end - gap - 0.5f, $"Nothing between {end} and {row.Top} at {Panel.LocalPosition.Y}");
            end = row.Bottom;
        }

        // Beyond the last element there is nothing to show.
        Assert.True(end <= window.Bottom + gap + 0.5f || list.IsTheBottom(), $"Nothing below {end} at {Panel.LocalPosition.Y}");
    }
}
