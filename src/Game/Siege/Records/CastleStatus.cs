namespace Game.Siege.Records;

public enum CastleStatus
{
    /// <summary>At peace.</summary>
    DEFAULT = 0,

    /// <summary>War is declared.</summary>
    PREPARE = 1,
    COMBAT = 2,

    /// <summary>The attack has failed.</summary>
    RECOVER = 3,

    /// <summary>It is taken, and guilds vote for it.</summary>
    CLAIMING = 4,
    PROTECTION = 5,
}
