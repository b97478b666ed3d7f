namespace Game.Pvp.Duels;

/// <summary>A bet on a match, or the stake of a challenge.</summary>
public sealed class PlayerBattleBetVo
{
    public int matchId;

    /// <summary>The knight who is bet on, or who is challenged.</summary>
    public int batPlayerId;

    /// <summary>Duel coins.</summary>
    public int batGemCount;

    public int batGoldCount;
    public int timeCountDown;
}
