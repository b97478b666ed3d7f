using System.Collections;

namespace Game.Quests.AutoExplore;

/// <summary>Areas, plans or finds at the left, the party on its way at the right, and three round buttons.</summary>
public sealed class QuestAutoExploreModule : Component, IMediatorSender
{
    private const float RowRise = 130;
    private const float RowSeconds = 0.3f;
    private static readonly Vector3 Small = new(0.8f, 0.8f, 1);

    public ViewObject go_AreaPanel = null!;
    public ViewObject go_PlanPanel = null!;
    public ViewObject go_RewardsPreviewPanel = null!;
    public BattleReplayItem deckOption = null!;
    public List<QuestAutoExploreAreaItem> itemList = [];
    public List<QuestAutoExplorePlanItem> planItems = [];
    public RewardStrip rewardsList = null!;
    public RewardsModule rewardsView = null!;
    public List<RoundButton> roundButtons = [];
    public ViewObject idleHint = null!;
    public ViewObject hikers = null!;

    /// <summary>Shown once the exploration has ended.</summary>
    public ViewObject eff_ring = null!;

    /// <summary>Counts down to the next news.</summary>
    public Label lab_countDown = null!;

    public QuestAutoExploreRewardManager rewardManager = null!;

    private QuestAutoExploreProxy proxy = null!;
    private StatusEnum curStatus;
    private Routine? countDown;

    public event Action<string, object?>? Sender;

    private enum StatusEnum
    {
        None,
        AreaSelected,
        PlanSelected,
        RewardsPreview,
        RewardsShow,
    }

    /// <summary>The party is on its way.</summary>
    public bool ShowsWalk => hikers.Active;

    private RoundButton StopButton => roundButtons[1];

    public void SetContent(QuestAutoExploreProxy model)
    {
        proxy = model;
        var state = proxy.EntranceVO;
        StopWatching();
        UpdateRoundButton();
        idleHint.Active = !proxy.InExploring;
        if (proxy.IsExploringFinished)
            ExploringFinished();
        else if (proxy.InExploring)
            Watch(state);
        else
            rewardManager.StopShow();

        deckOption.SetContent(state.deck ?? new BattleReplayItemVO());
        SetAreaItems(state.maps ?? [], areNew: curStatus is not (StatusEnum.AreaSelected or StatusEnum.RewardsPreview));
        // The finds stay until they are closed.
        if (curStatus != StatusEnum.RewardsPreview && !rewardsView.Object.Active)
            ShowPanelFromStatus(StatusEnum.AreaSelected);
    }

    public void ShowRemainingTime(int seconds) => StopButton.SetLabelDes(Utils.ts2HMS(seconds));

    public void ExploringFinished()
    {
        StopWatching();
        rewardManager.StopShow();
        eff_ring.Active = true;
    }

    public void AreaSeleced()
    {
        ShowPanelFromStatus(StatusEnum.PlanSelected);
        var plans = proxy.GetPlanVOs();
        foreach ((int index, var row) in planItems.Index())
        {
            row.SetActive(index < plans.Count);
            if (index >= plans.Count)
                continue;
            row.SetContent(plans[index], proxy.StaminaPotion, proxy.ManaPotion);
            row.OnPlanClick = () => ConfirmationExtension.GetConfirmationVO("teamLeague.status.beforeBattle")
                .SetOkClickHandler(() => proxy.ReqStartExplore(plans[index]))
                .ShowConfirmView();
        }
    }

    public void ShowRewardPreview(List<RewardBaseVO> rewards)
    {
        ShowPanelFromStatus(StatusEnum.RewardsPreview);
        rewardsList.SetRewards(RewardEntries.Of(rewards));
    }

    public void ShowRewardsView(RewardPreviewVO reply)
    {
        StopWatching();
        ShowPanelFromStatus(StatusEnum.RewardsShow);
        rewardsView.SetContent(RewardEntries.Of(reply.rewards), RewardEntries.Of(reply.@return));
    }

    protected override void Created() => rewardsView.Closed += () => proxy.ResetEntranceVo();

