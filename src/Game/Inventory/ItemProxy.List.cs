namespace Game.Inventory;

/// <summary>What replies say of the player's items.</summary>
public partial class ItemProxy
{
    /// <summary>Replaces the whole list.</summary>
    public void UpdateItemList(List<ItemVO> items)
    {
        foreach (ItemVO item in items)
            item.FixData();
        itemList = items;
        SendNotification(ApplicationFacade.ITEM_LIST_UPDATED);
    }

    /// <summary>Replaces the items that are known and appends the others.</summary>
    public void UpdateItemChangedList(List<ItemVO> changed)
    {
        List<ItemVO> items = itemList ??= [];
        int known = items.Count;
        foreach (ItemVO item in changed)
        {
            item.FixData();
            int place = items.FindIndex(0, known, other => other.itemId == item.itemId);
            if (place >= 0)
                items[place] = item;
            else
                items.Add(item);
        }

        SendNotification(ApplicationFacade.ITEM_LIST_UPDATED);
    }
}
