namespace Game.Shop;

/// <summary>Opens the shop with the list that it is sent, and carries out purchases.</summary>
[StartupMediator(13, ApplicationFacade.MODULE_SHOP)]
public sealed class ShopMediator(ShopView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "ShopMediator";

    private bool needConfirm;

    private static ItemProxy Items => CommonProxyProvider.ItemProxy!;

    private static SlotMachineProxy SlotMachine => ProxyManager.GetProxy<SlotMachineProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_SHOP;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        view.exchangeShopUpdateTip.Active = ProxyManager.GetProxy<PlayerSettingsProxy>()?.IsExchangeshopUpdate == true;
        if (PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true })
            SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("inventory", 0));
    }

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);

    public void BuyItem(ShopVO entry, int count)
    {
        if (!needConfirm)
        {
            BuyItemEntity(entry, count);
            return;
        }

        string price = DataStr.getString("item.used", entry.itemCost?.Name, Utils.IntToString(entry.GetTotalPrice(count)));
        string what = $"{Names.OfItem(entry.GetItemId())} {CommonReward.Amount(count)}\n{price}";
        ConfirmationExtension.GetConfirmationVO("common.buynow", what).SetOkClickHandler(() => BuyItemEntity(entry, count)).ShowConfirmView();
    }

    /// <summary>The guild's shop closes to those who are sent away.</summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Offer;

    /// <summary>The day's deal, the exchange's wares and what may be bought today change at midnight.</summary>
    protected override void LoadAgain()
    {
        view.StayOnTab();
        Items.GetShopList();
    }

    [Hears(ApplicationFacade.GET_SHOPLIST_OK)]
    private void Open(ItemsVO reply)
    {
        needConfirm = ShopView.openIdx == ShopIndex.Guild;
        if (!isActive)
            Push();
        view.SetContent(reply);
        if (ShopView.openIdx == ShopIndex.SlotMachine)
            SlotMachine.UpdateInfoServer(isShop: true);
    }

    [Hears(ApplicationFacade.REQUEST_SHOPLIST_FROM_LUA)]
    private void AskForList() => Items.GetShopList();

    [Hears(ApplicationFacade.BUY_ITEM)]
    private void Buy(BuyItem order) => BuyItem(order.shopVo, order.buyCount);

    [Hears(ApplicationFacade.BUY_ITEM_OK)]
    private void ShowPurchase()
    {
        if (isActive)
            ConfirmationExtension.Tell("item.buySuccess");
    }

    [Hears(ApplicationFacade.REFRESH_SHOP_ITEM_PURCHASELIMIT)]
    private void ShowLimit(ShopItemBuyVo limit)
    {
        if (isActive)
            view.RefreshShopPurchaseLimit(limit);
    }

    [Hears(ApplicationFacade.MODUEL_SLOTMACHINE_SHOP)]
    private void ShowPrizes(SlotMachineVO machine, string? hasBought)
    {
        if (!isActive)
            return;
        view.SetSlotMachine(machine);
        if (bool.TryParse(hasBought, out bool bought) && bought)
            ConfirmationExtension.Tell("item.buySuccess");
    }

    [Hears(ApplicationFacade.MODULE_OPEN_INVENTORY)]
    private void OpenInventory() => Items.OpenInventory(isPeek ? InventoryChoice.Backpack : InventoryChoice.CardVault);

    [Hears(ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST)]
    private void AskForItems() => Items.GetItemsManifest(ApplicationVO.uid, ApplicationVO.world);

    private void BuyItemEntity(ShopVO entry, int count)
    {
        bool canPay = PlayerInfoProxy.Instance!.GetResourceByItemCost(entry.itemCost) >= entry.GetTotalPrice(count);
        bool isPrize = entry.shopIndex == ShopIndex.SlotMachine;
        if (canPay)
            MainContainer.ShowScreenMask(true, owner: view);
        if (canPay && isPrize && SlotMachineProxy.SellsGems(entry))
            SlotMachine.BuyJeton(count, jeton: false, inShop: true, Unmask);
        else if (canPay)
            Items.BuyItems(entry.GetItemId(), count, entry.shopIndex, ApplicationFacade.BUY_ITEM_OK, ended: Unmask);
        else if (isPrize && entry.itemCost is not { IsCostTagPayment: true })
            view.OfferChips();
        else
            PaymentProxy.TellShortOf(entry.itemCost);

        static void Unmask() => MainContainer.ShowScreenMask(false);
    }
}
