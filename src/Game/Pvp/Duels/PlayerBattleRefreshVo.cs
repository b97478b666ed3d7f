namespace Game.Pvp.Duels;

/// <summary>The one record that a bet, a challenge or its acceptance has changed.</summary>
public sealed class PlayerBattleRefreshVo : BaseVO
{
    public List<PlayerBattleSingleMatchInfoVo>? games;
    public List<PlayerBattleSingleChallengeInfoVo>? challs;
    public PlayerBattleSinglePlayerInfoVo? beChallenger;

    /// <summary>After a challenge: how many the player can still make.</summary>
    public int challengeCount;
}
