namespace Game.Quests.Bosses;

/// <summary>The list of waiting bosses. It is asked for anew each time it appears, and left when it is empty.</summary>
[StartupMediator(8, ApplicationFacade.MODULE_BOSS_LIST)]
public sealed class BossListPanelMediator(BossListPanelView view) : ModuleMediator("BossListPanelMediator", view)
{
    private QuestType mQuestType;
    private string? mMapId;
    private string? onBossClearNotification;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOSS_LIST;

    public override void OnRegister() => view.bossFightHandler += OnBossFighting;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_battle");
        ProxyManager.GetProxy<BossProxy>()?.GetBossList(mQuestType, mMapId);
    }

    [Hears(ApplicationFacade.GET_BOSS_LIST)]
    private void Open(GetBossListTypeVO? wanted)
    {
        mQuestType = wanted?.questType ?? QuestType.normal;
        onBossClearNotification = wanted?.onBossClearNotification;
        Push();
    }

    [Hears(ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST)]
    private void OpenOfCity(string? eventId)
    {
        mMapId = eventId;
        mQuestType = QuestType.cityEvent;
        Push();
    }

    private static void OnBossFighting(BossItemVO boss)
    {
        QuestPanelMediator.Instance?.SetDirty();
        QuestingMediator.Instance?.SetDirty();
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(Utils.IntToString(boss.battleId), "bossList");
    }

    [Hears(ApplicationFacade.GET_BOSS_LIST_OK)]
    private void OnList(BossListVO list)
    {
        if (CityEventCityDetailsView.AlertsOf(list, bIsInMapArea: false))
            return;
        view.SetContent(list);

        // A late answer must not lead away from another screen.
        if (list.bossList is { Count: > 0 } || !isPeek)
            return;
        if (string.IsNullOrEmpty(onBossClearNotification))
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
        else
            SendNotification(onBossClearNotification);
    }
}
