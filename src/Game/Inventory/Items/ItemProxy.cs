namespace Game.Inventory.Items;

/// <summary>The player's items: how many there are of each, what they cost, and the requests that change them.</summary>
[StartupModel(12)]
public sealed partial class ItemProxy() : Proxy(NAME)
{
    public const string NAME = "ItemProxy";
    public const int BOSSTOKEN_ID = 10037;

    /// <summary>Cards have come out of the vault or a chest; screens that list cards fetch them anew and clear this.</summary>
    public static bool INVENTORY_COLLETED;

    private List<ItemVO>? itemsConfig;

    /// <summary>Every item that the server lists, with the player's count; null until the first reply with items.</summary>
    public List<ItemVO>? itemList
    {
        get;
        set
        {
            field = value;
            Changes++;
        }
    }

    /// <summary>Rises whenever the player may have more or less of an item.</summary>
    public int Changes { get; private set; }

    /// <summary>The last full list, with the entries of all shops.</summary>
    public ItemsVO? itemsVO { get; private set; }

    /// <summary>What the item sells for; null when nobody buys it or the configuration isn't loaded.</summary>
    public static int? GetItemPrice(int itemId) => CommonProxyProvider.ItemProxy?.GetItemConfig(itemId)?.price;

    /// <summary>Whether the player has this many.</summary>
    /// <param name="showBuy">Offer to buy the item when they haven't.</param>
    /// <param name="callback">Hears the same answer, at once.</param>
    /// <param name="reason">A line for that offer.</param>
    public static bool IsItemEnough(int itemId, int count, bool showBuy = true, Action<bool>? callback = null, string? reason = null)
    {
        bool isEnough = (CommonProxyProvider.ItemProxy?.GetItemCount(itemId) ?? 0) >= count;
        if (!isEnough && showBuy)
        {
            var offer = new BuyMultiItemMessageVO(itemId) { showMessage = reason };
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, offer);
        }

        callback?.Invoke(isEnough);
        return isEnough;
    }

    /// <summary>The listed item, even when the player has none of it.</summary>
    public ItemVO? FindItem(int itemId)
    {
        // Labels ask in every frame, so a search with a closure would leave garbage.
        for (int i = 0; i < itemList?.Count; i++)
        {
            if (itemList[i].itemId == itemId)
                return itemList[i];
        }

        return null;
    }

    public int GetItemCount(int itemId) => FindItem(itemId)?.itemCount ?? 0;

    public ItemVO? GetItemConfig(int itemId) => itemsConfig?.Find(item => item.itemId == itemId);

    /// <summary>The prizes of the slot machine, with the counts of now.</summary>
    public List<ExchangeItemVO>? GetSlotMachineItem()
    {
        UpdateExchangeItems(itemsVO?.slotMachineItems, ShopIndex.SlotMachine);
        return itemsVO?.slotMachineItems;
    }

    /// <summary>
    /// Sees that there is nightmare mana for a battle. The callback isn't called when the player has to buy a flask first.
    /// </summary>
    /// <param name="forceConfirm">Use a flask without asking.</param>
    /// <param name="cost">Of the battle; null for one that costs as much as the party.</param>
    public void BuyAndUseBP(bool forceConfirm, ConfirmCallback? callback, int? cost = null)
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        int price = cost ?? player.totalCost;
        if (RecoveringPoints.ManaOf(player, QuestMode.EQM_Nightmare).Points >= price)
            callback?.Invoke(true);
        else
            ABP.OfferFlask(price, QuestMode.EQM_Nightmare, forceConfirm, callback);
    }
}
