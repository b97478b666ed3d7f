namespace Game.Vip.Summons;

/// <summary>A card that the summon screen advertises.</summary>
public sealed class GachaAdCardVO
{
    public DeckItemVO? card;
}
