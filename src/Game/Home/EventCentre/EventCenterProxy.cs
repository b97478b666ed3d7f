namespace Game.Home.EventCentre;

/// <summary>The events that run: a list for the home screen, and the event centre itself.</summary>
[StartupModel(37)]
public sealed partial class EventCenterProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "EventCenterProxy";

    /// <summary>The next list comes from the server.</summary>
    public static bool showEventList = true;

    /// <summary>The version of the last list.</summary>
    public static int ecVersion = -1;

    /// <summary>The event centre opens by itself, once a run of the program.</summary>
    public static bool firstEventCenterPop = true;

    /// <summary>The <see cref="EventItemInfo.posID"/> of the event to select when the event centre opens.</summary>
    public static string? focusPosId = "";

    /// <summary>Opened over this module, the event centre returns there instead of going home.</summary>
    public static string? popUpParentModule;

    /// <summary>The last reply.</summary>
    public EventCenterVO? ecVo;

    public delegate void OnClaimConsumptionReward();

    /// <summary>Opens the event centre. Whoever asks for it needn't be shown it again.</summary>
    public void GetEventCenter()
    {
        PopUpQueue.Remove(PopUp.Events);
        Load(ApplicationFacade.SHOW_EVENT_CENTER);
    }

    /// <summary>Brings the list, from the server only when there may be a new one.</summary>
    public void GetEventList()
    {
        if (showEventList)
        {
            showEventList = false;
            Load(ApplicationFacade.GET_EVENT_LIST);
            return;
        }

        showEventList = ecVo == null;
        SendNotification(ApplicationFacade.GET_EVENT_LIST, ecVo);
    }

    /// <summary>Claims a reward for spending. The rewards themselves come with the reply.</summary>
    public void ClaimConsumptionReward(int id, OnClaimConsumptionReward? handler) => Ask<BaseVO>(
        "SpendGemsEventService.giveRewards", new() { ["id"] = Utils.IntToString(id) }, _ => handler?.Invoke());

    // Another player may sign in, whose versions are lower.
    void IBootModel.GameWillRestart() => (showEventList, ecVersion) = (true, -1);

    private void Load(string answer) => Ask<EventCenterVO>("GameService.getEventCenterInfo", [], reply =>
    {
        reply.FixData();
        ecVo = reply;
        // What the tutorial answers holds for the lesson only.
        showEventList |= TutorialState.AnswersForServer;
        SendNotification(answer, reply);
    });
}
