namespace Engine.Widgets;

/// <summary>Which children a layout places, and in which order.</summary>
internal static class ChildOrder
{
    private static readonly Comparison<ViewObject> ByName = static (a, b) => string.CompareOrdinal(a.Name, b.Name);

    /// <summary>The children in the tree's order, or in the one asked for; equals keep the tree's order.</summary>
    public static List<ViewObject> Of(ViewObject parent, bool hiddenToo, bool sorted, Comparison<ViewObject>? order)
    {
        var children = new List<ViewObject>(parent.Children.Count);
        foreach (var child in parent.Children)
        {
            if (hiddenToo || child.Active)
                children.Add(child);
        }

        order ??= sorted ? ByName : null;
        return order == null ? children : children.Order(Comparer<ViewObject>.Create(order)).ToList();
    }

    /// <summary>Tells the panel that scrolls these children that they moved.</summary>
    public static void Announce(ViewObject parent) => parent.GetInParents<ScrollPanel>()?.MarkContent();
}
