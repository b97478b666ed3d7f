namespace Engine.Widgets;

/// <summary>Gives its children places, in their own order or another one.</summary>
public abstract class ChildLayout : Component, ILayout
{
    /// <summary>Orders the children by their names.</summary>
    public bool Sorted;

    /// <summary>Hidden children take no cell.</summary>
    public bool HideInactive = true;

    /// <summary>Orders the children, in place of their names.</summary>
    public Comparison<ViewObject>? Order;

    public event Action? Repositioned;

    /// <summary>Asks for a layout before the frame is drawn.</summary>
    [NotCopied]
    public bool repositionNow
    {
        set
        {
            if (value)
                Layouts.Request(this);
        }
    }

    public void Reposition()
    {
        var children = ChildOrder.Of(Object, !HideInactive, Sorted, Order);
        if (children.Count > 0)
            Place(children);
        ChildOrder.Announce(Object);
        Repositioned?.Invoke();
    }

    protected internal override void FirstShown()
    {
        Reposition();
        // Whoever made the children's parent may fill it in the same frame.
        Layouts.Request(this);
    }

    /// <summary>Places at least one child.</summary>
    protected abstract void Place(List<ViewObject> children);
}
