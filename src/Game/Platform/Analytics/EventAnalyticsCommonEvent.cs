namespace Game.Platform.Analytics;

/// <summary>Where any part of the game hands over an event for the analytics.</summary>
public static class EventAnalyticsCommonEvent
{
    public static void EventAnalyticsCommonEventCallCS(string event_name, Dictionary<string, object?> tbl) =>
        EventAnalyticsAPI.Instance?.OnGameEvent(event_name, tbl);

    public static void EventAnalyticsCommonEventCallCS(string event_name, string key, object? eventData) =>
        EventAnalyticsCommonEventCallCS(event_name, new() { [key] = eventData });
}
