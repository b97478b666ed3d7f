namespace Game.Ui.Placement;

/// <summary>Gives its object the size of another widget, and some more.</summary>
public sealed class ResizeUtil : Component
{
    public Widget? targetWidget;

    /// <summary>Added to the widget's size; the whole size on an axis that doesn't follow.</summary>
    public Vector2 minSize;

    public ResizeType resizeType = ResizeType.Both;

    public void Resize()
    {
        if (resizeType == ResizeType.None || !targetWidget.IsAlive())
            return;
        var size = targetWidget.PixelSize;
        if (resizeType == ResizeType.VerticalOnly)
            size.X = 0;
        if (resizeType == ResizeType.HorizontalOnly)
            size.Y = 0;
        LocalScale = new Vector3(size + minSize, 0);
    }

    protected override void Enabled() => Resize();
}
