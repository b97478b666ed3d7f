using Artwork.Pictures.Charts;
using LocalServer.Siege.Castles;
using LocalServer.World;

namespace LocalServer.Siege.Maps;

/// <summary>The castles and the roads between them. The picture of the map is drawn from the same tables.</summary>
public static class SiegeMap
{
    private const int DrawnPieces = 44;

    public static IReadOnlyList<CastleSite> Sites { get; } =
        [.. DataRow.Read(DataFiles.PathOf("Siege", "castles.table")).Select(row => new CastleSite(
        row.Number("id"), row.Number("clan"), row.Number("territory"), row.Number("x"),
        row.Number("y"), row.Choice<Terrain>("terrain"), row.Number("lord")))];

    public static IReadOnlyList<Road> Roads { get; } = [.. DataRow.Read(DataFiles.PathOf("Siege", "routes.table")).Select(row => new Road(
        Site(row.Number("from")), Site(row.Number("to")), row.Number("steps"), row.Number("bend")))];

    public static CastleSite Site(int id) => Sites.FirstOrDefault(site => site.Id == id) ?? throw new Refusal(ErrorCode.NotThere);

    public static CastleSite GateOf(int clan) => Sites.First(site => site.IsGate && site.Clan == clan);

    public static Road? Between(int one, int other) => Roads.FirstOrDefault(road => road.Joins(one, other));

    /// <summary>What clients keep for a season.</summary>
    public static JsonObject ToJson() => new()
    {
        ["castleCommon"] = new JsonObject
        {
            ["claimNum"] = Castle.VotesToClaim,
            ["siegeTime"] = Hours(CastleStatus.Prepare),
            ["combatTime"] = Hours(CastleStatus.Combat),
            ["recoveryTime"] = Hours(CastleStatus.Recover),
            ["claimTime"] = Hours(CastleStatus.Claiming),
            ["protectionTime"] = Hours(CastleStatus.Protection),
        },
        ["castleList"] = Wire.List(Sites.Select(site => new JsonObject
        {
            ["id"] = site.Id,
            ["type"] = site.IsGate ? 0 : 1,
            ["name"] = FormattableString.Invariant($"castle.name.{site.Id}"),
            ["territory"] = site.Territory,
            ["position"] = FormattableString.Invariant($"{site.X}:{site.Y}"),
            ["sceneName"] = FormattableString.Invariant($"castle_{site.Territory}"),
        })),
        ["castleRoute"] = Wire.List(Roads.Select(road => new JsonObject
        {
            ["id"] = road.From.Id * 1000 + road.To.Id,
            ["castleId_1"] = road.From.Id,
            ["castleId_2"] = road.To.Id,
            ["step"] = road.Steps,
            ["wayPoints"] = string.Join(',', Enumerable.Range(0, road.Steps + 1).Select(step => WayPointId(road, step))),
        })),
        ["castleWayPoints"] = Wire.List(Roads.SelectMany(road => road.Points(road.Steps).Select((point, step) =>
            new JsonObject { ["id"] = WayPointId(road, step), ["x"] = (int)point.X, ["y"] = (int)point.Y }))),
    };

    internal static IReadOnlyList<Spot> Places() =>
    [
        .. Sites.Select(site => new Spot(site.X, site.Y, site.Terrain, Landmark: null, IsOnRoad: true)
        {
            Roads = [.. Roads.Where(road => road.From == site).Select(road => road.Points(DrawnPieces).ToArray())],
        }),
    ];

    private static string WayPointId(Road road, int step) => FormattableString.Invariant($"{road.From.Id}-{road.To.Id}-{step}");

    private static double Hours(CastleStatus status) => Castle.SecondsOf(status) / (double)Calendar.Hour;
}
