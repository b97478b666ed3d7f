namespace Game.Decks.WheelWar;

/// <summary>The player's stored groups of the wheel war, slot by slot, and the cards that they may use.</summary>
public sealed class WheelWarPartyVO : BaseVO
{
    public MirrorDeckItemVO?[]?[]? atkParty;
    public MirrorDeckItemVO?[]?[]? defParty;
    public DeckItemVO[]? cards;
}
