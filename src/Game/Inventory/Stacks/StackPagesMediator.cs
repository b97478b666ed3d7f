namespace Game.Inventory.Stacks;

/// <summary>Backpack and card vault are two sides of one place: each takes the other's place on the stack.</summary>
public abstract class StackPagesMediator(string name, StackPagesView pages) : ModuleMediator(name, pages)
{
    /// <summary>The inbox's tab with the attachments.</summary>
    private const int Attachments = 5;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        pages.UpdateStatusBar();
        // Whoever came from the party or the shop goes on there.
        bool isOverHome = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule(1)?.GetModuleName() is null or ApplicationFacade.MODULE_HOME;
        ToolBarPanelHelper.ShowButton("home", isOverHome);
        ToolBarPanelHelper.ShowButton("back", !isOverHome);
    }

    protected void PushInPlace()
    {
        if (IsLoadedAgain)
            return;
        if (ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() is ApplicationFacade.MODULE_INVENTORY
            or ApplicationFacade.MODULE_GLOBAL_INVENTORY)
            PopTop(bShowNext: false);
        Push();
    }

    [Hears(ApplicationFacade.MODULE_ATTACHMENT_FROM_OUTSIDE)]
    private void GoToAttachments()
    {
        if (isActive)
            SendNotification(ApplicationFacade.MODULE_INBOX, Attachments);
    }
}
