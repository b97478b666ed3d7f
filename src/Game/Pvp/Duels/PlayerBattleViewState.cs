namespace Game.Pvp.Duels;

/// <summary>The pages of the duel screen.</summary>
public enum PlayerBattleViewState
{
    /// <summary>Everybody's matches.</summary>
    Match = 0,

    KnightLevel = 1,

    /// <summary>The player's own challenges, bets and reports.</summary>
    Challenge = 2,

    None = 3,
}
