namespace Game.Shop.Adverts;

/// <summary>Offers a reward for watching an advert.</summary>
[StartupView(110, ApplicationFacade.MODULE_WATCH_AD)]
public sealed class WatchAdView : AdvertView
{
    public const string AC_FREE_COLLECT = "ac_free_collect";
    public const string AC_WATCHAD = "ac_watch_ad";

    protected override string StatusOf(WatchAdInfoVO reply) =>
        FormattableString.Invariant($"{DataStr.getString("ads_rewards")} ({reply.watchAdInfo?.leftCount}/{reply.watchAdInfo?.maxCount})");
}
