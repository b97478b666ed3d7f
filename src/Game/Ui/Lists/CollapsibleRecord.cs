namespace Game.Ui.Lists;

/// <summary>A row, or a part of one, of a <see cref="CollapsibleTable"/>.</summary>
public sealed class CollapsibleRecord : Component
{
    /// <summary>Lays the cells side by side.</summary>
    public Table FieldsRoot = null!;

    public RecordFieldCell FieldCellPrefab = null!;

    public List<RecordFieldCell> Cells { get; } = [];

    public int CellNum => Cells.Count;

    public RecordFieldCell? GetCell(int index) => index >= 0 && index < Cells.Count ? Cells[index] : null;

    /// <summary>Makes the cells. Where the data has none, or no width for one, the cell stays empty.</summary>
    public void SetContent(
        FieldCellConfiguration[] configurations, int first, int count, float rowHeight, float[] widths, int firstWidth, Vector2 padding)
    {
        Cells.Clear();
        for (int i = 0; i < count; i++)
        {
            var cell = FieldCellPrefab.Copy(FieldsRoot.Object);
            cell.SetActive(true);
            cell.SetContent(configurations.ElementAtOrDefault(first + i) ?? new FieldCellConfiguration());
            cell.SetCellHeight(rowHeight);
            cell.SetCellWidth(widths.ElementAtOrDefault(firstWidth + i));
            Cells.Add(cell);
        }

        FieldsRoot.Columns = count;
        FieldsRoot.Padding = padding;
        FieldsRoot.HorizontalAlign = HorizontalAlign.LEFT;
        FieldsRoot.VerticalAlign = VerticalAlign.CENTER;
        FieldsRoot.LocalPosition = new Vector3(0, rowHeight / 2, 0);
        FieldsRoot.repositionNow = true;
    }
}
