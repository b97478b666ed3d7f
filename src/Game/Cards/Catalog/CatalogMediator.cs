namespace Game.Cards.Catalog;

[StartupMediator(166, ApplicationFacade.MODULE_CATALOG)]
public class CatalogMediator(CatalogView view) : CatalogMediatorBase("CatalogMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CATALOG;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.CATALOG_REPLY,
        ApplicationFacade.CATALOG_REWARD,
        ApplicationFacade.CATALOG_REWARD_REPLAY,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.CATALOG_REPLY:
                Push();
                view.SetContent();
                break;
            case ApplicationFacade.CATALOG_REWARD:
                Catalog?.GetCatalogReward(IdsOf(notification.Body));
                break;
            case ApplicationFacade.CATALOG_REWARD_REPLAY:
                view.UpdateCurrentPage();
                break;
        }
    }
}
