namespace Game.Cards.Catalog;

[StartupMediator(167, ApplicationFacade.MODULE_CATALOG_GROUP)]
public sealed class CatalogGroupMediator(CatalogGroupView view) : CatalogMediatorBase("CatalogGroupMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CATALOG_GROUP;

    [Hears(ApplicationFacade.MODULE_CATALOG_GROUP)]
    private void Open()
    {
        Push();
        view.SetContent();
    }

    [Hears(ApplicationFacade.CATALOG_GROUP_REWARD)]
    private void Claim(ReplayCatalogRewardVO? one) => Catalog?.GetCatalogGroupReward(IdsOf(one));

    [Hears(ApplicationFacade.CATALOG_GROUP_REWARD_REPLAY)]
    private void ShowClaimed() => view.UpdateCurrentPage();
}
