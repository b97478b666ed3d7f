namespace Game.Shop.Adverts;

/// <summary>The day's reward for the holder of a week card.</summary>
[StartupView(112, ApplicationFacade.MODULE_COLLECT_REWARD)]
public sealed class CollectRewardView : AdvertView
{
    public const string AC_COLLECT = "ac_collect";

    protected override string StatusOf(WatchAdInfoVO reply) => DataStr.getString("ads_weekCard_tips", reply.privilegeDays);
}
