namespace Game.Quests.Sweeps;

[StartupModel(57), Destinations]
public class CityEventSweepProxy() : BaseProxy(NAME)
{
    public const string NAME = "cityeventsweepproxy";

    /// <summary>The event whose sweep is on screen.</summary>
    private string eventId = "";

    public static CityEventSweepProxy? Instance => ProxyManager.GetProxy<CityEventSweepProxy>();

    public void RequestSweepEnterInfo(string? id)
    {
        eventId = id ?? "";
        Post<CityEventSweepEnterInfoVO>(
            Form("CityEventService.enterSweepingInfo"), reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_OPEN, reply));
    }

    public void RetryRequestSweepEnterInfo()
    {
        if (eventId == "")
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        RequestSweepEnterInfo(eventId);
    }

    public void RequestStartSweep(int plan) => Post<CityEventSweepStartInfoVO>(
        new(Form("CityEventService.startSweeping")) { ["plan"] = Utils.IntToString(plan) },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_START, reply));

    /// <summary>Asks for news without making the player wait.</summary>
    public void RequestSweeping() => Post<CityEventSweepingInfoVO>(
        new(Form("CityEventService.getSweepingInfo")) { ["ignoreRetry"] = "true", ["showErrorNotice"] = "true" },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEPING, reply));

    public void RequestInterruptSweep() => Post<CityEventSweepInterruptVO>(Form("CityEventService.stopSweeping"), reply =>
    {
        SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_CLOSE);
        SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT, reply);
    });

    /// <summary>Collects, and returns to the event's areas or, if it is over, to the world map.</summary>
    public void RequestGetSweepReward() => Post<BaseVO>(Form("CityEventService.getSweepingRewards"), reply =>
    {
        if (reply.logicCode == ELogicCode.DEFAULT)
            QuestProxy.Instance?.GetAreas(eventId, QuestType.cityEvent);
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
    });

    [OpenWith(MapEntries.Sweep)]
    private static void Enter(string? id) => Instance?.RequestSweepEnterInfo(id);

    private Dictionary<string, string?> Form(string action) => new(GenDic(action, RequestConsts.Gateway)) { ["eventId"] = eventId };
}
