namespace Game.GuildWar.Battlegrounds;

/// <summary>What the battleground's camera is doing.</summary>
public enum EGvGBattleState
{
    /// <summary>It zooms in and drifts towards the enemy.</summary>
    EGvGOverview,

    /// <summary>It glides onto a side.</summary>
    EGvGFocusing,

    /// <summary>The player moves it, and the battle is refreshed now and then.</summary>
    EGvGNormal,

    /// <summary>The battle is over; the player can still drag the map.</summary>
    EGvGFinalResult,
}
