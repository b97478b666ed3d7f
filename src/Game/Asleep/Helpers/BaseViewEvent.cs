namespace Game.Asleep.Helpers;

/// <summary>Names for events of views.</summary>
public static class BaseViewEvent
{
    public const string INIT_FINISHED = "init_finished";
    public const string OPEN = "base_view_event_open";
    public const string CLOSE = "base_view_event_close";
    public const string PAUSE = "base_view_event_pause";
    public const string RESUME = "base_view_event_resume";
    public const string DESTROY = "base_view_event_destroy";
    public const string HANGON = "base_view_event_hangon";
}
