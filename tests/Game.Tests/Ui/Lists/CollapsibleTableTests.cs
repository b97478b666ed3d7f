using System.Numerics;

namespace Game.Tests.Ui.Lists;

public sealed class CollapsibleTableTests : UiTest
{
    private const int Rows = 20;
    private const int Columns = 16;

    private CollapsibleTable table = null!;

    [Theory]
    [InlineData(100, -100, true, true)] // the body moves both ways
    [InlineData(100, 130, true, false)] // the titles sideways only
    [InlineData(-160, -100, false, true)] // the names up and down only
    [InlineData(-160, 130, false, false)] // the corner not at all
    public void FrozenPartsStayInStep(float x, float y, bool sideways, bool upAndDown)
    {
        ShowTable();

        Host.Drag(Middle + new Vector2(x, y), new Vector2(-60, 50));

        // Even while the content glides on, and after it came to rest.
        for (int i = 0; i < 60; i++)
        {
            var body = PanelOf(CollapsibleTable.ETablePart.BottomRight).LocalPosition;
            Assert.Equal(sideways, body.X < -30);
            Assert.Equal(upAndDown, body.Y > 25);
            Assert.Equal(new Vector3(body.X, 0, 0), PanelOf(CollapsibleTable.ETablePart.TopRight).LocalPosition);
            Assert.Equal(new Vector3(0, body.Y, 0), PanelOf(CollapsibleTable.ETablePart.BottomLeft).LocalPosition);
            Assert.Equal(Vector3.Zero, PanelOf(CollapsibleTable.ETablePart.TopLeft).LocalPosition);
            Host.Step();
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, false)] // seen already
    [InlineData(9, true)]
    [InlineData(40, false)] // the table has no such column
    public void TheColumnOfThePlayersLevelComesIntoView(int level, bool scrolls)
    {
        StartFacade(level);
        ShowTable();

        Host.Step(8);

        float x = PanelOf(CollapsibleTable.ETablePart.BottomRight).LocalPosition.X;
        Assert.Equal(scrolls, x < 0);
        if (scrolls)
            Assert.True(table.IsColumnVisible(CollapsibleTable.ETablePart.BottomRight, level - 1, true));
        Host.Step(1);
        Assert.Equal(x, PanelOf(CollapsibleTable.ETablePart.BottomRight).LocalPosition.X);
    }

    [Fact]
    public void NewContentReplacesTheOldOneAndASmallOneShrinksTheTable()
    {
        ShowTable();
        Assert.Equal([1, 1, Rows - 1, Rows - 1], Records());
        Assert.Equal(["r0c0"], CellsOf(CollapsibleTable.ETablePart.TopLeft));

        // Short of a width and of the last cells, as a careless reply may be.
        var small = Content(3, 3);
        small.CellWidth = [100, 50];
        small.FieldsConfigurations = small.FieldsConfigurations[..7];
        table.SetContent(small);

        Assert.Equal([1, 1, 2, 2], Records());
        Assert.Equal(["r1c1", "r1c2", "", ""], CellsOf(CollapsibleTable.ETablePart.BottomRight));
        Assert.Equal(new Vector2(152, 3 * 44), table.TableSize);

        IEnumerable<int> Records() => table.PartAreas.Select(area => area!.Records.Count);
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(-51, 0)]
    [InlineData(-53, -52)]
    [InlineData(-9999, -52 * (Columns - 1))]
    public void OffsetsAlignWithColumns(float x, int expected)
    {
        ShowTable();

        Assert.Equal(expected, table.AlignColumn(x, CollapsibleTable.ETablePart.BottomRight));
    }

    private static void StartFacade(int level) =>
        ApplicationFacade.Instance.RegisterProxy(new PlayerInfoProxy { data = new PlayerInfo { VIPLV = level } });

    private static CollapsibleTableConfiguration Content(int rows, int columns) => new()
    {
        FieldsConfigurations = [.. Enumerable.Range(0, rows * columns).Select(
            i => new FieldCellConfiguration { TextKeyOrSpriteName = $"r{i / columns}c{i % columns}" })],
        RecordsNum = rows,
        FieldsNumOfRecord = columns,
        ConstantFieldsNum = 1,
        ConstantRowNum = 1,
        RowHeight = 40,
        CellWidth = [100, .. Enumerable.Repeat(50f, columns - 1)],
        Padding = new Vector2(1, 2),
    };

    private void ShowTable()
    {
        table = Show<CollapsibleTable>("""<frozenTable tableSize="400 300"/>""");
        table.SetContent(Content(Rows, Columns));
    }

    private ScrollPanel PanelOf(CollapsibleTable.ETablePart part) => table.PartAreas[(int)part]!.DragPanel;

    private IEnumerable<string> CellsOf(CollapsibleTable.ETablePart part) =>
        table.PartAreas[(int)part]!.Records.SelectMany(record => record.Cells).Select(cell => cell.TextContent.Text);
}
