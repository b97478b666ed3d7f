namespace Game.GuildWar.Buildings;

/// <summary>Lets the leader relieve defenders of their posts.</summary>
[StartupMediator(131, ApplicationFacade.MODULE_BUILDING_EDIT)]
public sealed class BuildingEditMediator(BuildingEditView view) : GameModuleMediator(nameof(BuildingEditMediator), view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BUILDING_EDIT;

    public override void OnRegister() => view.actionHandler = this;

    /// <summary>A defender can give up their post themselves.</summary>
    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain() => NewGvGProxy.Instance?.RequestDefenders();

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == BuildingEditView.ACTION_CLOSE)
            Pop();
    }

    [Hears(ApplicationFacade.MODULE_BUILDING_MANAGER)]
    private void Load() => NewGvGProxy.Instance?.RequestDefenders();

    [Hears(ApplicationFacade.MODULE_BUILDING_EDIT)]
    private void Open(GvGBuildingEditVO reply)
    {
        // Shown first, since hidden rows would fetch no class badges.
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(reply);
    }

    [Hears(ApplicationFacade.MODULE_BUILDING_EDIT_REMOVE)]
    private void Remove(GvGBuildingRemoveDefenderVO reply) => view.RemoveItem(reply);
}
