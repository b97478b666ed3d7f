namespace Game.Quests.Sweeps;

/// <summary>The plans or the running sweep at the left, and the haul at the right.</summary>
[StartupView(131, ApplicationFacade.MODULE_CITY_EVENT_SWEEP)]
public sealed class CityEventSweepView : Component
{
    public ViewObject sweepReadyRoot = null!;
    public ViewObject sweepRoot = null!;
    public ViewObject completedRoot = null!;
    public List<CityEventSweepItem> sweepItemList = [];

    /// <summary>Boss cards, score, ordinary cards and the fourth kind.</summary>
    public List<CityEventSweepRewardItem> sweepRewardList = [];

    public Label sweepTitle = null!;
    public CityEventSweepingView sweepingView = null!;

    [SetByCode] public CityEventSweepEnterInfoVO sweepEnterInfo = new();

    public event Action<CityEventSweepItemVO>? Selected;

    public event Action? Left;

    public void SwitchReady(int plan)
    {
        (sweepReadyRoot.Active, sweepRoot.Active) = (true, false);
        foreach ((int index, var row) in sweepItemList.Index())
        {
            var item = sweepEnterInfo.config?.ElementAtOrDefault(index);
            row.SetActive(item != null);
            if (item != null)
                row.InitUiWithData(item, SelectSweepItem);
        }

        SelectSweepItem(plan);
    }

    public void SwitchSweeping(CityEventSweepRewardVO? newRewards, CityEventSweepRewardVO ownRewards)
    {
        ShowRunning(ownRewards, isCompleted: false);
        if (newRewards != null)
            sweepingView.Add(newRewards, sweepEnterInfo.scoreId);
    }

    public void SwitchSweepCompleted(CityEventSweepRewardVO ownRewards)
    {
        ShowRunning(ownRewards, isCompleted: true);
        sweepTitle.Text = DataStr.getString("ce.rush.finish");
    }

    public void UpdateSweepingTime(int seconds) => sweepTitle.Text = Utils.ts2HMS(Math.Max(0, seconds));

    private void ShowRunning(CityEventSweepRewardVO totals, bool isCompleted)
    {
        (sweepReadyRoot.Active, sweepRoot.Active, completedRoot.Active) = (false, true, isCompleted);
        int[] counts = [totals.bosscard, totals.score, totals.normalcard, totals.goldenarse];
        foreach ((var row, int count) in sweepRewardList.Zip(counts))
            row.InitResult(count, sweepEnterInfo.scoreId);
    }

    private void SelectSweepItem(int id)
    {
        sweepItemList.ForEach(row => row.selectedFrame.Active = row.id == id);
        if (sweepEnterInfo.GetSweepItem(id) is not { } plan)
            return;

        sweepRewardList[0].Init(plan.bosscard_min, plan.bosscard_max);
        sweepRewardList[1].Init(plan.score_min, plan.score_max, plan.coinadd, sweepEnterInfo.scoreId);
        sweepRewardList[2].Init(plan.normalcard_min, plan.normalcard_max);
        sweepRewardList[3].Init(plan.goldenarse_min, plan.goldenarse_max);
        Selected?.Invoke(plan);
    }

    private void OnClickHomeBtn() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void PressKeyBack() => Left?.Invoke();
}
