namespace Game.Shop;

/// <summary>Opens the shop with the list that it is sent, and carries out purchases.</summary>
[StartupMediator(13, ApplicationFacade.MODULE_SHOP)]
public class ShopMediator(ShopView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "ShopMediator";

    private bool needConfirm;

    private static ItemProxy Items => CommonProxyProvider.ItemProxy!;

    private static SlotMachineProxy SlotMachine => ProxyManager.GetProxy<SlotMachineProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_SHOP;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_SHOPLIST_OK,
        ApplicationFacade.REQUEST_SHOPLIST_FROM_LUA,
        ApplicationFacade.BUY_ITEM,
        ApplicationFacade.BUY_ITEM_OK,
        ApplicationFacade.REFRESH_SHOP_ITEM_PURCHASELIMIT,
        ApplicationFacade.MODUEL_SLOTMACHINE_SHOP,
        ApplicationFacade.USER_INFO_UPDATE,
        ApplicationFacade.MODULE_OPEN_INVENTORY,
        ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_SHOPLIST_OK, ItemsVO reply):
                needConfirm = ShopView.openIdx == ShopIndex.Guild;
                if (!isActive)
                    Push();
                view.SetContent(reply);
                if (ShopView.openIdx == ShopIndex.SlotMachine)
                    SlotMachine.UpdateInfoServer(isShop: true);
                UpdateShopViewTopBar();
                break;
            case (ApplicationFacade.REQUEST_SHOPLIST_FROM_LUA, _):
                Items.GetShopList();
                break;
            case (ApplicationFacade.BUY_ITEM, BuyItem order):
                BuyItem(order.shopVo, order.buyCount);
                break;
            case (ApplicationFacade.BUY_ITEM_OK, _) when isActive:
                view.RefreshShopItemContent();
                UpdateShopViewTopBar();
                ConfirmationExtension.Tell("item.buySuccess");
                break;
            case (ApplicationFacade.REFRESH_SHOP_ITEM_PURCHASELIMIT, ShopItemBuyVo limit) when isActive:
                view.RefreshShopPurchaseLimit(limit);
                break;
            case (ApplicationFacade.MODUEL_SLOTMACHINE_SHOP, SlotMachineVO machine) when isActive:
                view.SetSlotMachine(machine);
                UpdateShopViewTopBar();
                if (bool.TryParse(notification.Type, out bool hasBought) && hasBought)
                    ConfirmationExtension.Tell("item.buySuccess");
                break;
            case (ApplicationFacade.USER_INFO_UPDATE, _) when isPeek:
                UpdateShopViewTopBar();
                break;
            case (ApplicationFacade.MODULE_OPEN_INVENTORY, _):
                Items.OpenInventory(isPeek ? InventoryChoice.Backpack : InventoryChoice.CardVault);
                break;
            case (ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST, _):
                Items.GetItemsManifest(ApplicationVO.uid, ApplicationVO.world);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_market");
        view.exchangeShopUpdateTip.Active = ProxyManager.GetProxy<PlayerSettingsProxy>()?.IsExchangeshopUpdate == true;
        if (PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true })
            SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("inventory", 0));

        // The backpack or the gem shop above may have changed what the player owns.
        view.RefreshShopItemContent();
        UpdateShopViewTopBar();
    }

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);

    public void BuyItem(ShopVO entry, int count)
    {
        string what = $"{Names.OfItem(entry.GetItemId())} {CommonReward.Amount(count)}";
        if (needConfirm)
            ConfirmationExtension.GetConfirmationVO("common.buynow", what).SetOkClickHandler(() => BuyItemEntity(entry, count)).ShowConfirmView();
        else if (entry.itemCost is { IsCostTagPayment: true })
            ConfirmationExtension.SpendGems(entry.GetTotalPrice(count), () => BuyItemEntity(entry, count), what);
        else
            BuyItemEntity(entry, count);
    }

    /// <summary>The day's deal, the exchange's wares and what may be bought today change at midnight.</summary>
    protected override void OnNewDay()
    {
        view.StayOnTab();
        Items.GetShopList();
    }

    private void BuyItemEntity(ShopVO entry, int count)
    {
        bool canPay = PlayerInfoProxy.Instance!.GetResourceByItemCost(entry.itemCost) >= entry.GetTotalPrice(count);
        bool isPrize = entry.shopIndex == ShopIndex.SlotMachine;
        if (canPay && isPrize && SlotMachineProxy.SellsGems(entry))
            SlotMachine.BuyJeton(count, jeton: false, inShop: true);
        else if (canPay)
            Items.BuyItems(entry.GetItemId(), count, entry.shopIndex, ApplicationFacade.BUY_ITEM_OK);
        else if (isPrize && entry.itemCost is not { IsCostTagPayment: true })
            view.OfferChips();
        else
            PaymentProxy.TellShortOf(entry.itemCost);
    }

    private void UpdateShopViewTopBar()
    {
        Items.UpdateBossToken();
        view.RefreshTitleBar();
    }
}
