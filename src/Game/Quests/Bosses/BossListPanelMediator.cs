namespace Game.Quests.Bosses;

/// <summary>The list of waiting bosses. It is asked for anew each time it appears, and left when it is empty.</summary>
[StartupMediator(8, ApplicationFacade.MODULE_BOSS_LIST)]
public class BossListPanelMediator(BossListPanelView view) : ModuleMediator("BossListPanelMediator", view)
{
    private QuestType mQuestType;
    private string? mMapId;
    private string? onBossClearNotification;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOSS_LIST;

    public override void OnRegister() => view.bossFightHandler += OnBossFighting;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_BOSS_LIST,
        ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST,
        ApplicationFacade.GET_BOSS_LIST_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_BOSS_LIST, var body):
                var wanted = body as GetBossListTypeVO;
                mQuestType = wanted?.questType ?? QuestType.normal;
                onBossClearNotification = wanted?.onBossClearNotification;
                Push();
                break;
            case (ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST, var eventId):
                mMapId = eventId as string;
                mQuestType = QuestType.cityEvent;
                Push();
                break;
            case (ApplicationFacade.GET_BOSS_LIST_OK, BossListVO list):
                OnList(list);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_battle");
        ProxyManager.GetProxy<BossProxy>()?.GetBossList(mQuestType, mMapId);
    }

    private static void OnBossFighting(BossItemVO boss)
    {
        QuestPanelMediator.Instance?.SetDirty();
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(Utils.IntToString(boss.battleId), "bossList");
    }

    private void OnList(BossListVO list)
    {
        if (CityEventCityDetailsView.AlertsOf(list, bIsInMapArea: false))
            return;
        view.SetContent(list);

        // A late answer must not lead away from another screen.
        if (list.bossList is { Count: > 0 } || !isActive)
            return;
        if (string.IsNullOrEmpty(onBossClearNotification))
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
        else
            SendNotification(onBossClearNotification);
    }
}
