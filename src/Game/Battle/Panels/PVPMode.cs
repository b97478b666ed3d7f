namespace Game.Battle.Panels;

/// <summary>The kind of a battle between two parties. It decides how the battle is framed and how its result is shown.</summary>
public enum PVPMode
{
    /// <summary>Arenas, leagues, duels, guild members, the computer's parties and stored replays.</summary>
    PVP_ARENA = 0,

    PVP_CASTLE_MARCHING_ENCOUNTER = 1,
    PVP_CASTLE_NPC_ENCOUNTER = 2,
    PVP_CASTLE_GARRISON_ENCOUNTER = 3,
    PVP_GVG = 4,

    /// <summary>For a building of a guild war.</summary>
    PVP_GVG_NEW = 5,

    PVP_NONE = 6,
}
