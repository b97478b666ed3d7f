namespace LocalServer.Players;

/// <summary>What an achievement counts.</summary>
internal enum AchievementMeasure
{
    /// <summary>The player's level.</summary>
    Level,

    /// <summary>Different cards discovered.</summary>
    Cards,

    /// <summary>Days on which the login reward was taken.</summary>
    Mornings,

    /// <summary>The level of the best card.</summary>
    CardLevel,
}
