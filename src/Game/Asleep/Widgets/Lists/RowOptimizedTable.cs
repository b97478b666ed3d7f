namespace Game.Asleep.Widgets.Lists;

/// <summary>A column of rows of which only those in a window are active. Who moves the window tells the table.</summary>
public sealed class RowOptimizedTable : Component
{
    public Table ItemsRoot = null!;

    /// <summary>Of every row, to find those in the window; 0 takes the first row's.</summary>
    public float RowHeight;

    /// <summary>The height of the rows added so far.</summary>
    public float CurrentY { get; private set; }

    public int ItemNum { get; private set; }

    public int CurrentTopVisibleItemIndex { get; private set; }

    public int CurrentBottomVisibleItemIndex { get; private set; }

    /// <summary>Replaces the rows; missing ones are left out.</summary>
    public void SetContent(IEnumerable<ViewObject?> items)
    {
        Clear();
        foreach (var item in items)
        {
            if (item.IsAlive())
                AddItem(item);
        }

        RepositionGrids();
    }

    public void AddItem(ViewObject item)
    {
        item.SetParent(ItemsRoot.Object);
        item.LocalScale = Vector3.One;
        item.LocalPosition = new Vector3(0, -CurrentY, 0);
        CurrentY += Bounds.Of(item).Height;
        ItemNum++;
    }

    public void Clear()
    {
        CurrentY = 0;
        ItemNum = 0;
        ItemsRoot.Object.DestroyChildren();
    }

    /// <summary>Activates all rows and lays them out.</summary>
    public void RepositionGrids()
    {
        foreach (var item in ItemsRoot.Object.Children)
            item.Active = true;
        CurrentTopVisibleItemIndex = 0;
        CurrentBottomVisibleItemIndex = Math.Max(0, ItemNum - 1);
        ItemsRoot.repositionNow = true;
    }

    /// <summary>Activates the rows between two distances below the table's upper edge, and no others.</summary>
    public void SetActiveRows(float top, float bottom)
    {
        if (ItemNum == 0)
            return;
        int first = top < bottom ? RowAt(top) : 0;
        int last = top < bottom ? RowAt(bottom) : 0;
        var rows = ItemsRoot.Object.Children;
        for (int i = CurrentTopVisibleItemIndex; i <= CurrentBottomVisibleItemIndex; i++)
            rows[i].Active = i >= first && i <= last;
        for (int i = first; i <= last; i++)
            rows[i].Active = true;
        CurrentTopVisibleItemIndex = first;
        CurrentBottomVisibleItemIndex = last;
    }

    // Hidden rows keep their places.
    protected override void Created() => ItemsRoot.HideInactive = false;

    private int RowAt(float distance)
    {
        if (RowHeight <= 0)
            RowHeight = Bounds.Of(ItemsRoot.Object.Children[0]).Height;
        return RowHeight <= 0 ? 0 : Math.Clamp((int)MathF.Ceiling(distance / RowHeight) - 1, 0, ItemNum - 1);
    }
}
