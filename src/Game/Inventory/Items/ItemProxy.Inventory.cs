namespace Game.Inventory.Items;

// The backpack and the card vault.
public partial class ItemProxy
{
    private const string Collect = "PackService.collectCardtoDeck";
    private const string Sell = "PackService.sellCardtoDeck";

    private bool wasVaultVisitedLast;

    /// <summary>What the card vault held when it was last asked for.</summary>
    public InventoryVO? CardVaultData { get; private set; }

    /// <summary>Fetches the selling prices and then opens the inventory.</summary>
    public void OpenInventory(InventoryChoice choice = InventoryChoice.Automatic) => LoadConfig(() => DoOpenInventory(choice));

    public void DoOpenInventory(InventoryChoice choice = InventoryChoice.Automatic)
    {
        bool prefersVault = wasVaultVisitedLast || PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true };
        if (choice == InventoryChoice.CardVault || (choice == InventoryChoice.Automatic && prefersVault))
            GetGlobalInventory();
        else
            GetPrivateInventory();
    }

    public void GetPrivateInventory() => Ask<InventoryVO>("ItemService.getPrivateInventoryEx", [], reply =>
    {
        wasVaultVisitedLast = false;
        SendNotification(ApplicationFacade.GET_PRIVATE_INVENTORY_REPLY, reply);
    });

    public void GetGlobalInventory() => Ask<InventoryVO>("PackService.getCardVault", [], reply =>
    {
        CardVaultData = reply;
        wasVaultVisitedLast = true;
        SendNotification(ApplicationFacade.GET_GLOBAL_INVENTORY_REPLY, reply);
    });

    public void UnlockNewPage() => Ask<BaseVO>(
        "ItemService.unLockInventorySlots", [], reply => SendNotification(ApplicationFacade.INVENTORY_UNLOCK_NEW_PAGE_COMPLETED, reply));

    public void CollectGlobalInventoryItem(int type, int id, int count, int level) =>
        TakeOneEntry(Collect, new RewardBaseVO(type, id, count), level);

    public void SellGlobalInventoryItem(int type, int id, int count, int level) =>
        TakeOneEntry(Sell, new RewardBaseVO(type, id, count), level);

    public void SellMultiGlobalInventoryItem(IEnumerable<string> itemStrings) => Ask<ItemCollectedResponseVO>(
        Sell,
        new() { ["content"] = string.Concat(itemStrings.Select(item => item + ",")) },
        _ => SendNotification(ApplicationConstants.MULTI_EDITOR_SELL_SUCCESS));

    public void CollectAllGlobalInventoryItems() =>
        CollectMany([], ApplicationFacade.GLOBAL_INVENTORY_COLLECT_ALL_COMPLETE);

    /// <param name="content">Item strings joined by commas.</param>
    public void CollectGlobalInventoryPage(string content) =>
        CollectMany(new() { ["content"] = content }, ApplicationFacade.GLOBAL_INVENTORY_COLLECT_PAGE_COMPLETE);

    private void CollectMany(Dictionary<string, string?> items, string notification) => Ask<ItemCollectedResponseVO>(Collect, items, reply =>
    {
        AddPrivateInventoryItems(reply.added);
        SendNotification(notification, reply);
    });

    private void TakeOneEntry(string action, RewardBaseVO entry, int level)
    {
        string content = FormattableString.Invariant($"{entry.type}_{entry.subtype}:{level}:{entry.count}");
        Ask<ItemCollectedResponseVO>(action, new() { ["content"] = content }, reply =>
        {
            // A sale brings gold, but what is collected may find room only in part.
            if (action == Collect)
                entry.count = reply.Taken;
            AddPrivateInventoryItems([entry]);
            SendNotification(ApplicationFacade.GLOBAL_INVENTORY_COLLECT_SINGLE_ITEM_COMPLETE, reply, Utils.IntToString(entry.count));
        });
    }
}
