namespace Game.Pvp.Duels;

/// <summary>The player and one of their own lists.</summary>
public sealed class PlayerBattleMineInfo : PlayerBattleMatchInfoVo
{
    public List<PlayerBattleSingleChallengeInfoVo>? challs;
    public List<PlayerBattleSingleMatchInfoVo>? myBetting;
}
