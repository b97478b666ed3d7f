namespace Game.Shop;

/// <summary>The shop. Until its screen is there, it only fetches the items during the boot.</summary>
[StartupMediator(13)]
public partial class ShopMediator() : ModuleMediator(NAME)
{
    public const string NAME = "ShopMediator";

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name == ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST)
            CommonProxyProvider.ItemProxy?.GetItemsManifest(ApplicationVO.uid, ApplicationVO.world);
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_SHOP;
}
