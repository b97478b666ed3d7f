namespace Game.Decks;

/// <summary>The values of <see cref="DeckItemVO.parted"/>.</summary>
public static class DeckInPartyState
{
    public const int NOT_PARTY = 0;
    public const int IN_PARTY = 1;
}
