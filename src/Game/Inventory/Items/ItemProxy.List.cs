namespace Game.Inventory.Items;

// What replies say of the player's items.
public partial class ItemProxy
{
    /// <summary>Takes the new counts after buying, using or selling.</summary>
    public UserItemsVO UserItems
    {
        set
        {
            foreach (var changed in value.userItems ?? [])
            {
                if (FindItem(changed.itemId) is { } item)
                    item.itemCount = changed.itemCount;
            }

            Changes++;
        }
    }

    /// <summary>Replaces the whole list and the entries of all shops.</summary>
    public void UpdateItemList(ItemsVO? reply)
    {
        if (reply != null)
        {
            itemsVO = reply;
            reply.FixData();
            itemList = reply.GetAllItemList();
            Fix(itemList, ShopIndex.Items);
            UpdateExchangeItems(reply.exchangeItems, ShopIndex.Exchange);
            UpdateExchangeItems(reply.guildItems, ShopIndex.Guild);
            UpdateExchangeItems(reply.slotMachineItems, ShopIndex.SlotMachine);
            UpdateExchangeItems(reply.duelShop, ShopIndex.Duel);
        }

        AnnounceList();
    }

    /// <summary>Replaces the whole list.</summary>
    public void UpdateItemList(List<ItemVO> items)
    {
        itemList = items;
        Fix(items, ShopIndex.Items);
        UpdateExchangeItems(itemsVO?.exchangeItems, ShopIndex.Exchange);
        UpdateExchangeItems(itemsVO?.guildItems, ShopIndex.Guild);
        AnnounceList();
    }

    /// <summary>Replaces the items that are known and appends the others.</summary>
    public void UpdateItemChangedList(List<ItemVO> changed)
    {
        var items = itemList ??= [];
        int known = items.Count;
        foreach (var item in changed)
        {
            item.FixData();
            int place = items.FindIndex(0, known, other => other.itemId == item.itemId);
            if (place >= 0)
                items[place] = item;
            else
                items.Add(item);
        }

        Changes++;
        AnnounceList();
    }

    /// <summary>Takes the list that knows what items sell for.</summary>
    public void UpdateItemsConfig(ItemsVO reply)
    {
        itemsConfig = reply.GetAllItemList();
        Fix(itemsConfig, ShopIndex.Items);
        Fix(reply.exchangeItems, ShopIndex.Exchange);
        Fix(reply.guildItems, ShopIndex.Guild);
        UpdateBossToken();
    }

    /// <summary>Tells each entry of a shop what it gives and how much the player has to pay with.</summary>
    public void UpdateExchangeItems(IReadOnlyCollection<ExchangeItemVO>? entries, int shopIndex)
    {
        Fix(entries, shopIndex);
        foreach (var entry in entries ?? [])
        {
            switch (entry.reward)
            {
                case { extra: { } extra }:
                    entry.item = FindItem(extra.subtype);
                    break;
                case { card: { } card }:
                    entry.card = card;
                    break;
                case { equip: { } equip }:
                    equip.fixData();
                    entry.equip = equip;
                    break;
            }
        }
    }

    /// <summary>Tower tokens are an item, but the bars read them from the player's record.</summary>
    public void UpdateBossToken()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            player.towerToken = GetItemCount(BOSSTOKEN_ID);
    }

    /// <summary>Lists items that the player has for the first time. The counts of the others come with the reply itself.</summary>
    public void AddPrivateInventoryItems(IEnumerable<RewardBaseVO>? obtained)
    {
        foreach (var reward in (obtained ?? []).Where(reward => reward.IsItem))
        {
            reward.fixData();
            if (FindItem(reward.subtype) == null)
                (itemList ??= []).Add(new ItemVO { itemId = reward.subtype, itemCount = reward.count });
        }

        Changes++;
    }

    private static void Fix(IEnumerable<ShopVO>? entries, int shopIndex)
    {
        foreach (var entry in entries ?? [])
        {
            entry.shopIndex = shopIndex;
            entry.FixData();
        }
    }

    private void AnnounceList()
    {
        UpdateBossToken();
        SendNotification(ApplicationFacade.ITEM_LIST_UPDATED);
    }
}
