namespace Game.Decks.Profiles;

/// <summary>The price of a place for a saved party.</summary>
public class DeckOptionCost
{
    /// <summary>"gold" or "gems".</summary>
    public string? costType;

    public int costNum;
}
