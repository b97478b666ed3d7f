namespace Game.Events.Forests;

/// <summary>The raid ground.</summary>
[InitView]
public class MagicForestBattleMediator() : ForestModuleMediator<MagicForestBattleView>("bg_forest_explore01", "magicForest_battle_ground")
{
    /// <summary>What the last raid has won, until its battle has been watched.</summary>
    private List<BaseItemVO>? m_PredatorRewards;

    public override string ViewPrefabPath => "Prefabs/MagicForest/MagicForestBattleView";

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationConstants.MAGICFOREST_FIND_ENEMYS, ApplicationConstants.MAGICFOREST_PREDATOR_REWARDS];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationConstants.MAGICFOREST_FIND_ENEMYS, ForestEnemiesVO rivals):
                ShowRivals(rivals);
                break;
            case (ApplicationConstants.MAGICFOREST_FIND_ENEMYS, _):
                Forest.ReqFindEnemies();
                break;
            case (ApplicationConstants.MAGICFOREST_PREDATOR_REWARDS, string rewards):
                m_PredatorRewards = ItemHelper.ConvertToBaseItemVoArray(rewards);
                break;
        }
    }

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
        if (lastModuleName != "BillBoardMediator")
            Forest.ReqFindEnemies();
    }

    /// <summary>Raids that are bought become dearer each time, and begin anew each day.</summary>
    protected override void LoadAgain() => Forest.ReqFindEnemies();

    protected override void InitFinished()
    {
        ForestView!.BuyPredatorEvent = Forest.ReqBuyPredatorTimes;
        ForestView.RefreshTimeUp = Forest.PredatorRefreshTimeUp;
    }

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
