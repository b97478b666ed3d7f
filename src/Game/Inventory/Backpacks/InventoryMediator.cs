namespace Game.Inventory.Backpacks;

/// <summary>Opens the backpack with what the server has sent, and tells it of uses, sales and new pages.</summary>
[StartupMediator(90, ApplicationFacade.MODULE_INVENTORY)]
public class InventoryMediator(InventoryView view) : StackPagesMediator("InventoryMediator", view)
{
    private const string Lesson = "fte_command_frist_inventory_local_version35";

    public override string GetModuleName() => ApplicationFacade.MODULE_INVENTORY;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_PRIVATE_INVENTORY_REPLY, ApplicationFacade.MODULE_OPEN_GLOBAL_INVENTORY, ApplicationFacade.MODULE_UNLOCK_NEW_PAGE,
        ApplicationFacade.INVENTORY_UNLOCK_NEW_PAGE_COMPLETED, ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE, ApplicationFacade.SELL_ITEM_COMPLETE,
        ApplicationFacade.BUY_ITEM_OK, ApplicationFacade.GLOBAL_INVENTORY_CLOSE_CURRENT_RED_ALERT, ApplicationFacade.COLLECT_SUBSCRIPTION_BOX_COMPLETE,
        ApplicationFacade.MODULE_HELP_INVENTORY_PRIVATE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_PRIVATE_INVENTORY_REPLY, InventoryVO reply):
                Open(reply);
                break;
            case (ApplicationFacade.MODULE_OPEN_GLOBAL_INVENTORY, _):
                CommonProxyProvider.ItemProxy?.GetGlobalInventory();
                break;
            case (ApplicationFacade.MODULE_UNLOCK_NEW_PAGE, _):
                view.RequestUnlockPages();
                break;
            case (ApplicationFacade.INVENTORY_UNLOCK_NEW_PAGE_COMPLETED, BaseVO { success: true }):
                view.UnlockPages(1);
                break;
            case (ApplicationFacade.USE_INVENTORY_ITEM_COMPLETE, ItemUsedResponseVO { success: true } reply) when isActive:
                view.UseItemCompleted(reply);
                break;
            case (ApplicationFacade.SELL_ITEM_COMPLETE, BaseVO { success: true }) when isActive:
                view.SellItemCompleted();
                break;
            case (ApplicationFacade.BUY_ITEM_OK, _) when isPeek:
                SendNotification(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
                break;
            case (ApplicationFacade.GLOBAL_INVENTORY_CLOSE_CURRENT_RED_ALERT, _):
                view.CloseRedAlert();
                break;
            case (ApplicationFacade.COLLECT_SUBSCRIPTION_BOX_COMPLETE, BaseVO { success: true }):
                view.UseItem();
                break;
            case (ApplicationFacade.MODULE_HELP_INVENTORY_PRIVATE, _):
                SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Lesson);
                break;
        }
    }

    // The pages stay as they are: this also runs when the question about a potion closes, and its answer is for the selected stack.
    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        int news = PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true } ? NumberTip.New : 0;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("vault", news));
    }

    private void Open(InventoryVO reply)
    {
        reply.fixData();
        view.SetContent(reply);
        PushInPlace();
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        view.Reset();
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, Lesson);
    }
}
