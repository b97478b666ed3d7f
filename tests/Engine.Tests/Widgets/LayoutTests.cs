using System.Numerics;
using Engine.Tests.Input;

namespace Engine.Tests.Widgets;

public sealed class LayoutTests : StageTest
{
    [Theory]
    [InlineData(Arrangement.Horizontal, 2, "b(0,0) c(30,0) d(0,-20)")]
    [InlineData(Arrangement.Vertical, 2, "b(0,0) c(0,-20) d(30,0)")]
    [InlineData(Arrangement.Horizontal, 0, "b(0,0) c(30,0) d(60,0)")]
    public void AGridSkipsHiddenChildren(Arrangement arrangement, int perLine, string expected)
    {
        var grid = new ViewObject("grid", Root).Add<Grid>();
        (grid.CellWidth, grid.CellHeight, grid.MaxPerLine, grid.Arrangement) = (30, 20, perLine, arrangement);
        Box("a", 7, 7, 10, 10, grid.Object).Active = false;
        foreach (string name in "bcd".Select(c => c.ToString()))
            Box(name, 7, 7, 10, 10, grid.Object);

        grid.Reposition();
        Assert.Equal(expected, Places(grid));
    }

    [Fact]
    public void LayoutsRunOnRequestAndInTheAskedOrder()
    {
        var grid = new ViewObject("grid", Root).Add<Grid>();
        (grid.CellWidth, grid.Sorted) = (10, true);
        foreach (string name in new[] { "0010", "0002", "0001" })
            Box(name, 0, 0, 10, 10, grid.Object);

        grid.repositionNow = true;
        Frames();
        Assert.Equal("0010(20,0) 0002(10,0) 0001(0,0)", Places(grid));

        grid.Order = (_, _) => 0;
        grid.Reposition();
        Assert.Equal("0010(0,0) 0002(10,0) 0001(20,0)", Places(grid));
    }

    // A window of 300 in a ground of 400, and a button below it.
    [Theory]
    [InlineData(9, 0, 400, -180)]
    [InlineData(1, 0, 200, -80)]
    [InlineData(0, 0, 210, -85)]
    public void APanelIsAsHighAsItsListNeeds(int rows, float middle, float height, float button)
    {
        var dialog = new ViewObject("dialog", Root);
        var ground = new ViewObject("ground", dialog) { LocalScale = new Vector3(220, 400, 1) }.Add<Sprite>();
        ground.Kind = SpriteKind.Sliced;
        var below = Box("button", 0, -180, 100, 30, dialog);
        var list = new ViewObject("list", dialog).Add<ScrollPanel>();
        (list.Clip, list.ClipSize) = (ClipKind.Hard, new Vector2(200, 300));
        dialog.Add<FitsList>();

        for (int i = 0; i < rows; i++)
            Box("row", 0, 100 - 100 * i, 200, 100, list.Object);
        Frames();

        Assert.Equal(
            (middle, height, button),
            (dialog.LocalPosition.Y + ground.LocalPosition.Y, ground.LocalScale.Y, dialog.LocalPosition.Y + below.LocalPosition.Y));
    }

    // Columns 40 and 30 wide, rows 20 and 10 high, 1 and 2 of padding on each side: 74 x 38 in all.
    [Theory]
    [InlineData(HorizontalAlign.LEFT, VerticalAlign.TOP, 0, 0)]
    [InlineData(HorizontalAlign.RIGHT, VerticalAlign.DOWN, -74, 38)]
    [InlineData(HorizontalAlign.CENTER, VerticalAlign.CENTER, -37, 19)]
    public void ATableIsAsWideAndHighAsItsCells(HorizontalAlign across, VerticalAlign down, float x, float y)
    {
        var table = new ViewObject("table", Root).Add<Table>();
        (table.Columns, table.Padding, table.HorizontalAlign, table.VerticalAlign) = (2, new Vector2(1, 2), across, down);
        var wide = Box("wide", 5, 5, 40, 10, table.Object);
        var high = Box("high", 5, 5, 20, 20, table.Object);
        high.Get<Blank>()!.Pivot = Pivot.TopLeft;
        var group = new ViewObject("group", table.Object) { LocalScale = new Vector3(2, 2, 1) };
        Box("inside", 100, 0, 5, 5, group);
        var last = Box("last", 5, 5, 30, 10, table.Object);

        table.Reposition();
        Assert.Equal(new Vector3(x + 21, y - 12, 0), wide.LocalPosition);
        Assert.Equal(new Vector3(x + 43, y - 2, 0), high.LocalPosition);
        Assert.Equal(new Vector3(x + 6 - 200, y - 31, 0), group.LocalPosition);
        Assert.Equal(new Vector3(x + 58, y - 31, 0), last.LocalPosition);
    }

    [Fact]
    public void ALayoutMayAskForAnotherOneOfTheSameFrame()
    {
        var outer = new ViewObject("outer", Root).Add<Table>();
        outer.Columns = 1;
        var inner = new ViewObject("inner", outer.Object).Add<Table>();
        inner.Columns = 1;
        var last = Box("last", 0, 0, 10, 10, outer.Object);
        Box("a", 0, 0, 10, 10, inner.Object);
        Frames();
        inner.Repositioned += () => outer.repositionNow = true;

        Box("b", 0, 0, 10, 10, inner.Object);
        outer.repositionNow = true;
        inner.repositionNow = true;
        Frames();
        Assert.Equal(-25, last.LocalPosition.Y);
    }

    private static string Places(Grid grid) => string.Join(' ', grid.Object.Children
        .Where(child => child.Active).Select(child => $"{child.Name}({child.LocalPosition.X},{child.LocalPosition.Y})"));
}
