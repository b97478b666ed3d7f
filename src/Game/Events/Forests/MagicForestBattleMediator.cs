namespace Game.Events.Forests;

/// <summary>The raid ground.</summary>
[InitView]
public sealed class MagicForestBattleMediator() : ForestModuleMediator<MagicForestBattleView>("bg_forest_explore01", "magicForest_battle_ground")
{
    /// <summary>What the last raid has won, until its battle has been watched.</summary>
    private List<BaseItemVO>? m_PredatorRewards;

    public override string ViewPrefabPath => "Prefabs/MagicForest/MagicForestBattleView";

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        if (m_PredatorRewards is not { Count: > 0 } won)
            return;
        m_PredatorRewards = null;
        new GiftVO(won).Show("home.event.3");
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName != BillBoardMediator.NAME)
            Forest.ReqFindEnemies();
    }

    /// <summary>The price of a raid rises with each one bought, and begins anew each day.</summary>
    protected override void LoadAgain() => Forest.ReqFindEnemies();

    protected override void InitFinished()
    {
        ForestView!.BuyPredatorEvent = Forest.ReqBuyPredatorTimes;
        ForestView.RefreshTimeUp = Forest.PredatorRefreshTimeUp;
    }

    [Hears(ApplicationConstants.MAGICFOREST_FIND_ENEMYS)]
    private void FindRivals(object? answer)
    {
        if (answer is ForestEnemiesVO rivals)
            ShowRivals(rivals);
        else
            Forest.ReqFindEnemies();
    }

    [Hears(ApplicationConstants.MAGICFOREST_PREDATOR_REWARDS)]
    private void KeepWinnings(string rewards) => m_PredatorRewards = ItemHelper.ConvertToBaseItemVoArray(rewards);

    private void ShowRivals(ForestEnemiesVO rivals)
    {
        if (!IsOpen)
            SafePush();
        if (ForestView is not { } view)
            return;
        view.SetContent(rivals);
        view.SetPredatorTimes(Forest.EntranceVO.config.predatoryTimes, Forest.GetPredatorTimes());
        view.SetRefreshCountDown(Forest.GetRefreshPredatorTime());
    }
}
