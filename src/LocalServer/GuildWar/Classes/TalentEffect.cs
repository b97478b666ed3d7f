namespace LocalServer.GuildWar.Classes;

/// <summary>What a talent's per cent act on.</summary>
public enum TalentEffect
{
    Attack,
    Health,

    /// <summary>Lowers the enemy's attack.</summary>
    Weaken,

    /// <summary>Lowers the enemy's health.</summary>
    Wound,

    /// <summary>Raises one's own life points in the guild war.</summary>
    LifePoints,

    /// <summary>Raises the life points that an enemy loses in the guild war.</summary>
    LifeDamage,

    Experience,
    Coins,

    /// <summary>Shortens the upgrades of its own list of talents.</summary>
    Haste,

    /// <summary>Lowers the price of its own list of talents.</summary>
    Thrift,
}
