namespace Game.Social.Chat.Filters;

/// <summary>The pause that is due between two lines. It passes every line.</summary>
public sealed class TimeIntervalFilter : IChatFilter
{
    public const int MinChatInterval = 10;

    public int FilterLevel => 0;

    public bool Filter(ref string text) => true;
}
