namespace Game.GuildWar;

/// <summary>A page of the league's leaderboard.</summary>
public sealed class GuildWarLeaderboardVO : BaseVO
{
    public GvGStatus? gvgSeasonStatus;

    /// <summary>The player's own guild.</summary>
    public GuildWarLeaderboardItem? guildInfo;

    public List<GuildWarLeaderboardItem>? guilds;
    public int nextPage;

    /// <summary>What the guilds' names begin with, in a search.</summary>
    public string? prefix;

    public int status;
    public int season;

    /// <summary>Seconds left in the season.</summary>
    public int remainTime;

    /// <summary>0 while the guild plays the matches before the season.</summary>
    public int league;

    public int match;
    public int matchMax;
}
