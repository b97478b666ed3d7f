namespace Game.Quests.Sweeps;

[StartupModel(57), Destinations]
public sealed class CityEventSweepProxy() : Proxy(NAME)
{
    public const string NAME = "cityeventsweepproxy";

    /// <summary>The event whose sweep is on screen.</summary>
    private string eventId = "";

    public static CityEventSweepProxy? Instance => ProxyManager.GetProxy<CityEventSweepProxy>();

    public void RequestSweepEnterInfo(string? id)
    {
        eventId = id ?? "";
        Ask<CityEventSweepEnterInfoVO>(
            "CityEventService.enterSweepingInfo", OfEvent(), reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_OPEN, reply));
    }

    public void RetryRequestSweepEnterInfo()
    {
        if (eventId == "")
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        RequestSweepEnterInfo(eventId);
    }

    public void RequestStartSweep(int plan) => Ask<CityEventSweepStartInfoVO>(
        "CityEventService.startSweeping",
        new(OfEvent()) { ["plan"] = Utils.IntToString(plan) },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_START, reply));

    /// <summary>Asks for news without making the player wait.</summary>
    public void RequestSweeping() => Ask<CityEventSweepingInfoVO>(
        "CityEventService.getSweepingInfo",
        new(OfEvent()) { ["showErrorNotice"] = "true" },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEPING, reply),
        inBackground: true);

    public void RequestInterruptSweep() => Ask<CityEventSweepInterruptVO>("CityEventService.stopSweeping", OfEvent(), reply =>
    {
        SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT_CLOSE);
        SendNotification(ApplicationFacade.NOTIFICATION_CITY_EVENT_SWEEP_INTERRUPT, reply);
    });

    /// <summary>Collects, and returns to the event's areas or, if it is over, to the world map.</summary>
    public void RequestGetSweepReward() => Ask<BaseVO>("CityEventService.getSweepingRewards", OfEvent(), reply =>
    {
        if (reply.logicCode == ELogicCode.DEFAULT)
            QuestProxy.Instance?.GetAreas(eventId, QuestType.cityEvent);
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
    });

    [OpenWith(MapEntries.Sweep)]
    private static void Enter(string? id) => Instance?.RequestSweepEnterInfo(id);

    private Dictionary<string, string?> OfEvent() => new() { ["eventId"] = eventId };
}
