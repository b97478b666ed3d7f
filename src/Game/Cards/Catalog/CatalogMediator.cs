namespace Game.Cards.Catalog;

[StartupMediator(166, ApplicationFacade.MODULE_CATALOG)]
public sealed class CatalogMediator(CatalogView view) : CatalogMediatorBase("CatalogMediator", view)
{
    private const string GroupsTag = "catalog_group";

    public override string GetModuleName() => ApplicationFacade.MODULE_CATALOG;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        SendNotification(
            ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(GroupsTag, Catalog?.GetCatalogGroupRewardId() is { Length: > 0 } ? 1 : 0));
    }

    [Hears(ApplicationFacade.CATALOG_REPLY)]
    private void Open()
    {
        Push();
        view.SetContent();
    }

    [Hears(ApplicationFacade.CATALOG_REWARD)]
    private void Claim(ReplayCatalogRewardVO? one) => Catalog?.GetCatalogReward(IdsOf(one));

    [Hears(ApplicationFacade.CATALOG_REWARD_REPLAY)]
    private void ShowClaimed() => view.UpdateCurrentPage();
}
