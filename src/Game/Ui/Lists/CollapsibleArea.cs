namespace Game.Ui.Lists;

/// <summary>One of the four parts of a <see cref="CollapsibleTable"/>: rows behind a window.</summary>
public sealed class CollapsibleArea : Component
{
    /// <summary>Axes to keep in step; they can be added.</summary>
    public const int Sideways = 1;
    public const int UpAndDown = 2;

    /// <summary>Where drags are taken.</summary>
    public TouchBox DragArea = null!;

    public ScrollPanel DragPanel = null!;

    /// <summary>Stacks the rows.</summary>
    public Table ContentTableRoot = null!;

    public CollapsibleRecord RecordPrefab = null!;

    public List<CollapsibleRecord> Records { get; } = [];

    /// <summary>Places the area in a table around a centre, and sizes its window.</summary>
    public void SetArea(Vector2 center, Vector2 total, Vector2 frozen, CollapsibleTable.ETablePart part)
    {
        bool isLeft = part is CollapsibleTable.ETablePart.TopLeft or CollapsibleTable.ETablePart.BottomLeft;
        bool isTop = part is CollapsibleTable.ETablePart.TopLeft or CollapsibleTable.ETablePart.TopRight;
        LocalPosition = new Vector3(
            center.X + (isLeft ? frozen.X - total.X : frozen.X) / 2,
            center.Y + (isTop ? total.Y - frozen.Y : -frozen.Y) / 2,
            -1);
        DragPanel.scale = new Vector3(isLeft ? 0 : 1, isTop ? 0 : 1, 0);
        SetIntersection(isLeft ? frozen.X : total.X - frozen.X, isTop ? frozen.Y : total.Y - frozen.Y);
    }

    /// <summary>Adds a row of cells; the first one's width is that of the given index.</summary>
    public void AddRecord(
        FieldCellConfiguration[] configurations, int first, int count, float rowHeight, float[] widths, int firstWidth, Vector2 padding)
    {
        var record = RecordPrefab.Copy(ContentTableRoot.Object);
        record.SetActive(true);
        record.SetContent(configurations, first, count, rowHeight, widths, firstWidth, padding);
        ContentTableRoot.Padding = new Vector2(0, padding.Y);
        Records.Add(record);
    }

    public void Clear()
    {
        foreach (var record in Records)
            record.Object.DestroyNow();
        Records.Clear();
    }

    public void Reposition()
    {
        // The table measures its rows, so those come first.
        foreach (var record in Records)
            record.FieldsRoot.Reposition();
        ContentTableRoot.Reposition();
        // The space around the cells belongs to the content, or the panel would close it.
        var cells = Bounds.Of(ContentTableRoot.Object, DragPanel.Object);
        var corner = ContentTableRoot.LocalPosition;
        DragPanel.bounds = new Box2(
            corner.X, MathF.Min(cells.Bottom - ContentTableRoot.Padding.Y, corner.Y), MathF.Max(cells.Right, corner.X), corner.Y);
    }

    public void Scroll(Vector3 step) => DragPanel.MoveRelative(step);

    /// <summary>Takes over how far another area is scrolled. What this one was doing by itself ends.</summary>
    public void SyncDraggablePanel(CollapsibleArea other, int axis)
    {
        var from = DragPanel.LocalPosition;
        var there = other.DragPanel.LocalPosition;
        var to = new Vector3((axis & Sideways) != 0 ? there.X : from.X, (axis & UpAndDown) != 0 ? there.Y : from.Y, from.Z);
        DragPanel.StopSpring();
        DragPanel.momentum = Vector3.Zero;
        DragPanel.LocalPosition = to;
        DragPanel.ClipCenter += new Vector2(from.X - to.X, from.Y - to.Y);
    }

    public bool HasColumn(int column) => Records.Count > 0 && Records[0].GetCell(column) != null;

    /// <summary>Whether a column lies inside the window, or at least touches it.</summary>
    public bool IsColumnVisible(int column, bool bTestInside)
    {
        if (Records.Count == 0 || Records[0].GetCell(column) is not { } cell)
            return false;
        var box = Bounds.Of(cell.Object, DragArea.Object);
        var window = Box2.Around(new Vector2(DragArea.Center.X, DragArea.Center.Y), new Vector2(DragArea.Size.X, DragArea.Size.Y));
        return bTestInside
            ? window.Left <= box.Left + 0.01f && window.Right >= box.Right - 0.01f
            : window.Left <= box.Right && window.Right >= box.Left;
    }

    private void SetIntersection(float width, float height)
    {
        DragArea.Object.LocalPosition = Vector3.Zero;
        DragArea.Center = Vector3.Zero;
        DragArea.Size = new Vector3(width, height, 1);
        DragPanel.disableDragIfFits = true;
        DragPanel.LocalPosition = Vector3.Zero;
        DragPanel.ClipRange = new Vector4(0, 0, width, height);
        ContentTableRoot.Columns = 1;
        ContentTableRoot.HorizontalAlign = HorizontalAlign.LEFT;
        ContentTableRoot.VerticalAlign = VerticalAlign.TOP;
        ContentTableRoot.LocalPosition = new Vector3(-width / 2, height / 2, 0);
    }
}
