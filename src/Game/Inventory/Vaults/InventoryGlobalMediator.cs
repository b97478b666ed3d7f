namespace Game.Inventory.Vaults;

/// <summary>Opens the card vault with what the server has sent, and tells it what has left.</summary>
[StartupMediator(91, ApplicationFacade.MODULE_GLOBAL_INVENTORY)]
public sealed class InventoryGlobalMediator(InventoryGlobalView view) : StackPagesMediator("InventoryGlobalMediator", view)
{
    private const string Help = "fte_command_frist_inventory_global_version35";

    public override string GetModuleName() => ApplicationFacade.MODULE_GLOBAL_INVENTORY;

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);
        base.OnModuleSwitchedIn();
        SoundHelper.PlaySFX(SoundName.ON_INVENTORY_BACKPACK);
        view.UpdateToolBar();
        TellTutorial("fte_inventory_collect");
    }

    /// <summary>What was bought in a window over the vault and found no room has come here.</summary>
    protected override Change LoadsAgainAfter =>
        PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true } ? Change.Means | Change.Choice : Change.Choice;

    protected override void LoadAgain() => CommonProxyProvider.ItemProxy?.GetGlobalInventory();

    [Hears(ApplicationFacade.GET_GLOBAL_INVENTORY_REPLY)]
    private void Open(InventoryVO reply)
    {
        reply.fixData();
        PushInPlace();
        view.SetContent(reply);
        view.Reset();
        if (TutorialState.IsFirstStageOver)
        {
            TellTutorial("fte_command_global_inventory_plusbutton");
            TellTutorial("fte_command_collect_page");
        }
    }

    [Hears(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY)]
    private void GoToBackpack()
    {
        if (CommonProxyProvider.ItemProxy is { } items)
            items.CheckItemConfig(items.GetPrivateInventory);
    }

    [Hears(ApplicationFacade.GLOBAL_INVENTORY_COLLECT_SINGLE_ITEM_COMPLETE)]
    private void TakeStack(BaseVO reply, string? collected)
    {
        if (!reply.success)
            return;
        view.CollectItemCompleted(Utils.NumberOf(collected) ?? -1);
        ItemProxy.INVENTORY_COLLETED = true;
    }

    [Hears(ApplicationFacade.MODULE_GLOBAL_INVENTORY_COLLECT_ALL)]
    private void CollectPage() => view.CollectPage();

    [Hears(ApplicationFacade.GLOBAL_INVENTORY_COLLECT_PAGE_COMPLETE)]
    private void TakePage(ItemCollectedResponseVO reply)
    {
        if (!reply.success)
            return;
        view.CollectPageCompleted(reply.Taken);
        TellTutorial("fte_command_collect_page_completed");
        ItemProxy.INVENTORY_COLLETED = true;
    }

    [Hears(ApplicationFacade.GLOBAL_INVENTORY_COLLECT_ALL_COMPLETE)]
    private void TakeAll(ItemCollectedResponseVO reply)
    {
        if (!reply.success)
            return;
        view.CollectAllItemsCompleted(reply.Taken);
        ItemProxy.INVENTORY_COLLETED = true;
    }

    [Hears(ApplicationFacade.MODULE_HELP_INVENTORY_GLOBAL)]
    private void Explain() => SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, Help);

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string name)
    {
        if (isActive && view.GetPingObjectByName(name) is { } target)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, target);
    }

    private void TellTutorial(string cue) => SendNotification(ApplicationFacade.FTE_COMMAND_MSG, cue);
}
