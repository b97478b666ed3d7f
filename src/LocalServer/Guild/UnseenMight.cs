namespace LocalServer.Guild;

/// <summary>
/// What the inhabitants' guilds have earned while nobody watched, by their ids. It is counted here for as long as nothing else is stored of a
/// guild: <see cref="OldGuilds"/> adds it to what follows from the seed.
/// </summary>
public sealed class UnseenMight
{
    public Dictionary<int, int> Earned { get; set; } = [];

    public static void Add(Turn turn, GuildRecord guild, int might)
    {
        if (turn.Find<GuildRecord>(guild.Id) != null)
        {
            guild.Might = Purse.Sum(guild.Might, might);
            return;
        }

        var earned = turn.Record<UnseenMight>().Earned;
        earned[guild.Id] = Purse.Sum(earned.GetValueOrDefault(guild.Id), might);
    }
}
