namespace LocalServer.Pvp.Leagues;

/// <summary>A player's part in the leagues.</summary>
public sealed class LeagueCareer
{
    /// <summary>By the league's key; an entry of a past season counts for nothing.</summary>
    public Dictionary<string, LeagueEntry> Entries { get; set; } = [];
}
