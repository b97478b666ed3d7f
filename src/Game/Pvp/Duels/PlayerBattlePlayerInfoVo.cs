namespace Game.Pvp.Duels;

/// <summary>The player and the knights of each level.</summary>
public sealed class PlayerBattlePlayerInfoVo : BaseVO
{
    public PlayerBattleSinglePlayerInfoVo? userinfo;
    public List<PlayerBattleSinglePlayerInfoVo>? gold;
    public List<PlayerBattleSinglePlayerInfoVo>? silver;
    public List<PlayerBattleSinglePlayerInfoVo>? brass;

    /// <summary>Challenges that the player can still make.</summary>
    public int challengeCount;

    public List<PlayerBattleSinglePlayerInfoVo>? KnightsOf(KnightLevel level) => level switch
    {
        KnightLevel.Gold => gold,
        KnightLevel.Silver => silver,
        _ => brass,
    };
}
