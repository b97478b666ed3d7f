namespace Game.Ui.Lists;

/// <summary>A table of texts, each row as high as its highest cell.</summary>
public sealed class DataForm : Component
{
    public DataGrid gridPrefab = null!;

    /// <summary>Lays the cells out.</summary>
    public Table uiTable = null!;

    /// <summary>Holds the cells.</summary>
    public ViewObject container = null!;

    /// <summary>By default the one on the container or around it.</summary>
    public ScrollPanel? daraPanel;

    public int[] ColumnsWidths = [];

    private DataGrid[] grids = [];

    /// <summary>Shows texts by their keys, row by row.</summary>
    public void CreateFrom(string?[] strings, int columns)
    {
        ClearGrid();
        grids = new DataGrid[strings.Length];
        for (int i = 0; i < strings.Length; i++)
        {
            var cell = gridPrefab.Copy(container);
            cell.SetActive(true);
            cell.SetContent(strings[i]);
            if (i % columns < ColumnsWidths.Length)
                cell.SpriteWidth = ColumnsWidths[i % columns];
            grids[i] = cell;
            if ((i + 1) % columns == 0)
                ResizeGrid(i - columns + 1, i);
        }

        uiTable.Columns = columns;
        uiTable.Reposition();
        daraPanel ??= container.GetInParents<ScrollPanel>();
        if (daraPanel.IsAlive())
            daraPanel.resetPosition = true;
    }

    public void ClearGrid() => container.DestroyChildren();

    /// <summary>Makes cells as high as the highest of them.</summary>
    public void ResizeGrid(int first, int last)
    {
        int highest = 0;
        for (int i = first; i <= last; i++)
            highest = Math.Max(highest, grids[i].SpriteHeight);
        for (int i = first; i <= last; i++)
            grids[i].SpriteHeight = highest;
    }
}
