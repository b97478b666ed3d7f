namespace Game.Upgrades.Slots;

/// <summary>
/// A grid of slots that cards and other things are dragged into, out of and between. It may keep a longer list of contents,
/// of which the slots show a window. All events are raised inside the call that causes them.
/// </summary>
public partial class StorageTable : Component
{
    private const int SameAsSpacing = -9999;

    public ViewObject? slotRoot;

    /// <summary>One slot; without it no slots are built.</summary>
    public ViewObject? template;

    public Vector3 TemplateScale = Vector3.One;
    public int maxRows = 1;
    public int maxColumns = 4;
    public int spacing = 128;

    /// <summary>From row to row; by default the same as from column to column.</summary>
    public int verticalSpace = SameAsSpacing;

    /// <summary>Where the first slot stands.</summary>
    public float xOffset;

    public float yOffset;
    public bool showItemSellPrice;

    /// <summary>The slots notice what is dragged over them.</summary>
    public bool checkItemCollider = true;

    /// <summary>Asked before the player drags something out; false keeps it in.</summary>
    public Func<UIClicker, bool>? DragOutDetectHandler;

    /// <summary>Told when the player starts to drag a slot's content.</summary>
    public Action<StorageItem>? DraggingHandler;

    /// <summary>Handed to the slots that <see cref="PutIntoEmptySlot"/> fills.</summary>
    public Func<StorageItem, bool>? CheckCanDragHandler;

    /// <summary>After every change.</summary>
    public event EventHandler<SimpleEventArgs>? StorageUpdateHandler;

    /// <summary>Something has left a slot; with a list of the slot and the record.</summary>
    public event EventHandler<SimpleEventArgs>? DragOutHandler;

    /// <summary>Row by row.</summary>
    [NotCopied]
    public List<StorageItem> slotList { get; } = [];

    public int slotCount => maxRows * maxColumns;

    public void InitSquads()
    {
        if (template == null)
            return;
        if (verticalSpace == SameAsSpacing)
            verticalSpace = spacing;
        for (int i = 0; i < slotCount; i++)
        {
            (int row, int column) = Math.DivRem(i, maxColumns);
            var copy = template.Copy(slotRoot ?? Object, new Vector3(xOffset + column * spacing, yOffset - row * verticalSpace, 0));
            copy.Active = true;
            var slot = copy.GetInChildren<StorageItem>(hiddenToo: true)!;
            slot.storage = this;
            slot.LocalScale = TemplateScale;
            slot.SetContent(null);
            slotList.Add(slot);
        }

        if (maxContent > 0)
            SlotContents = [];
    }

    public virtual int GetSlotCount() => slotCount;

    /// <summary>A table without a list of contents never counts as empty.</summary>
    public virtual bool IsEmpty() => SlotContents is { Count: 0 };

    /// <summary>Runs first after every change.</summary>
    public virtual void OnStorageChanged()
    {
    }

    public StorageItem? GetSlot(int index) => slotList.ElementAtOrDefault(index);

    public StorageItem? GetEmptySlot() => slotList.Find(slot => slot.data == null);

    /// <summary>Where a dropped card goes: the slot under it, else the first empty one.</summary>
    public StorageItem? GetAvailableSlot() => slotList.Find(slot => slot.isAddSelected) ?? GetEmptySlot();

    /// <summary>The slot under the one that is being dragged.</summary>
    public StorageItem? GetReplaceSlot() => slotList.Find(slot => slot.isReplaceSelected);

    public int GetNextEmptySlotIndex() => slotList.FindIndex(slot => slot.data == null);

    public int GetFilledSlotNum() => slotList.Count(slot => slot.data != null);

    /// <summary>The gids of all that the table holds.</summary>
    public List<int> GetDeckItemGidList()
    {
        var held = maxContent > 0 ? SlotContents ?? [] : slotList.Select(slot => slot.data);
        return [.. held.OfType<StorageItemVO>().Select(record => record.gid)];
    }

    /// <returns>The slot that took it; null when all are full.</returns>
    public StorageItem? PutIntoEmptySlot(StorageItemVO? record)
    {
        if (GetEmptySlot() is not { } slot)
            return null;
        slot.checkCanDragHandler -= CheckCanDragHandler;
        slot.checkCanDragHandler += CheckCanDragHandler;
        slot.DragIn(record);
        return slot;
    }

    /// <summary>Empties the table without telling of each record.</summary>
    public void ClearSlots()
    {
        slotList.ForEach(slot => slot.Clear());
        ResetContent();
        OnItemChanged();
    }

    public void ShowStorageList(bool show) => slotList.ForEach(slot => slot.SetActive(show));

    /// <summary>Lights the slots that hold these; -1 lights all.</summary>
    public void HighLight(IEnumerable<int> gids)
    {
        foreach (int gid in gids)
            slotList.ForEach(slot => slot.HighLight(gid));
    }

    public void TurnOffHighLight() => slotList.ForEach(slot => slot.TurnOffHighLight());

    public void ResetAddSelectedState() => slotList.ForEach(slot => slot.SetAddSelectedState(false));

    public void ResetReplaceSlotState() => slotList.ForEach(slot => slot.SetReplaceSelectedState(false));

    /// <summary>Lets the caller hear when the drag of any slot starts and ends.</summary>
    public void SetDragEvent(Action<ViewObject>? started, Action<ViewObject>? finished)
    {
        foreach (var slot in slotList)
        {
            slot.onStartDragEventHandler += started;
            slot.onFinishDragEventHandler += finished;
        }
    }

    public void NotifyUpdate() => StorageUpdateHandler?.Invoke(this, new SimpleEventArgs());

    public void OnDragIn(StorageItem slot, StorageItemVO? record)
    {
        SlotContents?.Add(record);
        OnItemChanged();
    }

    public void OnDragOut(StorageItem slot, StorageItemVO? record)
    {
        if (record != null)
            DragOutHandler?.Invoke(this, new SimpleEventArgs(new List<object> { slot, record }));
        OnItemChanged();
    }

    /// <summary>The list takes the order that the player sees, or its next showing would put the old one back.</summary>
    public void OnSwitched(StorageItem slot, StorageItem other)
    {
        (int first, int second) = (IndexOf(slot.data), IndexOf(other.data));
        if (first >= 0 && second >= 0)
            (SlotContents![first], SlotContents[second]) = (SlotContents[second], SlotContents[first]);
        OnItemChanged();
    }

    /// <summary>What follows every change.</summary>
    public void OnItemChanged()
    {
        OnStorageChanged();
        CheckPageNeedMove();
        NotifyUpdate();
    }

    protected override void Created() => InitSquads();
}
