namespace Game.Siege.Summary;

/// <summary>One of the best of a side.</summary>
public sealed class CastleBattleTopPlayerInfo
{
    public int ownClan;
    public int pvp;
    public DeckItemVO? cardData;
}
