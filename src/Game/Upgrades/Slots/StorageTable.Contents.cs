namespace Game.Upgrades.Slots;

// The list of contents, and the window on it that moves by whole rows.
public partial class StorageTable
{
    /// <summary>How much the table takes. Above 0 it keeps a list of contents from the start.</summary>
    public int maxContent;

    /// <summary>The filled rows that stay in view when the window moves; 0 keeps it still.</summary>
    public int pageTurningCount;

    public int moveRowCount = 1;

    private int curPage;

    /// <summary>All that was dragged in, in this order. A listener of the drag-out takes entries off, by <see cref="DragOutItem"/>.</summary>
    [SetByCode, NotCopied]
    public List<StorageItemVO?>? SlotContents { get; set; }

    public int dataCount => SlotContents?.Count ?? 0;

    public int maxPage => maxColumns == 0 ? 0 : maxContent / maxColumns;

    public bool HasEmpty() => dataCount < maxContent;

    /// <summary>Drags a card into the first empty slot; false when the table is full.</summary>
    public bool SetStorageContent(DeckItemVO card)
    {
        if (!HasEmpty() || GetEmptySlot() is not { } slot)
            return false;
        slot.DragIn(card);
        return true;
    }

    /// <summary>Takes a record out of its slot and off the list; false when the list didn't have it.</summary>
    public bool DragOutItem(StorageItemVO? record)
    {
        if (record == null)
            return false;
        bool wasListed = IndexOf(record) >= 0;
        slotList.Find(slot => slot.data?.gid == record.gid)?.DragOut(bByPlayerAction: false);

        // Looked up again, for a listener of the drag-out may have taken it off meanwhile.
        if (wasListed)
            UpdateSlotContentList(IndexOf(record));
        return wasListed;
    }

    /// <summary>Takes an entry off the list; those behind it move up.</summary>
    public void UpdateSlotContentList(int index)
    {
        if (index >= 0 && index < dataCount)
            SlotContents!.RemoveAt(index);
        UpdateSlotList();
        CheckPageNeedMove();
    }

    /// <summary>Fills the slots from the list again.</summary>
    public void UpdateSlotList() => UpdatePage(curPage);

    /// <summary>Begins an empty list, even on a table that had none.</summary>
    public void ResetContent()
    {
        SlotContents ??= [];
        SlotContents.Clear();
        curPage = 0;
    }

    /// <summary>Whether the window has to move, so that an empty row waits for what comes next.</summary>
    public bool CheckMovePage(out int page)
    {
        page = pageTurningCount > 0 && maxColumns > 0 ? dataCount / maxColumns : 0;
        bool staysAtStart = page == 0 || (page == 1 && curPage == 0);
        return !staysAtStart && page != curPage && page + pageTurningCount <= maxPage;
    }

    public void UpdatePage(int page)
    {
        curPage = page;
        int first = maxColumns * Math.Max(page - pageTurningCount, 0);
        for (int i = 0; i < slotList.Count; i++)
            slotList[i].SetContent(SlotContents?.ElementAtOrDefault(first + i));
    }

    public void CheckPageNeedMove()
    {
        if (CheckMovePage(out int page))
            UpdatePage(page);
    }

    private int IndexOf(StorageItemVO? record) => record == null ? -1 : SlotContents?.FindIndex(entry => entry?.gid == record.gid) ?? -1;
}
