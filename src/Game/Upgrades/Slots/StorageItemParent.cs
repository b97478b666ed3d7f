namespace Game.Upgrades.Slots;

/// <summary>A row of card slots that belongs to no table of its own.</summary>
public sealed class StorageItemParent : Component
{
    // Kept for the screens that use the row.
    public bool isFull;
    public Action? OnFullEvent;

    private List<StorageItem_Card> items = [];

    public void SetPosition(Vector3 position) => LocalPosition = position;

    /// <summary>Shows the records without any event.</summary>
    public void SetItems(IReadOnlyList<StorageItemVO?> records)
    {
        for (int i = 0; i < items.Count; i++)
            items[i].SetContent(records.ElementAtOrDefault(i));
    }

    /// <summary>Drags a record into one slot.</summary>
    public void SetItems(StorageItemVO record, int index) => items[index].DragIn(record);

    /// <summary>Whether the slot holds this very record.</summary>
    public bool GetItem(StorageItemVO record, int index) => items.ElementAtOrDefault(index)?.data == record;

    protected override void Created() => items = Object.GetAll<StorageItem_Card>(hiddenToo: true);
}
