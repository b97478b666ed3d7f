namespace Game.Pvp;

/// <summary>Base of list items that show one record and report what the player does. Dragging one scrolls its list.</summary>
public class PVPBaseItem : DragsPanel
{
    [SetByCode, NotCopied] public IActionHandler? actionHander;

    /// <summary>Setting it fills the item.</summary>
    [SetByCode, NotCopied]
    public object? data
    {
        get;
        set
        {
            field = value;
            updateContents(value);
        }
    }

    public virtual void updateContents(object? record) { }

    /// <summary>For items with timers.</summary>
    public virtual void updateSeconds(long seconds) { }

    /// <summary>By default the action is about the item's own record, and the item is its sender.</summary>
    public void callHanderAction(string action, object? about = null, object? sender = null) =>
        actionHander?.handleAction(action, about ?? data, sender ?? this);
}