    protected override void Disabled() => CancelCall(AskForNews);

    private void Watch(AutoExploreVO state)
    {
        hikers.Active = true;
        if (state.process is { Count: > 0 })
            rewardManager.SetContent(state);
        else
            countDown = StartRoutine(CountDown(state.nextCountDown));

        CallLater(AskForNews, Math.Max(1, state.nextCountDown));
    }

    private void StopWatching()
    {
        CancelCall(AskForNews);
        countDown?.Stop();
        lab_countDown.SetActive(false);
        eff_ring.Active = hikers.Active = false;
    }

    private void AskForNews() => proxy.ReqUpdateInfo();

    private IEnumerator CountDown(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            lab_countDown.SetActive(true);
            Utils.SetLabel(lab_countDown, seconds);
            lab_countDown.Alpha = 1;
            var place = lab_countDown.Object.Parent!;
            place.LocalScale = Small;
            Tween.Fade(lab_countDown.Object, 0, 1);
            yield return Tween.Scale(place, Vector3.One, 1);
        }

        lab_countDown.SetActive(false);
    }

    /// <param name="areNew">The rows rise into their places.</param>
    private void SetAreaItems(List<MapItemVO> maps, bool areNew)
    {
        var areas = maps.FindAll(map => map.IsNightmare != proxy.IsNormalQuest);
        foreach ((int index, var row) in itemList.Index())
        {
            row.SetActive(index < areas.Count);
            if (index >= areas.Count)
                continue;
            row.SetContent(areas[index]);
            row.OnAreaItemClick = () => Sender?.Invoke(ApplicationConstants.COMMAND_MAP_ITEM_CLICK, areas[index]);
            if (!areNew)
                continue;
            row.face.LocalPosition = new Vector3(0, -RowRise, 0);
            Tween.Move(row.face, Vector3.Zero, RowSeconds).Ease(Ease.InQuart).Delay(index * Clock.FrameTime);
        }

        if (areNew)
            MainContainer.DisableTouchForAWhile(areas.Count * Clock.FrameTime + RowSeconds);
    }

    private void ShowPanelFromStatus(StatusEnum status)
    {
        curStatus = status;
        go_AreaPanel.Active = status == StatusEnum.AreaSelected;
        go_PlanPanel.Active = status == StatusEnum.PlanSelected;
        go_RewardsPreviewPanel.Active = status == StatusEnum.RewardsPreview;
        rewardsView.SetActive(status == StatusEnum.RewardsShow);
    }

    private void UpdateRoundButton()
    {
        if (proxy.InExploring)
        {
            roundButtons[0].SetContent(null);
            StopButton.SetContent(new("", "common_sprite_cancel", proxy.ReqStop));
            roundButtons[2].SetContent(new(DataStr.getString("ga.wheelwar.button.preview"), "common_sprite_rewards", TogglePreview));
            ShowRemainingTime(proxy.SecondsLeft);
            return;
        }

        roundButtons[0].SetContent(new(DataStr.getString("deck.editButton.text"), "common_sprite_team_switch", EditParty));
        roundButtons[1].SetContent(new(
            DataStr.getString("sidebar.deck.switch"), proxy.IsNormalQuest ? "common_sprite_quest02" : "common_sprite_quest",
            () => Sender?.Invoke(ApplicationConstants.QUEST_AUTO_EXPLORE_SWITCH, null)));
        roundButtons[2].SetContent(new(DataStr.getString("class.talent.btn.noUpgrade"), "common_sprite_back", GoBack));
    }

    private static void EditParty() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_DECK_MANAGER);

    private void TogglePreview()
    {
        if (curStatus == StatusEnum.RewardsPreview)
            ShowPanelFromStatus(StatusEnum.AreaSelected);
        else
            proxy.ReqGetRewards();
    }

    private void GoBack() => Sender?.Invoke(curStatus == StatusEnum.PlanSelected ? ApplicationConstants.BACK : ApplicationConstants.CLOSE, null);

    private void OnCloseClick() => Sender?.Invoke(ApplicationConstants.CLOSE, null);
}
