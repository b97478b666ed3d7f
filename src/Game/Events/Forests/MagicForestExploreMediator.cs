namespace Game.Events.Forests;

[InitView]
public class MagicForestExploreMediator() : ForestModuleMediator<MagicForestExploreView>("bg_forest_explore01", "module_magicForest_exlpore")
{
    public override string ViewPrefabPath => "Prefabs/MagicForest/MagicForestExploreView";

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationConstants.MAGICFOREST_EXPLORE_ENTER, ApplicationConstants.MAGICFOREST_CLAIM_REWARDS, ApplicationConstants.MAGICFOREST_TOTAL_REWARDS,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationConstants.MAGICFOREST_EXPLORE_ENTER, ForestExploreVO exploration):
                SafePush();
                ForestView?.SetContent(exploration);
                if (!IsLoadedAgain)
                    ForestView?.m_totalRewardsView.CloseView();
                break;
            case (ApplicationConstants.MAGICFOREST_CLAIM_REWARDS, _) when Forest.IsExploreFinished:
                Forest.ReqClaimReward();
                break;
            case (ApplicationConstants.MAGICFOREST_CLAIM_REWARDS, _):
                Forest.ReqRefreshExplore();
                break;
            case (ApplicationConstants.MAGICFOREST_TOTAL_REWARDS, MagicForestEntranceVO fresh):
                ForestView?.ShowTotalRewardsView(fresh.CurrentForestPlayerInfo?.BaseItemRewards ?? []);
                break;
        }
    }

    protected override void LoadAgain() => Forest.LoadExploration();

    protected override void InitFinished() => ForestView!.Returned = () => Miss(Change.Time);
}
