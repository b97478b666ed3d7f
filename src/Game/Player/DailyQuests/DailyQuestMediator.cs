namespace Game.Player.DailyQuests;

/// <summary>Today's quests, over the screen that asks for them.</summary>
[StartupMediator(96, ApplicationFacade.MODULE_DAILY_QUEST)]
public sealed class DailyQuestMediator : GameModuleMediator
{
    private readonly DailyQuestView view;
    private DailyQuestVO? quests;

    public DailyQuestMediator(DailyQuestView view) : base("DailyQuestMediator", view)
    {
        this.view = view;
        view.actionHandler = this;
    }

    private static bool MayShow => !TutorialState.IsRunning && !OfferToolView.IsInAnimation;

    public override string GetModuleName() => ApplicationFacade.MODULE_DAILY_QUEST;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case DailyQuestView.DQ_CLOSE:
                Pop();
                view.ForgetMission();
                break;
            case DailyQuestView.DQ_HELP:
                view.SetHelpContent();
                break;
            case DailyQuestView.DQ_CLAIM when view.CurrentMission is { } mission:
                dailyQuestProxy?.ClaimDailyQuest(mission.index);
                break;
            case DailyQuestView.DQ_REFRESH when view.CurrentMission is { } mission:
                AskToRefresh(mission);
                break;
            case DailyQuestView.DQ_BUY_VIP:
                SendNotification(ApplicationFacade.MODULE_VIP);
                break;
            case DailyQuestView.DQ_CHOOSE_MISSION when data is int tab && quests?.m_mission?.ElementAtOrDefault(tab) is { } mission:
                view.SetDetailContent(mission);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.ShowScreenMask(true, CoveredByObj: view.Object, owner: view);
        ShowQuests();
    }

    public override void OnModuleSwitchedOut()
    {
        MainContainer.ShowScreenMask(false);
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { } home && quests?.m_mission is { } missions)
            home.dailyQuestClaim = missions.Exists(mission => mission.claimState == DailyQuestMissionVO.CLAIMABLE);
    }

    protected override Change LoadsAgainAfter => Change.Time | Change.Means;

    /// <summary>VIP time brings more swaps.</summary>
    protected override void LoadAgain() => dailyQuestProxy?.GetDailyQuestInfo();

    [Hears(ApplicationFacade.MODULE_DAILY_QUEST)]
    private void Load()
    {
        if (MayShow)
            dailyQuestProxy?.GetDailyQuestInfo();
    }

    [Hears(ApplicationFacade.NOTIFICATION_DAILY_QUEST_INFO)]
    private void TakeQuests(DailyQuestVO? record)
    {
        quests = record;
        if (isActive)
            ShowQuests();
        else if (MayShow && TutorialState.IsFirstStageOver && quests is { success: true, m_mission.Count: > 0 })
            Push(needBottom: true);
    }

    [Hears(ApplicationFacade.NOTIFICATION_DAILY_QUEST_CLAIM_REPLY)]
    private void ShowClaimed(DailyQuestClaimRefreshVO reply)
    {
        if (quests == null)
            return;
        quests.completedCount = reply.completedCount;
        SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
        UpdateCertainMission(quests, reply.m_mission);
    }

    [Hears(ApplicationFacade.NOTIFICATION_DAILY_QUEST_REFRESH_REPLY)]
    private void ShowSwapped(DailyQuestClaimRefreshVO reply)
    {
        if (quests == null)
            return;
        quests.refreshCount--;
        UpdateCertainMission(quests, reply.m_mission);
    }

    private void ShowQuests()
    {
        if (quests?.m_mission is not [var first, ..] missions)
            return;
        view.SetContent(quests);
        view.SetDetailContent(missions.Find(mission => mission.index == view.CurrentMission?.index) ?? first);
    }

    private void UpdateCertainMission(DailyQuestVO record, DailyQuestMissionVO? changed)
    {
        record.m_mission = record.m_mission?.ConvertAll(mission => mission.index == changed?.index ? changed : mission);
        view.SetContent(record);
        if (changed != null && view.CurrentMission?.index == changed.index)
            view.SetDetailContent(changed);
    }

    private void AskToRefresh(DailyQuestMissionVO mission)
    {
        if (mission.claimState == DailyQuestMissionVO.CLAIMED)
            Ask("dailyQuest.main.refreshError", agreed: null);
        else if (quests is not { refreshCount: > 0 })
            Ask("dailyQuest.refresh.runout", () => SendNotification(ApplicationFacade.VIP_OPEN_NEXT_INTROS));
        else
            Ask("dailyQuest.refresh.confirm", () => dailyQuestProxy?.RefreshDailyQuest(mission.index));

        static void Ask(string textKey, Action? agreed)
        {
            int buttons = agreed == null ? ConfirmationVO.BUTTON_OK : ConfirmationVO.BUTTON_OK_CANCEL;
            var question = new ConfirmationVO(DataStr.getString(textKey), "", buttons, ignoreMask: true);
            question.SetButtonString("common.ok", "dfte.evolve.notnowbtn");
            question.SetOkClickHandler(agreed).ShowConfirmView();
        }
    }
}
