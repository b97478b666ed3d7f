namespace Game.Ui.Lists;

/// <summary>Items side by side, each as wide as what it shows.</summary>
public class HScrollList : ScrollList
{
    /// <summary>The place of the first item from the window's left edge.</summary>
    public float itemOffsetX;

    public float itemOffsetY;

    /// <summary>The left edge of the next item.</summary>
    protected float nextX;

    protected override Vector3 DragScale => Vector3.UnitX;

    protected override void Place()
    {
        nextX = Start.X + itemOffsetX;
        foreach (var item in itemsList)
        {
            if (!item.Active)
                continue;
            item.LocalPosition = Vector3.Zero;
            var box = Bounds.Of(item, dragPanel.Object);
            item.LocalPosition = new Vector3(nextX - (box.IsEmpty ? 0 : box.Left), itemOffsetY, 0);
            nextX += box.Width + itemSpace;
        }
    }
}
