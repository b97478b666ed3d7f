namespace Game.Siege.Rankings;

/// <summary>A guild's row in a ranking.</summary>
public sealed class CastleGuildRankVO
{
    /// <summary>0 or less without a rank.</summary>
    public int rank;

    public int points;

    /// <summary>0 or less for the player's own realm.</summary>
    public int worldId;

    public string? guildName;
    public GuildItem? guildItem;
}
