namespace Game.Pvp.Duels;

/// <summary>A knight in the lists of the duels.</summary>
public sealed class PlayerBattleSinglePlayerInfoVo
{
    public int uid;
    public string? UserName;

    /// <summary>The id of the card whose art stands for them.</summary>
    public int avatar;

    public int honor;
    public int winNum;
    public int loseNum;

    /// <summary>They can be challenged now.</summary>
    public bool state;

    // In a match: the duel coins and the gold that are bet on them.
    public int gem;
    public int gold;
}
