namespace LocalServer.GuildWar.Classes;

public enum TalentKind
{
    /// <summary>Counts whatever the class.</summary>
    Shared,

    /// <summary>Counts for its class in the guild war.</summary>
    War,

    /// <summary>Counts for its class in every battle.</summary>
    Combat,
}
