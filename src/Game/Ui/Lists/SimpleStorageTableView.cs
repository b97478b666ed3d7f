namespace Game.Ui.Lists;

/// <summary>Rows and columns of slots that are filled with ids, one after another or all at once.</summary>
public class SimpleStorageTableView : BaseMultiContainer, IMultiContentById, IContentById
{
    /// <summary>This many slots are seen without scrolling.</summary>
    private const int SeenSlots = 4;

    /// <summary>New contents have their sizes by then.</summary>
    private const float SecondsBeforeFocus = 0.2f;

    /// <summary>Holds the slots.</summary>
    public ViewObject itemRoot = null!;

    /// <summary>A slot; a component on it shows the id.</summary>
    public ViewObject itemPrefab = null!;

    public int rows;
    public int columns;
    public Table uiTable = null!;
    public ScrollPanel draggablePanel = null!;

    private ViewObject[] items = [];
    private int curIndex;

    public override int MaxCount => items.Length;

    /// <summary>The next slot to fill.</summary>
    public override int CurIndex => curIndex;

    public override void Reset() => curIndex = 0;

    public override object? GetNextItem() => curIndex < items.Length ? items[curIndex] : null;

    public override object? GetPrevItem() => throw new NotImplementedException();

    /// <summary>Fills the slots from one on with the ids of the same places; those without an id are emptied.</summary>
    public virtual void SetContent(int[]? ids, int startIndex)
    {
        ids ??= [];
        for (int i = startIndex; i < items.Length; i++)
            items[i].Get<IContentById>()?.SetContent(ids.ElementAtOrDefault(i));
        curIndex = Math.Min(ids.Length, items.Length);
        if (ids.Length <= SeenSlots)
            FocusOn(0);
        else
            CallLater(() => FocusOn(curIndex), SecondsBeforeFocus);
    }

    /// <summary>Fills the next slot, if one is left.</summary>
    public virtual void SetContent(int id)
    {
        if (curIndex >= items.Length || items[curIndex].Get<IContentById>() is not { } slot)
            return;
        slot.SetContent(id);
        curIndex++;
        if (curIndex >= SeenSlots)
            FocusOn(curIndex);
    }

    /// <summary>Empties all slots.</summary>
    public void Clear()
    {
        foreach (var item in items)
            item.Get<IContentById>()?.SetContent(0);
        Reset();
    }

    /// <summary>Scrolls to a slot.</summary>
    public void FocusOn(int index)
    {
        index = Math.Clamp(index, 0, Math.Max(0, MaxCount - 1));
        if (index == 0)
        {
            draggablePanel.resetPosition = true;
            return;
        }

        var slot = items[index].ToSpaceOf(draggablePanel.Object, Vector3.Zero);
        draggablePanel.MoveRelative(new Vector3(0, draggablePanel.ClipCenter.Y - slot.Y, 0));
        draggablePanel.RestrictWithinBounds(instant: true);
    }

    protected override void Created()
    {
        items = new ViewObject[rows * columns];
        for (int i = 0; i < items.Length; i++)
        {
            int slot = i;
            items[i] = itemPrefab.Copy(itemRoot);
            items[i].Active = true;
            TouchEvents.Of(items[i]).Click = _ => OnSlotItemClick?.Invoke(slot);
        }

        uiTable.Columns = columns;
        uiTable.repositionNow = true;
        draggablePanel.resetPosition = true;
    }
}
