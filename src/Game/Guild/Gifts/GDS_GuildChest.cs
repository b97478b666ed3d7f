namespace Game.Guild.Gifts;

/// <summary>A gift level and its chest.</summary>
public sealed class GDS_GuildChest
{
    public int level;

    /// <summary>The gift points that lead to the next level; for a repeating chest, those of one round.</summary>
    public int points;

    public int chestId;
    public string? icon;

    /// <summary>The key of the chest's name.</summary>
    public string? key;

    public string Name => key == null ? "" : DataStr.getString(key);

    public static GDS_GuildChest OfLevel(int level) => GuildProxy.GuildChest?.FirstOrDefault(row => row.level == level) ?? new();

    public static GDS_GuildChest OfKind(int chestId) => GuildProxy.GuildChest?.FirstOrDefault(row => row.chestId == chestId) ?? new();
}
