namespace Game.Guild.Feed;

/// <summary>The guild's events of one day.</summary>
public sealed class GuildEvents
{
    public string? date;
    public List<GuildEvent>? events;
}
