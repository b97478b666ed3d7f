namespace Game.Ui.Lists;

/// <summary>
/// Ready-made items one after the other in a panel that the player scrolls. The panel is a field of the view, or the
/// first one inside the list; without one the list makes its own.
/// </summary>
public abstract class ScrollList : Panel
{
    /// <summary>Centre and size of a window whose view sets none; its top left corner is the list's place.</summary>
    private static readonly Vector4 DefaultWindow = new(300, -400, 600, 800);

    [SetByCode] public ScrollPanel dragPanel = null!;

    /// <summary>The gap between items.</summary>
    public float itemSpace;

    /// <summary>Off hides the panel's scroll bar.</summary>
    public bool useScrollBar = true;

    /// <summary>The items in their order. Change it through the list's methods only.</summary>
    public List<ViewObject> itemsList { get; } = [];

    /// <summary>The window's top left corner while the list stands at its start.</summary>
    protected Vector2 Start { get; private set; }

    /// <summary>How far a panel that the list found or made follows drags on each axis.</summary>
    protected abstract Vector3 DragScale { get; }

    /// <summary>Adds an item at the end.</summary>
    public virtual void AddItem(ViewObject item)
    {
        itemsList.Add(item);
        item.SetParent(dragPanel.Object);
        DragsPanel.AddTo(item);
        ItemsAutoLayout();
    }

    /// <summary>Destroys an item.</summary>
    public void RemoveItem(ViewObject item)
    {
        itemsList.Remove(item);
        item.Destroy();
        ItemsAutoLayout();
    }

    /// <summary>Takes an item out of the list; gives it to the caller unless it is destroyed.</summary>
    public virtual ViewObject? RemoveItemAt(int index, bool destroy)
    {
        var item = itemsList[index];
        itemsList.RemoveAt(index);
        item.SetParent(null);
        ItemsAutoLayout();
        if (!destroy)
            return item;
        item.Destroy();
        return null;
    }

    /// <summary>Destroys all items and shows the start.</summary>
    public virtual void RemoveAll()
    {
        foreach (var item in itemsList)
            item.Destroy();
        itemsList.Clear();
        ResetPosition();
    }

    public virtual void ResetPosition()
    {
        if (dragPanel.IsAlive())
            dragPanel.ResetPosition();
    }

    /// <summary>Gives every shown item its place.</summary>
    public virtual void ItemsAutoLayout()
    {
        Place();
        dragPanel.UpdateScrollBars(recalculateBounds: true);
    }

    /// <summary>For lists that fill themselves.</summary>
    public virtual void CreateList() { }

    protected override void Created()
    {
        if (!dragPanel.IsAlive())
            dragPanel = FindPanel();
        Start = dragPanel.IsClipping ? new Vector2(dragPanel.ClipBox.Left, dragPanel.ClipBox.Top) : Vector2.Zero;
        var bar = dragPanel.verticalScrollBar ?? dragPanel.horizontalScrollBar ?? dragPanel.GetInChildren<ScrollBar>(hiddenToo: true);
        if (!useScrollBar)
            bar?.SetActive(false);
    }

    /// <summary>Sets the places of the shown items.</summary>
    protected abstract void Place();

    private ScrollPanel FindPanel()
    {
        var found = GetInChildren<ScrollPanel>(hiddenToo: true) ?? new ViewObject("DragablePanel", Object).Add<ScrollPanel>();
        if (found.IsClipping)
            return found;
        found.Clip = ClipKind.Hard;
        found.ClipRange = DefaultWindow;
        found.scale = DragScale;
        return found;
    }
}
