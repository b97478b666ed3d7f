namespace Game.Asleep.Widgets.Lists;

/// <summary>Cells in rows and columns of given sizes, with lines between them and a frame around.</summary>
public sealed class DGrid : Component
{
    /// <summary>Template of the lines between rows.</summary>
    public Sprite vline = null!;

    /// <summary>Template of the lines between columns.</summary>
    public Sprite hline = null!;

    public Sprite frame = null!;

    /// <summary>Asks for a layout at the end of the frame.</summary>
    public bool repositionNow;

    public float[]? columnsWidth;
    public float[]? rowsHeight;

    /// <summary>Thickness of the lines between columns.</summary>
    public int horizontalLineWeight = 1;

    /// <summary>Thickness of the lines between rows.</summary>
    public int verticalLineWeight = 1;

    public float leftPadding = 10f;
    public float rightPadding = 10f;
    public float topPadding = 10f;
    public float bottomPadding = 10f;
    public float columnPadding = 2f;
    public float rowPadding = 2f;

    /// <summary>The template of the lines between columns lies, and is to be turned.</summary>
    public bool rotateColumnSprite;

    public bool drawRowLine = true;
    public bool drawColumnLine = true;
    public bool drawFrame = true;

    /// <summary>The first row is a header, which stays when the grid is filled anew.</summary>
    public bool includedHeaderRow;

    /// <summary>Row by row.</summary>
    public ViewObject[]? cells;

    private readonly List<Sprite> lines = [];
    private ViewObject? cellRoot;

    public delegate void BindDataHandler<in T>(ViewObject[] cells, T data);

    private int columnCount => columnsWidth?.Length ?? 0;

    private int headerCount => includedHeaderRow ? Math.Min(columnCount, cells?.Length ?? 0) : 0;

    /// <summary>Replaces the cells, save for a header row.</summary>
    public void FillDGrid(int columns, float width, int rows, float height, ViewObject[] newCells)
    {
        var header = includedHeaderRow && cells != null ? cells[..Math.Min(columns, cells.Length)] : [];
        columnsWidth = [.. Enumerable.Repeat(width, columns)];
        rowsHeight = [.. Enumerable.Repeat(height, includedHeaderRow ? rows + 1 : rows)];
        cells = [.. header, .. newCells];
        Prepare();
    }

    /// <summary>Removes lines and cells, save for a header row.</summary>
    public void Empty()
    {
        foreach (var line in lines)
            line.Object.DestroyNow();
        lines.Clear();
        int kept = headerCount;
        for (int i = kept; i < cells?.Length; i++)
            cells[i].DestroyNow();
        cells = kept > 0 ? cells![..kept] : null;
        columnsWidth = null;
        rowsHeight = null;
    }

    /// <summary>Hands the cells below the header row, and the data, to who fills them.</summary>
    public void BindData<T>(T data, BindDataHandler<T>? handler)
    {
        if (handler == null)
            throw new ArgumentNullException(nameof(handler), "You need a BindDataHandler.");
        handler(cells == null ? [] : cells[headerCount..], data);
    }

    public void SetCellAt(int row, int column, ViewObject cell)
    {
        if (cells != null)
            cells[row * columnCount + column] = cell;
    }

    /// <summary>Draws the lines and places the cells.</summary>
    public void Reposition()
    {
        if (cells == null || columnsWidth == null || rowsHeight == null)
            return;
        float[] columnsX = Starts(columnsWidth, leftPadding, columnPadding);
        float[] rowsY = [.. Starts(rowsHeight, topPadding, rowPadding).Select(y => -y)];
        float width = columnsWidth.Sum() + columnPadding * Math.Max(columnsWidth.Length - 1, 0);
        float height = rowsHeight.Sum() + rowPadding * Math.Max(rowsHeight.Length - 1, 0);
        if (drawFrame)
        {
            frame.LocalScale = new Vector3(leftPadding + width + rightPadding, topPadding + height + bottomPadding, 1);
            frame.LocalPosition = Vector3.Zero;
        }

        for (int row = 1; drawRowLine && row < rowsY.Length; row++)
            Place(LineOf($"GridR_{row}", vline), width, verticalLineWeight, leftPadding, rowsY[row] + (rowPadding + verticalLineWeight) / 2);
        for (int column = 1; drawColumnLine && column < columnsX.Length; column++)
            PlaceColumnLine(LineOf($"GridC_{column}", hline), columnsX[column], height);
        for (int i = 0; i < cells.Length && i < columnsX.Length * rowsY.Length; i++)
            PlaceCell(cells[i], columnsX[i % columnCount], columnsWidth[i % columnCount], rowsY[i / columnCount], rowsHeight[i / columnCount]);
    }

    protected override void FirstShown()
    {
        Prepare();
        Reposition();
    }

    protected override void LateFrame()
    {
        if (!repositionNow)
            return;
        repositionNow = false;
        Reposition();
    }

    private static float[] Starts(float[] sizes, float start, float gap)
    {
        float[] starts = new float[sizes.Length];
        for (int i = 0; i < sizes.Length; i++)
        {
            starts[i] = start;
            start += sizes[i] + gap;
        }

        return starts;
    }

    private void Prepare()
    {
        vline.SetActive(false);
        hline.SetActive(false);
        frame.Pivot = Pivot.TopLeft;
    }

    private Sprite LineOf(string name, Sprite template)
    {
        if (Object.Find(name)?.Get<Sprite>() is { } found)
            return found;
        var line = template.CopyInPlace(Object);
        line.Object.Name = name;
        line.SetActive(true);
        line.Pivot = Pivot.TopLeft;
        lines.Add(line);
        return line;
    }

    private static void Place(Sprite line, float width, float height, float x, float y)
    {
        line.LocalScale = new Vector3(width, height, 1);
        line.LocalPosition = new Vector3(x, y, 0);
    }

    private void PlaceColumnLine(Sprite line, float columnX, float height)
    {
        float x = columnX - (columnPadding + horizontalLineWeight) / 2;
        if (!rotateColumnSprite)
        {
            Place(line, horizontalLineWeight, height, x, -topPadding);
            return;
        }

        // Turned clockwise about its top left corner, the line hangs to the left of it.
        Place(line, height, horizontalLineWeight, x + horizontalLineWeight, -topPadding);
        line.LocalAngles = new Vector3(0, 0, -90);
    }

    private void PlaceCell(ViewObject cell, float x, float width, float top, float height)
    {
        cellRoot ??= Object.Find("Cells") ?? new ViewObject("Cells", Object);
        cell.SetParent(cellRoot);
        (float across, float down) = cell.Get<Widget>()?.Pivot switch
        {
            Pivot.Left => (0, 0.5f),
            Pivot.Right => (1, 0.5f),
            Pivot.Center => (0.5f, 0.5f),
            _ => (0f, 0f),
        };
        cell.LocalPosition = new Vector3(x + width * across, top - height * down, 0);
    }
}
