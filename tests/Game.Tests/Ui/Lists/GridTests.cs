using System.Numerics;

namespace Game.Tests.Ui.Lists;

public sealed class GridTests : UiTest
{
    [Fact]
    public void ARowOfTextsIsAsHighAsItsHighestCell()
    {
        DataStr.initData(new Dictionary<string, object?> { ["short"] = "Short", ["long"] = "A text that needs more than one line in its column" });
        var form = Show<DataForm>("""<textTable size="500 300" columnsWidths="100, 80, 80, 80, 80"/>""");

        form.CreateFrom(["short", "√", "", "long", "√", "short", "√", "√", "√", "√", "long", "short"], 5);

        int[] heights = [.. form.container.Children.Select(cell => cell.Get<DataGrid>()!.SpriteHeight)];
        Assert.All(heights[..5], height => Assert.Equal(heights[3], height));
        Assert.All(heights[5..10], height => Assert.Equal(heights[5], height));
        Assert.True(heights[3] > heights[5]);
        // The last row isn't complete.
        Assert.True(heights[10] > heights[11]);
        Assert.Equal(["Short", "√", "", "A text that needs more than one line in its column"], form.container.Children.Take(4)
            .Select(cell => cell.Get<DataGrid>()!.lab_text.Text));

        form.CreateFrom(["short"], 5);
        Assert.Single(form.container.Children);
    }

    [Fact]
    public void ARuledGridKeepsItsHeader()
    {
        var grid = Show<DGrid>("""
            <DGrid includedHeaderRow="true">
              <cut field="frame" of="field"/>
              <cut field="vline" of="bar_gold"/>
              <cut field="hline" of="bar_gold"/>
            </DGrid>
            """);
        var header = Cells(3);
        grid.cells = header;
        grid.FillDGrid(3, 100, 2, 40, Cells(6));
        grid.Reposition();

        Assert.Equal(new Vector2(324, 20 + 3 * 40 + 4), grid.frame.PixelSize);
        Assert.Equal(new Vector3(214, -10, 0), header[2].LocalPosition);
        Assert.Equal(new Vector3(10, -10 - 2 * 42, 0), grid.cells[6].LocalPosition);
        Assert.Equal(2, LineCount("GridR_"));

        grid.Empty();
        Assert.Equal(header, grid.cells);
        Assert.Equal(0, LineCount("GridR_"));
        grid.FillDGrid(3, 100, 1, 40, Cells(3));
        grid.Reposition();
        Assert.Equal(1, LineCount("GridR_"));
        grid.BindData("data", (cells, _) => Assert.Equal(3, cells.Length));

        int LineCount(string name) => grid.Object.Children.Count(child => child.Name.StartsWith(name, StringComparison.Ordinal));
    }

    [Fact]
    public void SlotsAreFilledOneAfterAnotherAndStayInView()
    {
        var storage = Show<SimpleStorageTableView>("""
            <SimpleStorageTableView size="100 100" rows="8" columns="1">
              <scroll size="100%" panel.field="draggablePanel"><Table field="itemRoot uiTable" anchor="TopLeft"/></scroll>
              <SlotSample field="itemPrefab" template="true" touch="true" size="50 50">
                <cut of="field" size="100%"/>
                <text field="number"/>
              </SlotSample>
            </SimpleStorageTableView>
            """);
        Host.Step();
        int touched = -1;
        storage.OnSlotItemClick = slot => touched = slot;

        storage.SetContent(7);
        storage.SetContent(8);
        storage.SetContent(9);
        Assert.Equal(0, storage.draggablePanel.LocalPosition.Y);
        Host.Tap("8");
        Assert.Equal(1, touched);
        storage.SetContent(10);
        Assert.True(storage.draggablePanel.LocalPosition.Y > 0);

        storage.SetContent([1, 2, 3, 4, 5, 6], 0);
        Host.Step(0.3f);
        Assert.Equal(6, storage.CurIndex);
        Assert.Equal(6 * 50 + 25 - 50, storage.draggablePanel.LocalPosition.Y, 1f);

        storage.SetContent([1, 2], 0);
        Host.Step();
        Assert.Equal(0, storage.draggablePanel.LocalPosition.Y, 0.1f);
        Assert.Equal(["1", "2"], Host.Texts);
        // More ids than slots, and one more.
        storage.SetContent([.. Enumerable.Range(1, 12)], 0);
        storage.SetContent(13);
        Assert.Null(storage.GetNextItem());
    }

    [Fact]
    public void OnlyRowsInTheWindowAreActive()
    {
        var table = Show<RowOptimizedTable>("""<RowOptimizedTable><Table field="ItemsRoot" columns="1"/></RowOptimizedTable>""");
        table.SetContent([.. Cells(5), null, .. Cells(5)]);
        Assert.Equal((10, 400f), (table.ItemNum, table.CurrentY));

        table.SetActiveRows(0, 120);
        Assert.Equal([0, 1, 2], Active());
        table.SetActiveRows(41, 160);
        Assert.Equal([1, 2, 3], Active());
        table.SetActiveRows(330, 9000);
        Assert.Equal([8, 9], Active());
        Host.Step();
        // Hidden rows keep their places.
        Assert.Equal(-9 * 40, table.ItemsRoot.Object.Children[9].LocalPosition.Y);

        IEnumerable<int> Active() => Enumerable.Range(0, 10).Where(i => table.ItemsRoot.Object.Children[i].Active);
    }

    [Fact]
    public void ACircleTurnsBackToItsFocusedItem()
    {
        var circle = Show<CircleScrollList>($"""
            <CircleScrollList radius="100" eachArc="{MathF.PI * 100 / 6}" focusIndex="2">
              <CircleScrollPanel field="scrollPanel"><group size="300 300" touch="true"><with.CircleScrollContent/></group></CircleScrollPanel>
            </CircleScrollList>
            """);
        foreach (var item in Cells(14))
            circle.AddItem(item);
        circle.Layout();
        Assert.Equal(100, circle.itemsList[3].LocalPosition.X, 0.01f);

        Host.WaitFor(() => circle.isFocus);
        Assert.Equal(60, circle.scrollPanel.LocalAngles.Z, 0.1f);

        Pointer.Feed(Middle + new Vector2(0, 100), true);
        Host.Step();
        Pointer.Feed(Middle + new Vector2(-40, 100), true);
        Host.Step(0.5f);
        Assert.InRange(circle.scrollPanel.LocalAngles.Z, 75, 90);
        Pointer.Feed(Middle + new Vector2(-40, 100), false);

        // More than a full turn is still the same place.
        circle.focusIndex = 13;
        Host.Step();
        Host.WaitFor(() => circle.isFocus);
        Assert.Equal(30, circle.scrollPanel.LocalAngles.Z, 0.1f);
    }

    // 40 high, with their origin in the top left corner.
    private static ViewObject[] Cells(int count) => [.. Enumerable.Range(0, count).Select(_ =>
    {
        var cell = new ViewObject("Cell");
        var ground = new ViewObject("Ground", cell) { LocalScale = new Vector3(80, 40, 1) }.Add<Sprite>();
        ground.SpriteName = "row";
        ground.Pivot = Pivot.TopLeft;
        return cell;
    })];
}
