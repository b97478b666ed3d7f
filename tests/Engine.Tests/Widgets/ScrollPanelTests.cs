using System.Numerics;
using Engine.Tests.Input;

namespace Engine.Tests.Widgets;

public sealed class ScrollPanelTests : StageTest
{
    private readonly ScrollPanel panel;
    private readonly List<ViewObject> rows = [];

    // A window of 200 x 300 around the panel's place; ten rows of 200 x 100 begin at its top.
    public ScrollPanelTests()
    {
        panel = List("list", Root);
        Fill(10);
    }

    [Fact]
    public void MovingMovesTheClipTheOtherWayAndTellsOfIt()
    {
        var moves = new List<Vector3>();
        panel.OnMovingEvent += moves.Add;
        panel.MoveRelative(new Vector3(0, 70, 0));

        Assert.Equal(new Vector3(0, 70, 0), panel.LocalPosition);
        Assert.Equal(new Vector2(0, -70), panel.ClipCenter);
        Assert.Equal([new Vector3(0, 70, 0)], moves);
    }

    [Fact]
    public void ContentFollowsTheFingerAndADragIsNoClick()
    {
        Press(0, 0);
        Assert.True(panel.isPressDown);
        Drag(5, 40);
        Near(40, panel);
        Assert.Equal(0, panel.LocalPosition.X);
        Drag(0, 25);
        Near(65, panel);
        Release();
        Assert.False(panel.isPressDown);
        Assert.DoesNotContain("click", Heard(rows[1]));
    }

    [Fact]
    public void AThrowGlidesOnAndEndsExactly()
    {
        Press(0, 0);
        for (int i = 0; i < 5; i++)
            Drag(0, 20);
        Release();
        Assert.True(panel.IsMoving);
        float released = panel.LocalPosition.Y;

        Frames(90);
        Assert.Equal(Vector3.Zero, panel.momentum);
        Assert.False(panel.IsMoving);
        Assert.InRange(panel.LocalPosition.Y, released + 100, released + 300);
    }

    [Fact]
    public void HoldingStillBeforeTheReleaseThrowsNothing()
    {
        Press(0, 0);
        Drag(0, 60);
        Frames(8);
        Release();
        Frames(30);
        Near(60, panel);
    }

    [Theory]
    [InlineData(-150, 0)]
    [InlineData(900, 700)]
    public void ContentSpringsBackToItsEnds(float dragged, float end)
    {
        panel.MoveRelative(new Vector2(0, dragged));
        panel.Press(true);
        panel.Press(false);
        Frames(60);
        Near(end, panel);
        Assert.Equal(new Vector2(0, -panel.LocalPosition.Y), panel.ClipCenter);
    }

    [Fact]
    public void RestrictingAtOnceClosesGapsOnly()
    {
        Assert.False(panel.RestrictWithinBounds(true));
        panel.MoveRelative(new Vector2(0, 300));
        Assert.False(panel.RestrictWithinBounds(true));
        panel.MoveRelative(new Vector2(30, 500));
        Assert.True(panel.RestrictWithinBounds(true));
        Assert.Equal(new Vector3(30, 700, 0), panel.LocalPosition);
    }

    [Fact]
    public void AWindowAtTheEndOfAListStaysFullWhenTheListBecomesShorter()
    {
        panel.SetDragAmount(0, 1);
        Frames(1);
        foreach (var row in rows.Skip(4))
            row.Active = false;
        panel.MarkContent();
        Frames(1);
        Near(100, panel);
    }

    [Fact]
    public void AFewRowsGoBackToWhereTheyLay()
    {
        foreach (var row in rows.Skip(1))
            row.Active = false;
        Press(0, 100);
        Drag(0, -80);
        Assert.True(panel.LocalPosition.Y < -40);
        Release();
        Frames(60);
        Near(0, panel);

        panel.disableDragIfFits = true;
        Press(0, 100);
        Drag(0, -80);
        Near(0, panel);
    }

    [Fact]
    public void AResetShowsTheStartOnceAndTellsOfIt()
    {
        int resets = 0;
        panel.OnReposition += (_, _) => resets++;
        panel.MoveRelative(new Vector2(0, 430));
        panel.resetPosition = true;
        Assert.True(panel.resetPosition);
        Frames(3);
        Assert.False(panel.resetPosition);
        Assert.Equal(1, resets);
        Near(0, panel);

        panel.relativePositionOnReset = new Vector2(0, 1);
        panel.ResetPosition();
        Near(700, panel);
        panel.SetDragAmount(0, 0.5f);
        Near(350, panel);
    }

    [Fact]
    public void AResetComesAfterTheLayoutsOfTheSameFrame()
    {
        var grid = rows[0].Parent!.Add<Grid>();
        grid.CellHeight = 100;
        grid.MaxPerLine = 1;
        Frames();
        panel.resetPosition = true;
        panel.MoveRelative(new Vector2(0, 400));
        grid.LocalPosition = new Vector3(0, 1000, 0);
        grid.CellHeight = 200;
        grid.repositionNow = true;
        Frames();
        Near(-900, panel);
    }

    [Fact]
    public void BoundsSetFromOutsideAreKept()
    {
        Assert.Equal(new Box2(-100, -850, 100, 150), panel.bounds);
        Assert.False(panel.customizeBounds);
        panel.bounds = new Box2(-100, -250, 100, 150);
        panel.ResetPosition();
        Fill(5);
        Assert.True(panel.customizeBounds);
        Assert.Equal(new Box2(-100, -250, 100, 150), panel.bounds);
        panel.SetDragAmount(0, 1);
        Near(100, panel);
    }

