using LocalServer.World;

namespace LocalServer.GuildWar.Buildings;

/// <summary>A line of "leagueBuildings.table".</summary>
/// <param name="Seats">The defenders that it has room for.</param>
/// <param name="Feats">What its first conqueror earns.</param>
public sealed record LeagueBuildingKind(int Type, int Seats, int Steps, int Feats)
{
    /// <summary>What each guild has, in the order in which clients draw them.</summary>
    public static IReadOnlyList<LeagueBuildingKind> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("GuildWar", "leagueBuildings.table"))
            .Select(row => new LeagueBuildingKind(row.Number("type"), row.Number("seats"), row.Number("steps"), row.Number("feats"))),
    ];
}
