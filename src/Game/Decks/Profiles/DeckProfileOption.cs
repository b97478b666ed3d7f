namespace Game.Decks.Profiles;

/// <summary>A saved party, with its totals as they were when the parties came or it was stored.</summary>
public sealed class DeckProfileOption
{
    /// <summary>Empty until the player names it.</summary>
    public string? name;

    /// <summary>The card's own id for each slot, -1 for an empty one.</summary>
    public int[]? deck = EmptyDeck();

    public int totalATK;
    public int totalHP;
    public int totalCost;
    public string? rank = "e";

    /// <summary>The leader's art, -1 for none.</summary>
    public int heroImg = DeckProxy.NoCard;

    public bool isFoil;

    public static int[] EmptyDeck() => [.. Enumerable.Repeat(DeckProxy.NoCard, DeckProxy.nTeamSize)];
}
