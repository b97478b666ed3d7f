namespace Game.Shop.Gambling;

/// <summary>The random shop on the smugglers' boat.</summary>
[StartupMediator(137, ApplicationFacade.MODULE_GAMBLING_SHOP)]
public class GamblingShopMediator(GamblingShopView mInnerView) : GameModuleMediator("GamblingShopMediator", mInnerView)
{
    public const string Background = "bg_gamblingshop";

    private GamblingShopVO? mInnerData;

    public override string GetModuleName() => ApplicationFacade.MODULE_GAMBLING_SHOP;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_GAMBLING_SHOP,
        ApplicationFacade.MODULE_GAMBLING_SHOP_REFRESH,
        ApplicationFacade.MODULE_GAMBLING_SHOP_HELP,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_GAMBLING_SHOP when notification.Body is GamblingShopVO shop:
                mInnerData = shop;
                if (!isActive)
                    Push();
                mInnerView.SetContent(shop);
                if (!IsLoadedAgain)
                    mInnerView.OnClickClose();
                else if (mInnerView.refreshObj.Active)
                    mInnerView.ShowRefresh(shop);
                break;
            case ApplicationFacade.MODULE_GAMBLING_SHOP_REFRESH when mInnerData is { UntilFreeRenewal: > 0 }:
                mInnerView.ShowRefresh(mInnerData);
                break;
            case ApplicationFacade.MODULE_GAMBLING_SHOP_REFRESH when mInnerData != null:
                ProxyManager.GetProxy<GamblingShopProxy>()?.RefreshGamblingShop();
                break;
            case ApplicationFacade.MODULE_GAMBLING_SHOP_HELP:
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GAMBLING_SHOP);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetOTABackground(Background);

    /// <summary>Each day has offers of its own.</summary>
    protected override void LoadAgain() => ProxyManager.GetProxy<GamblingShopProxy>()?.RequestGamblingShop();
}
