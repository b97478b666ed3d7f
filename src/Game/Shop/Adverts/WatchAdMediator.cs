namespace Game.Shop.Adverts;

/// <summary>Shows an advert and fetches its reward, or leads to the week card that spares the player adverts.</summary>
[StartupMediator(118, ApplicationFacade.MODULE_WATCH_AD)]
public sealed class WatchAdMediator(WatchAdView view) : AdvertMediator("WatchAdMediator", view)
{
    private const string WeekCardRow = "BuyGems_204";

    public override string GetModuleName() => ApplicationFacade.MODULE_WATCH_AD;

    protected override void Do(string action, WatchAdInfo counters)
    {
        if (action == WatchAdView.AC_FREE_COLLECT)
            PaymentProxy.OpenShopAt(WeekCardRow);
        else if (action == WatchAdView.AC_WATCHAD)
            Watch(counters);
    }

    private void Watch(WatchAdInfo counters)
    {
        if (!VideoAdsManager.Instance.IsRewardedVideoAvailable())
            ConfirmationExtension.Tell("ads_no_ad");
        else if (counters.IsWatchAdOver)
            ConfirmationExtension.Tell("error.10991");
        else
            CurtainContainer.Instance?.ShowAnimation(() => VideoAdsManager.Instance.ShowRewardedVideo(FetchReward));
    }

    private void FetchReward() => Proxy.Ask<WatchAdInfoVO>("AdServingService.watchAd", [], reply =>
    {
        ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.watchAdInfo = reply.watchAdInfo;
        SendNotification(ApplicationFacade.MODULE_REWARD_DETAILS, reply);
    });
}
