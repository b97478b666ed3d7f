namespace LocalServer.Guild.Gifts;

/// <summary>The chests that a player has collected, by level. They count in whichever guild, so changing guilds brings none twice.</summary>
public sealed class CollectedGifts
{
    public Dictionary<int, WeeklyCount> Chests { get; set; } = [];
}
