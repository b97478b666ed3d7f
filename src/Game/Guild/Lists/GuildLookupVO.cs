namespace Game.Guild.Lists;

/// <summary>A page of guilds, from a search or a ranking.</summary>
public sealed class GuildLookupVO : GuildInfoVO
{
    public List<GuildItem>? guilds;
    public int nextPage;

    /// <summary>What was searched for.</summary>
    public string? prefix;

    public int status;

    /// <summary>Below 1 when the player's guild isn't ranked.</summary>
    public int myGuildRank;

    public bool IsFirstPage => nextPage == 1;
}
