using LocalServer.World;

namespace LocalServer.Guild.Gifts;

/// <summary>The chest of a gift level: a line of "giftChests.table".</summary>
/// <param name="Points">The week's gift points that unlock it, or unlock it once more.</param>
/// <param name="Times">How often a member can collect it in a week.</param>
public sealed record GiftChest(int Level, string Name, int Points, int Times)
{
    public static IReadOnlyList<GiftChest> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Guild", "giftChests.table"))
        .Select(row => new GiftChest(row.Number("level"), row["name"], row.Number("points"), row.Number("times")))];

    public bool Repeats => Times > 1;

    public string Loot => "guild.chest." + Name;

    public static int LevelAt(int points) => All.Count(chest => !chest.Repeats && chest.Points <= points);

    /// <summary>The points of the level after this one; 0 at the top.</summary>
    public static int PointsAfter(int level) => All.FirstOrDefault(chest => !chest.Repeats && chest.Level == level + 1)?.Points ?? 0;

    public int UnlockedAt(int points) => Math.Min(Times, points / Points);

    /// <summary>The table as clients read it, where a level's row has the points that lead on from it.</summary>
    public static JsonArray Describe() => Wire.List(All
        .Select(chest => new JsonObject
        {
            ["level"] = chest.Level,
            ["points"] = chest.Repeats ? chest.Points : PointsAfter(chest.Level),
            ["chestId"] = chest.Level,
            ["icon"] = "guild_chest_" + chest.Name,
            ["key"] = chest.Loot,
        })
        .Prepend(new JsonObject { ["level"] = 0, ["points"] = PointsAfter(0) }));
}
