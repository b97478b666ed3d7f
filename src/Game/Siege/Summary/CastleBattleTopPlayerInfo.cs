namespace Game.Siege.Summary;

/// <summary>One of the best of a side.</summary>
public class CastleBattleTopPlayerInfo
{
    public int ownClan;
    public int pvp;
    public DeckItemVO? cardData;
}
