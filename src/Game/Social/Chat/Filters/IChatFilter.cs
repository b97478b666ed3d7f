namespace Game.Social.Chat.Filters;

/// <summary>A check of world lines before they leave.</summary>
public interface IChatFilter
{
    /// <summary>Lower runs first.</summary>
    int FilterLevel { get; }

    /// <summary>Whether the line may go; the filter may change it.</summary>
    bool Filter(ref string text);
}
