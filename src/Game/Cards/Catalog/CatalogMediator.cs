namespace Game.Cards.Catalog;

[StartupMediator(166, ApplicationFacade.MODULE_CATALOG)]
public class CatalogMediator(CatalogView view) : CatalogMediatorBase("CatalogMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CATALOG;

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
