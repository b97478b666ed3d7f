namespace Game.Decks;

/// <summary>A party for whoever takes over its save.</summary>
/// <param name="deck">The party's text.</param>
/// <param name="followUp">The notification that the player wants next, such as the way home; null for the screen beneath.</param>
public sealed class PartySaveEventArgs(string deck, string? followUp) : SimpleEventArgs(deck)
{
    public string? FollowUp => followUp;
}
