namespace Game.Pvp.Duels;

/// <summary>A challenge that was accepted, before or after it is fought.</summary>
public sealed class PlayerBattleSingleMatchInfoVo : TimedDuelVo
{
    public int matchId;

    /// <summary>The stake in duel coins.</summary>
    public int gems;

    public int gold;

    /// <summary>A <see cref="PlayerBattleWinner"/>; null until the duel is fought.</summary>
    public int? winner;

    public PlayerBattleSinglePlayerInfoVo? challenger;
    public PlayerBattleSinglePlayerInfoVo? beChallenger;

    /// <summary>The player's bet; null without one.</summary>
    public PlayerBattleBetVo? mineBatInfo;
}
