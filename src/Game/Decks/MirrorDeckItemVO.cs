namespace Game.Decks;

/// <summary>A card in a party that the server keeps, apart from the player's own cards.</summary>
public sealed class MirrorDeckItemVO : DeckItemVO
{
    /// <summary>The card's number within such parties.</summary>
    public int mirrorId;
}
