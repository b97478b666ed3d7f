namespace Game.Cards.Catalog;

[StartupMediator(167, ApplicationFacade.MODULE_CATALOG_GROUP)]
public class CatalogGroupMediator(CatalogGroupView view) : CatalogMediatorBase("CatalogGroupMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CATALOG_GROUP;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_CATALOG_GROUP,
        ApplicationFacade.CATALOG_GROUP_REWARD,
        ApplicationFacade.CATALOG_GROUP_REWARD_REPLAY,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_CATALOG_GROUP:
                Push();
                view.SetContent();
                break;
            case ApplicationFacade.CATALOG_GROUP_REWARD:
                Catalog?.GetCatalogGroupReward(IdsOf(notification.Body));
                break;
            case ApplicationFacade.CATALOG_GROUP_REWARD_REPLAY:
                view.UpdateCurrentPage();
                break;
        }
    }
}
