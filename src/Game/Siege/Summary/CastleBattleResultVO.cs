namespace Game.Siege.Summary;

/// <summary>How a castle's combat went. "success" says whether the player's side has won.</summary>
public sealed class CastleBattleResultVO : BaseVO
{
    public int castleId;

    /// <summary>The player defended.</summary>
    public bool friendly;

    public int ownClan;
    public string? wallTime;
    public string? guardsTime;
    public string? lordProgress;
    public string? combatTime;
    public List<CastleBattleTopPlayerInfo>? topPlayerInfo;
    public int rank;
    public int attackers;
    public int defenders;

    // The per cent of health that is left.
    public int wallStatus;
    public int guardsStatus;
    public int lordStatus;

    public List<RewardCardVO>? card;
    public new List<RewardItemVO>? extra;
}
