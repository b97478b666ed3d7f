namespace Game.Battle.Versus;

/// <summary>Whose battle the versus screen leads to; <see cref="VersusVO.Kind"/> tells them apart.</summary>
public enum BattleKind
{
    /// <summary>The record brings its own callback.</summary>
    Custom,

    /// <summary>The versus screen stays open until the reply comes.</summary>
    GuildWarBuilding,

    /// <summary>A member of the enemy guild on the battleground.</summary>
    Battleground,

    Zodiac,
    DragonNest,
    WorldBoss,

    /// <summary>A boss of a quest, of the boss list or of the maze.</summary>
    Boss,

    /// <summary>A party of the computer in a quest.</summary>
    Robot,

    GuildMember,
    CastleMarch,
    CastleNpc,
    CastleGarrison,
    SecretArea,

    /// <summary>Arenas and leagues.</summary>
    Arena,

    TowerBoss,
    TowerRobot,

    /// <summary>A cell of the tower with nobody in it.</summary>
    None,
}