    [Fact]
    public void ALargeContentIsMeasuredWhenItMayHaveChangedOnly()
    {
        Fill(1100);
        var before = panel.bounds;
        rows[^1].LocalPosition -= new Vector3(0, 100, 0);
        Assert.Equal(before, panel.bounds);

        Press(0, 0);
        Assert.Equal(before.Bottom - 100, panel.bounds.Bottom);
    }

    [Fact]
    public void ASpringArrivesExactlyAndAPressEndsIt()
    {
        int arrivals = 0;
        panel.SpringTo(new Vector3(0, 200, 0), 8, () => arrivals++);
        Frames(2);
        Press(0, 0);
        Release();
        Frames(30);
        Assert.Equal(0, arrivals);
        Assert.InRange(panel.LocalPosition.Y, 20, 150);

        panel.onDragFinished = () => panel.SpringTo(new Vector3(0, 200, 0), 8, () => arrivals++);
        Press(0, 0);
        Release();
        Frames(60);
        Assert.Equal(1, arrivals);
        Near(200, panel);
    }

    [Fact]
    public void TheWheelScrollsThePanelUnderThePointerUpToItsEnds()
    {
        // Between two rows nothing can be touched; the panel is still there.
        foreach (var row in rows)
            row.LocalScale = new Vector3(200, 80, 1);
        Press(0, 50);
        Release();

        Pointer.Scroll(-1);
        Frames();
        Pointer.Scroll(-1);
        Frames(40);
        Near(240, panel);
        Pointer.Scroll(5);
        Frames(60);
        Near(10, panel);
    }

    [Fact]
    public void NestedPanelsScrollTheirOwnWay()
    {
        var inner = List("inner", rows[0].Parent!);
        inner.scale = new Vector3(1, 0, 0);
        for (int i = 0; i < 5; i++)
            Box($"cell {i}", i * 100, 100, 100, 100, inner.Object).Add<DragsPanel>();

        Press(0, 100);
        Drag(-50, 30);
        Assert.Equal(-50, inner.LocalPosition.X, 0.01f);
        Near(0, panel);
        Release();

        // The inner list has nothing to scroll when its cells fit; the wheel goes to the one around it.
        inner.ClipSize = new Vector2(2000, 300);
        Frames(60);
        Pointer.Scroll(-1);
        Frames(40);
        Near(120, panel);
    }

    [Fact]
    public void AWindowWithATouchBoxOfItsOwnIsDraggedBetweenTheRows()
    {
        foreach (var row in rows)
            row.Get<TouchBox>()!.On = false;
        panel.Add<TouchBox>();
        panel.Add<DragsPanel>();
        panel.MoveRelative(new Vector2(0, 500));

        Press(99, 149);
        Drag(0, -100);
        Near(400, panel);
        Release();
        Press(99, 151);
        Assert.False(panel.isPressDown);
    }

    [Fact]
    public void AReleaseReachesThePanelFromADestroyedRow()
    {
        Press(0, 0);
        Assert.True(panel.isPressDown);
        rows[1].Destroy();
        Frames();
        Assert.False(panel.isPressDown);
    }

    [Fact]
    public void ScrollBarAndContentMoveEachOther()
    {
        var bar = new ViewObject("bar", Root) { LocalPosition = new(300, 0, 0) }.Add<ScrollBar>();
        bar.Background = Box("track", 0, 0, 20, 300, bar.Object).Get<Blank>();
        bar.Foreground = Box("handle", 0, 0, 16, 300, bar.Object).Get<Blank>();
        foreach (var part in bar.Object.Children)
            part.Get<TouchBox>()!.On = false;
        bar.Add<TouchBox>();
        panel.verticalScrollBar = bar;
        Frames();
        Assert.Equal(0.3f, bar.Size, 0.001f);

        panel.MoveRelative(new Vector2(0, 350));
        Assert.Equal(0.5f, bar.Value, 0.001f);
        Assert.Equal(new Vector3(16, 90, 1), bar.Foreground!.LocalScale);
        Assert.Equal(0, bar.Foreground.LocalPosition.Y, 0.01f);

        Press(300, 40);
        Drag(0, 110);
        Release();
        Assert.Equal(0, bar.Value, 0.001f);
        Near(0, panel);

        panel.SetDragAmount(0, 1);
        panel.ResetScrollBar();
        Near(0, panel);
    }

    private static void Near(float y, ScrollPanel panel) => Assert.Equal(y, panel.LocalPosition.Y, 0.02f);

    private static ScrollPanel List(string name, ViewObject parent)
    {
        var list = new ViewObject(name, parent).Add<ScrollPanel>();
        list.Clip = ClipKind.Hard;
        list.ClipSize = new Vector2(200, 300);
        return list;
    }

    private void Fill(int count)
    {
        var content = panel.Object.Find("content") ?? new ViewObject("content", panel.Object);
        for (int i = 0; i < count; i++)
        {
            var row = Box($"row {rows.Count}", 0, 100 - rows.Count * 100, 200, 100, content);
            row.Add<DragsPanel>();
            rows.Add(row);
        }
    }
}
