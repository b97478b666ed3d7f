using System.Globalization;
using LocalServer.World;

namespace LocalServer.Events.Festivals;

/// <summary>A line of festivals.table.</summary>
internal sealed record Festival(int Id, string Key, int Type, int FlipGems, int RefreshGems, int Item, int FreeItems, int[] Stars)
{
    private const int WinterType = 2;

    public static IReadOnlyList<Festival> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Events", "festivals.table")).Select(row => new Festival(
        row.Number("id"), row["key"], row.Number("type"), row.Number("flip"), row.Number("refresh"), row.Number("item"), row.Number("free"),
        [.. row["stars"].Split(',').Select(stars => int.Parse(stars, CultureInfo.InvariantCulture))]))];

    /// <summary>Its board has a burn gauge, and takes the festival's item before it takes gems.</summary>
    public bool IsWinter => Type == WinterType;

    /// <summary>The festival that is on for this player.</summary>
    public static Festival? Running(Player player) =>
        player.HasUnlocked(Feature.Festivals) ? All.FirstOrDefault(festival => Calendar.At(festival.Key, player.Now).IsRunning) : null;
}
