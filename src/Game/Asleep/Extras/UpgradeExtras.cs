namespace Game.Asleep.Extras;

/// <summary>What the classes of Upgrades could do besides.</summary>
public static class UpgradeExtras
{
    extension(MergeProxy proxy)
    {
        /// <summary>What <see cref="MergeProxy.GetHeroCards"/> gives, without the cards that stand in a party.</summary>
        public List<DeckItemVO> GetTrashCards(bool bAll) => proxy.GetHeroCards(bAll).FindAll(card => !proxy.IsCardInDeck(card.gid));

        public int FindIndexByGid(int gid) => MergeProxy.allCards.FindIndex(card => card.gid == gid);
    }

    extension(StorageItem slot)
    {
        public void OnChanged() => slot.storage?.OnItemChanged();
    }

    extension(StorageItemParent row)
    {
        public void ResetItems() => row.SetItems([]);
    }

    extension(StorageTable table)
    {
        public int GetCurrentContentList() => table.dataCount;

        public int GetOnceMoveCount() => table.moveRowCount * table.maxColumns;

        /// <summary>The contents, with null for those of another kind; null without a list.</summary>
        public List<T?>? GetStorageItems<T>() where T : StorageItemVO => table.SlotContents?.ConvertAll(record => record as T);

        /// <summary>Drags out what the slot holds, and the record in.</summary>
        public void PutIntoSlot(StorageItemVO? record, StorageItem? slot)
        {
            slot?.DragOut(bByPlayerAction: false);
            if (record != null)
                slot?.DragIn(record);
        }
    }
}
