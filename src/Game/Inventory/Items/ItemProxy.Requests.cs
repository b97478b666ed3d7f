namespace Game.Inventory.Items;

// Listing, buying, using and selling. What a caller wants to hear travels with its own request, so that requests may overlap.
public partial class ItemProxy
{
    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool ITEM_SERVICE_POST = true;

    /// <summary>Gets every item with the player's count, without which the boot doesn't end.</summary>
    public void GetItemsManifest(string? uid, string? world) => Post<ItemsVO>(
        ListForm(forShop: false),
        reply =>
        {
            UpdateItemList(reply);
            SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
        },
        data =>
        {
            if (data is not BaseVO reply || ServerErrorCode.EndsSession(reply.code))
                return true;
            // The player has read why, and the boot goes on. Without another try the backpack would stay empty.
            SendNotification(ApplicationConstants.PRE_GET_ITEMS_MANIFEST);
            ProxyManager.GetProxy<ServerProxy>()?.CatchUp();
            return true;
        });

    /// <summary>Gets the same list on the way into the shop.</summary>
    public void GetShopList() => Post<ItemsVO>(ListForm(forShop: true), reply =>
    {
        UpdateItemList(reply);
        SendNotification(ApplicationFacade.GET_SHOPLIST_OK, reply);
    });

    /// <summary>Gets the same list without the player waiting for it.</summary>
    public void LoadAgain(float timeLimit)
    {
        Dictionary<string, string?> form = ListForm(forShop: false);
        form["ignoreRetry"] = "true";
        Post<ItemsVO>(form, UpdateItemList, timeLimit: timeLimit);
    }

    public void GetItemsConfig() => LoadConfig(() => SendNotification(ApplicationFacade.GET_ITEMS_CONFIG_COMPLETE));

    public void CheckItemConfig()
    {
        if (itemsConfig is not { Count: > 0 })
            GetItemsConfig();
    }

    /// <param name="id">An item's id in the item and the guild shop, else an exchange's.</param>
    /// <param name="shopIndex">One of <see cref="ShopIndex"/>.</param>
    /// <param name="notification">Is sent with the item list after the purchase.</param>
    /// <param name="ended">Runs first when the request has ended, in whichever way.</param>
    public void BuyItems(int id, int count, int shopIndex, string notification, Action? successAction = null, Action? ended = null)
    {
        Dictionary<string, string?> form = GenDic("ItemService.buyItem", PathOr("api/item/buyitem.php"));
        form[shopIndex is ShopIndex.Items or ShopIndex.Guild ? "itemId" : "exchangeId"] = Utils.IntToString(id);
        form["itemCount"] = Utils.IntToString(count);
        form["shopIndex"] = Utils.IntToString(shopIndex);
        Post<UserItemsVO>(form, TakePurchase, Refuse, noAnswer: ended);

        bool Refuse(object refusal)
        {
            ended?.Invoke();
            return true;
        }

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
    public void UseItem(int itemId, int count, Action? used = null) => Post<UserItemsVO>(UseForm("ItemService.useItem", itemId, count), reply =>
    {
        UserItems = reply;
        SendNotification(ApplicationFacade.USE_ITEM_COMPLETE, reply);
        used?.Invoke();
    });

    /// <summary>Uses items out of the backpack; the reply tells what came out of them.</summary>
    public void UseInventoryItem(int itemId, int count) => Post<ItemUsedResponseVO>(UseForm("ItemService.useItemEx", itemId, count), reply =>
    {
        AddPrivateInventoryItems(reply.added);
        SendNotification(ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE, reply);
        PlayerInfoProxy.Instance?.LevelUpEventProcess();
    });

    public void SellItem(int itemId, int count)
    {
        if (!ITEM_SERVICE_POST)
            return;
        Post<UserItemsVO>(ItemForm("ItemService.sellItem", "api/item/sellitem.php", itemId, count), reply =>
        {
            UserItems = reply;
            SendNotification(ApplicationFacade.SELL_ITEM_COMPLETE, reply);
        });
    }

    /// <summary>Makes so many of a stone out of lesser ones.</summary>
    public void fuseItem(int itemId, int count)
    {
        Dictionary<string, string?> form = GenDic("ItemService.fuseStone", "api/item/fuseitem.php");
        form["id"] = Utils.IntToString(itemId);
        form["count"] = Utils.IntToString(count);
        Post<BaseVO>(form, reply => SendNotification(ApplicationFacade.FUSE_STONE_COMLETE, reply));
    }

    private static string PathOr(string path) => ITEM_SERVICE_POST ? path : RequestConsts.Gateway;

    private void LoadConfig(Action loaded) => Post<ItemsVO>(GenDic("ItemService.getItemConfig", RequestConsts.Gateway), reply =>
    {
        UpdateItemsConfig(reply);
        loaded();
    });

    private Dictionary<string, string?> ListForm(bool forShop)
    {
        Dictionary<string, string?> form = GenDic("ItemService.getItems", PathOr("api/item/getitems.php"));
        form["from"] = forShop ? "1" : "0";
        return form;
    }

    private Dictionary<string, string?> UseForm(string action, int itemId, int count)
    {
        Dictionary<string, string?> form = ItemForm(action, PathOr("api/item/useitem.php"), itemId, count);
        string? module = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();
        bool isUsedOnQuest = action == "ItemService.useItem" && module == ApplicationFacade.MODULE_QUESTING;
        form["source"] = isUsedOnQuest && QuestingMediator.Instance?.GetCurQuestType() is (QuestType.cityEvent or QuestType.worldBoss) and var type
            ? $"{module}_{type}"
            : module;
        return form;
    }

    private Dictionary<string, string?> ItemForm(string action, string path, int itemId, int count)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        form["itemId"] = Utils.IntToString(itemId);
        form["itemCount"] = Utils.IntToString(count);
        return form;
    }
}
