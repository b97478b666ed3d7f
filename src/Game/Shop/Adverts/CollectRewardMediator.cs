namespace Game.Shop.Adverts;

/// <summary>Collects the week card's reward of the day.</summary>
[StartupMediator(121, ApplicationFacade.MODULE_COLLECT_REWARD)]
public sealed class CollectRewardMediator(CollectRewardView view) : AdvertMediator("CollectRewardMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_COLLECT_REWARD;

    protected override void Do(string action, WatchAdInfo counters)
    {
        if (action != CollectRewardView.AC_COLLECT)
            return;
        if (counters.IsClaimWeekCardReward)
        {
            ConfirmationExtension.Tell("error.10993");
            return;
        }

        Proxy.Ask<WatchAdInfoVO>(
            "AdServingService.claimWeekCardReward",
            new() { ["packId"] = Utils.IntToString(counters.id) },
            _ => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME));
    }
}
