namespace LocalServer.Guild.Raids;

/// <summary>
/// In whose raids the player has a share today. Whoever changes guilds once loses nothing by it; whoever goes on from guild to guild fights
/// in the next ones as a guest.
/// </summary>
public sealed class RaidDay : ExpiringSection
{
    private const int MostGuilds = 2;

    public HashSet<int> Guilds { get; set; } = [];

    public bool HasShareIn(int guildId) => Guilds.Count < MostGuilds || Guilds.Contains(guildId);
}
