namespace Game.Shop.Gambling;

/// <summary>The random shop on the smugglers' boat.</summary>
[StartupMediator(137, ApplicationFacade.MODULE_GAMBLING_SHOP)]
public sealed class GamblingShopMediator(GamblingShopView mInnerView) : GameModuleMediator("GamblingShopMediator", mInnerView)
{
    public const string Background = "bg_gamblingshop";

    private GamblingShopVO? mInnerData;

    public override string GetModuleName() => ApplicationFacade.MODULE_GAMBLING_SHOP;

    public override void OnModuleSwitchedIn() => MainContainer.SetOTABackground(Background);

    /// <summary>Each day has offers of its own.</summary>
    protected override void LoadAgain() => ProxyManager.GetProxy<GamblingShopProxy>()?.RequestGamblingShop();

    [Hears(ApplicationFacade.MODULE_GAMBLING_SHOP)]
    private void Open(GamblingShopVO shop)
    {
        mInnerData = shop;
        if (!isActive)
            Push();
        mInnerView.SetContent(shop);
        if (!IsLoadedAgain)
            mInnerView.OnClickClose();
        else if (mInnerView.refreshObj.Active)
            mInnerView.ShowRefresh(shop);
    }

    [Hears(ApplicationFacade.MODULE_GAMBLING_SHOP_REFRESH)]
    private void Renew()
    {
        if (mInnerData is { UntilFreeRenewal: > 0 })
            mInnerView.ShowRefresh(mInnerData);
        else if (mInnerData != null)
            ProxyManager.GetProxy<GamblingShopProxy>()?.RefreshGamblingShop();
    }

    [Hears(ApplicationFacade.MODULE_GAMBLING_SHOP_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GAMBLING_SHOP);
}
