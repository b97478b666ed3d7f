namespace Game.Asleep.Widgets.Lists;

/// <summary>A table whose slots are laid out by its view file, inside its child "EvloveList".</summary>
public sealed class Storage : StorageTable
{
    /// <summary>Told each time the table appears.</summary>
    public Action<List<StorageItem>>? OnStorageShow;

    public override int GetSlotCount() => slotList.Count;

    protected override void Created()
    {
        slotList.AddRange(Object.Find("EvloveList")?.GetAll<StorageItem>(hiddenToo: true) ?? []);
        maxContent = slotList.Count;
        foreach (var slot in slotList)
        {
            slot.storage = this;
            slot.Clear();
        }
    }

    protected override void Enabled() => OnStorageShow?.Invoke(slotList);
}
