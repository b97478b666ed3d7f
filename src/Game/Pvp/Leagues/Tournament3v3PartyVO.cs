namespace Game.Pvp.Leagues;

/// <summary>The player's party in the league of three against three.</summary>
public partial class Tournament3v3PartyVO : BaseVO
{
    /// <summary>Twelve slots.</summary>
    public DeckItemVO?[]? party;

    /// <summary>The squads that can't be edited.</summary>
    [NotOnWire] public bool[] locked = [];
}
