namespace Game.Home.HomeScreen;

/// <summary>Which notification a click on a home event sends, by the event's type.</summary>
public sealed class HomeEventConfig : BaseSingleton<HomeEventConfig>
{
    public const string eventPrefix = "HomePanel_EventIcon_";
    public const string DefaultEventNotification = "HomePanel_Event_";

    private const string Table = "GameCfg/HomePanel/HomeEventCfg";

    private EventInfoMap eventMessages = new();

    /// <summary>Types count from 1. One without an entry has a name of its own; an empty name means that a click does nothing.</summary>
    public string GetEventMessage(int eventType)
    {
        int index = eventType - 1;
        return eventMessages.events?.ElementAtOrDefault(index) ?? FormattableString.Invariant($"{DefaultEventNotification}{index}");
    }

    public void SetEventMessage(string?[] names) => eventMessages.events = [.. names];

    public void SetEventMessage(int index, string name)
    {
        if (eventMessages.events is { } events && index >= 0 && index < events.Count)
            events[index] = name;
    }

    protected override void OnInit() =>
        eventMessages = Json.Read<EventInfoMap>(Resources.Text(Table) ?? throw new InvalidOperationException("The TextAsset Is Null"))!;

    public sealed class EventInfoMap
    {
        public List<string?>? events;
    }
}
