namespace Game.Pvp.Duels;

/// <summary>A challenge that the player has made or received. Its knight is the other one.</summary>
public sealed class PlayerBattleSingleChallengeInfoVo : TimedDuelVo
{
    public int uid;
    public string? UserName;
    public int avatar;
    public int honor;
    public int winNum;
    public int loseNum;
    public bool state;

    /// <summary>The stake in duel coins.</summary>
    public int gem;

    public int gold;

    /// <summary>-1 when the player has made it.</summary>
    public int challenger;

    /// <summary>It has been accepted.</summary>
    public bool matchState;
}
