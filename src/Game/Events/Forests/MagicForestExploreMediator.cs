namespace Game.Events.Forests;

[InitView]
public sealed class MagicForestExploreMediator() : ForestModuleMediator<MagicForestExploreView>("bg_forest_explore01", "module_magicForest_exlpore")
{
    public override string ViewPrefabPath => "Prefabs/MagicForest/MagicForestExploreView";

    protected override void LoadAgain() => Forest.LoadExploration();

    protected override void InitFinished() => ForestView!.Returned = () => Miss(Change.Time);

    [Hears(ApplicationConstants.MAGICFOREST_EXPLORE_ENTER)]
    private void Open(ForestExploreVO exploration)
    {
        SafePush();
        ForestView?.SetContent(exploration);
        if (!IsLoadedAgain)
            ForestView?.m_totalRewardsView.CloseView();
    }

    [Hears(ApplicationConstants.MAGICFOREST_CLAIM_REWARDS)]
    private void Claim()
    {
        if (Forest.IsExploreFinished)
            Forest.ReqClaimReward();
        else
            Forest.ReqRefreshExplore();
    }

    [Hears(ApplicationConstants.MAGICFOREST_TOTAL_REWARDS)]
    private void ShowTotalRewards(MagicForestEntranceVO fresh) =>
        ForestView?.ShowTotalRewardsView(fresh.CurrentForestPlayerInfo?.BaseItemRewards ?? []);
}
