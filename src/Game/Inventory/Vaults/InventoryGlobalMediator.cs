using System.Globalization;

namespace Game.Inventory.Vaults;

/// <summary>Opens the card vault with what the server has sent, and tells it what has left.</summary>
[StartupMediator(91, ApplicationFacade.MODULE_GLOBAL_INVENTORY)]
public class InventoryGlobalMediator(InventoryGlobalView view) : StackPagesMediator("InventoryGlobalMediator", view)
{
    private const string Help = "fte_command_frist_inventory_global_version35";

    public override string GetModuleName() => ApplicationFacade.MODULE_GLOBAL_INVENTORY;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_GLOBAL_INVENTORY_REPLY, ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY,
        ApplicationFacade.GLOBAL_INVENTORY_COLLECT_SINGLE_ITEM_COMPLETE, ApplicationFacade.MODULE_GLOBAL_INVENTORY_COLLECT_ALL,
        ApplicationFacade.GLOBAL_INVENTORY_COLLECT_PAGE_COMPLETE, ApplicationFacade.GLOBAL_INVENTORY_COLLECT_ALL_COMPLETE,
        ApplicationFacade.MODULE_HELP_INVENTORY_GLOBAL, ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_GLOBAL_INVENTORY_REPLY, InventoryVO reply):
                Open(reply);
                break;
            case (ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY, _):
                CommonProxyProvider.ItemProxy?.CheckItemConfig();
                CommonProxyProvider.ItemProxy?.GetPrivateInventory();
                break;
            case (ApplicationFacade.GLOBAL_INVENTORY_COLLECT_SINGLE_ITEM_COMPLETE, BaseVO { success: true }):
                view.CollectItemCompleted(int.TryParse(notification.Type, CultureInfo.InvariantCulture, out int count) ? count : -1);
                ItemProxy.INVENTORY_COLLETED = true;
                break;
            case (ApplicationFacade.MODULE_GLOBAL_INVENTORY_COLLECT_ALL, _):
                view.CollectPage();
                break;
            case (ApplicationFacade.GLOBAL_INVENTORY_COLLECT_PAGE_COMPLETE, ItemCollectedResponseVO { success: true } reply):
                view.CollectPageCompleted(reply.Taken);
                TellTutorial("fte_command_collect_page_completed");
                ItemProxy.INVENTORY_COLLETED = true;
                break;
            case (ApplicationFacade.GLOBAL_INVENTORY_COLLECT_ALL_COMPLETE, ItemCollectedResponseVO { success: true } reply):
                view.CollectAllItemsCompleted(reply.Taken);
                ItemProxy.INVENTORY_COLLETED = true;
                break;
            case (ApplicationFacade.MODULE_HELP_INVENTORY_GLOBAL, _):
                SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Help);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string name) when isActive && view.GetPingObjectByName(name) is { } target:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, target);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        view.UpdateToolBar();
        TellTutorial("fte_inventory_collect");
    }

    private void Open(InventoryVO reply)
    {
        reply.fixData();
        PushInPlace();
        SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);
        SoundHelper.PlaySFX(SoundName.ON_INVENTORY_BACKPACK);
        view.SetContent(reply);
        view.Reset();
        if (TutorialState.IsFirstStageOver)
        {
            TellTutorial("fte_command_global_inventory_plusbutton");
            TellTutorial("fte_command_collect_page");
        }

        ItemProxy.INVENTORY_COLLETED = false;
    }

    private void TellTutorial(string cue) => SendNotification(ApplicationFacade.FTE_COMMAND_MSG, cue);
}
