namespace Game.Inventory.Backpacks;

/// <summary>Opens the backpack with what the server has sent, and tells it of uses, sales and new pages.</summary>
[StartupMediator(90, ApplicationFacade.MODULE_INVENTORY)]
public sealed class InventoryMediator(InventoryView view) : StackPagesMediator("InventoryMediator", view)
{
    private const string Lesson = "fte_command_frist_inventory_local_version35";

    public override string GetModuleName() => ApplicationFacade.MODULE_INVENTORY;

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        base.OnModuleSwitchedIn();
        int news = PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true } ? NumberTip.New : 0;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("vault", news));
    }

    /// <summary>Another window may have used or sold what lies here.</summary>
    protected override Change LoadsAgainAfter => Change.Means | Change.Offer;

    protected override void LoadAgain() => CommonProxyProvider.ItemProxy?.GetPrivateInventory();

    [Hears(ApplicationFacade.GET_PRIVATE_INVENTORY_REPLY)]
    private void Open(InventoryVO reply)
    {
        reply.fixData();
        PushInPlace();
        view.SetContent(reply);
        view.Reset();
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, Lesson);
    }

    [Hears(ApplicationFacade.MODULE_OPEN_GLOBAL_INVENTORY)]
    private void GoToVault() => CommonProxyProvider.ItemProxy?.GetGlobalInventory();

    [Hears(ApplicationFacade.BUY_ITEM_OK)]
    private void LoadAnew()
    {
        if (isPeek)
            SendNotification(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
    }

    [Hears(ApplicationFacade.MODULE_UNLOCK_NEW_PAGE)]
    private void OfferPage() => view.RequestUnlockPages();

    [Hears(ApplicationFacade.INVENTORY_UNLOCK_NEW_PAGE_COMPLETED)]
    private void AddPage(BaseVO reply)
    {
        if (reply.success)
            view.UnlockPages(1);
    }

    [Hears(ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE)]
    private void ShowUse(ItemUsedResponseVO reply)
    {
        if (reply.success && isActive)
            view.UseItemCompleted(reply);
    }

    [Hears(ApplicationFacade.SELL_ITEM_COMPLETE)]
    private void ShowSale(BaseVO reply)
    {
        if (reply.success && isActive)
            view.SellItemCompleted();
    }

    [Hears(ApplicationFacade.COLLECT_SUBSCRIPTION_BOX_COMPLETE)]
    private void UseBox(BaseVO reply)
    {
        if (reply.success)
            view.UseItem();
    }

    [Hears(ApplicationFacade.GLOBAL_INVENTORY_CLOSE_CURRENT_RED_ALERT)]
    private void CloseRedAlert() => view.CloseRedAlert();

    [Hears(ApplicationFacade.MODULE_HELP_INVENTORY_PRIVATE)]
    private void Explain() => SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Lesson);
}
