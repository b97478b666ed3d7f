namespace Game.Inventory.Items;

// Listing, buying, using and selling. What a caller wants to hear travels with its own request, so that requests may overlap.
public partial class ItemProxy
{
    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool ITEM_SERVICE_POST = true;

    private const string ListAction = "ItemService.getItems";

    /// <summary>Gets every item with the player's count, without which the boot doesn't end.</summary>
    public void GetItemsManifest(string? uid, string? world) => Ask<ItemsVO>(
        ListAction,
        ForBackpack(),
        reply =>
        {
            UpdateItemList(reply);
            SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
        },
        refused: ServerErrorCode.UnlessSessionEnds(_ =>
        {
            // The player has read why, and the boot goes on. Without another try the backpack would stay empty.
            SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
            ProxyManager.GetProxy<ServerProxy>()?.CatchUp();
        }));

    /// <summary>Gets the same list on the way into the shop.</summary>
    public void GetShopList() => Ask<ItemsVO>(ListAction, new() { ["from"] = "1" }, reply =>
    {
        UpdateItemList(reply);
        SendNotification(ApplicationFacade.GET_SHOPLIST_OK, reply);
    });

    /// <summary>Gets the same list without the player waiting for it.</summary>
    public void LoadAgain(float timeLimit) => Ask<ItemsVO>(ListAction, ForBackpack(), UpdateItemList, timeLimit: timeLimit, inBackground: true);

    public void GetItemsConfig() => LoadConfig(() => SendNotification(ApplicationFacade.GET_ITEMS_CONFIG_COMPLETE));

    /// <param name="known">Runs once it is known how many of each item make a stack, and what they sell for.</param>
    public void CheckItemConfig(Action known)
    {
        if (itemsConfig is { Count: > 0 })
            known();
        else
            LoadConfig(known);
    }

    /// <param name="id">An item's id in the item and the guild shop, else an exchange's.</param>
    /// <param name="shopIndex">One of <see cref="ShopIndex"/>.</param>
    /// <param name="notification">Is sent with the item list after the purchase.</param>
    /// <param name="ended">Runs first when the request has ended, in whichever way.</param>
    public void BuyItems(int id, int count, int shopIndex, string notification, Action? successAction = null, Action? ended = null)
    {
        var order = new Dictionary<string, string?>
        {
            [shopIndex is ShopIndex.Items or ShopIndex.Guild ? "itemId" : "exchangeId"] = Utils.IntToString(id),
            ["itemCount"] = Utils.IntToString(count),
            ["shopIndex"] = Utils.IntToString(shopIndex),
        };
        Ask<UserItemsVO>("ItemService.buyItem", order, TakePurchase, ended);

        void TakePurchase(UserItemsVO reply)
        {
            ended?.Invoke();
            UserItems = reply;
            SendNotification(notification, itemList);
            if (reply.buyItem is { purchaselimit: > 0 })
                SendNotification(ApplicationFacade.REFRESH_SHOP_ITEM_PURCHASELIMIT, reply.buyItem);
            successAction?.Invoke();
        }
    }

    /// <summary>Uses an item on the spot; the server sells the player what is missing.</summary>
    /// <param name="used">Runs when this very use has succeeded.</param>
    public void UseItem(int itemId, int count, Action? used = null) =>
        Ask<UserItemsVO>("ItemService.useItem", Use(itemId, count, isOnTheSpot: true), reply =>
        {
            UserItems = reply;
            SendNotification(ApplicationFacade.USE_ITEM_COMPLETE, reply);
            used?.Invoke();
        });

    /// <summary>Uses items out of the backpack; the reply says what came out of them.</summary>
    public void UseInventoryItem(int itemId, int count) =>
        Ask<ItemUsedResponseVO>("ItemService.useItemEx", Use(itemId, count, isOnTheSpot: false), reply =>
        {
            AddPrivateInventoryItems(reply.added);
            INVENTORY_COLLETED |= reply.added?.Exists(static reward => reward.IsCard) == true;
            SendNotification(ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE, reply);
            PlayerInfoProxy.Instance?.LevelUpEventProcess();
        });

    public void SellItem(int itemId, int count)
    {
        if (!ITEM_SERVICE_POST)
            return;
        Ask<UserItemsVO>("ItemService.sellItem", Items(itemId, count), reply =>
        {
            UserItems = reply;
            SendNotification(ApplicationFacade.SELL_ITEM_COMPLETE, reply);
        });
    }

    /// <summary>Makes this many of a stone out of lesser ones.</summary>
    public void fuseItem(int itemId, int count) => Ask<BaseVO>(
        "ItemService.fuseStone",
        new() { ["id"] = Utils.IntToString(itemId), ["count"] = Utils.IntToString(count) },
        reply => SendNotification(ApplicationFacade.FUSE_STONE_COMLETE, reply));

    private void LoadConfig(Action loaded) => Ask<ItemsVO>("ItemService.getItemConfig", [], reply =>
    {
        UpdateItemsConfig(reply);
        loaded();
    });

    private static Dictionary<string, string?> ForBackpack() => new() { ["from"] = "0" };

    private static Dictionary<string, string?> Use(int itemId, int count, bool isOnTheSpot)
    {
        string? module = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();
        bool isUsedOnQuest = isOnTheSpot && module == ApplicationFacade.MODULE_QUESTING;
        string? source = isUsedOnQuest && QuestingMediator.Instance?.GetCurQuestType() is (QuestType.cityEvent or QuestType.worldBoss) and var type
            ? $"{module}_{type}"
            : module;
        return new(Items(itemId, count)) { ["source"] = source };
    }

    private static Dictionary<string, string?> Items(int itemId, int count) =>
        new() { ["itemId"] = Utils.IntToString(itemId), ["itemCount"] = Utils.IntToString(count) };
}
