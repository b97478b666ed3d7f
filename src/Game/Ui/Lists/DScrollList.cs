namespace Game.Ui.Lists;

/// <summary>Items below each other, each as high as what it shows.</summary>
public class DScrollList : ScrollList
{
    /// <summary>Whose window <see cref="UpdateBounds"/> reckons with; by default the scrolling panel.</summary>
    [SetByCode] public Panel panel = null!;

    /// <summary>The top of the next item.</summary>
    protected float nextY;

    /// <summary>Lists that want to know keep this up to date.</summary>
    protected bool _isContentOverFlow;

    /// <summary>More items than the window shows.</summary>
    public bool isContentOverFlow => _isContentOverFlow;

    protected override Vector3 DragScale => Vector3.UnitY;

    /// <summary>Lets a short content be dragged as if it filled the window.</summary>
    public void UpdateBounds()
    {
        dragPanel.UpdateScrollBars(recalculateBounds: true);
        var box = dragPanel.bounds;
        if (dragPanel.Object.Children.Count > 0 && box.Height >= panel.ClipSize.Y)
            return;
        ZDebug.Log("update Bounds before:{0}", box);
        dragPanel.bounds = Box2.Around(new Vector2(box.Center.X, Start.Y - panel.ClipSize.Y / 2), new Vector2(box.Width, panel.ClipSize.Y));
    }

    protected override void Created()
    {
        base.Created();
        if (!panel.IsAlive())
            panel = dragPanel;
    }

    protected override void Place()
    {
        nextY = Start.Y;
        foreach (var item in itemsList)
        {
            if (!item.Active)
                continue;
            item.LocalPosition = Vector3.Zero;
            var box = Bounds.Of(item, dragPanel.Object);
            // Wherever an item's own origin is, its upper edge counts.
            item.LocalPosition = new Vector3(0, nextY - (box.IsEmpty ? 0 : box.Top), 0);
            nextY -= box.Height + itemSpace;
        }
    }
}
