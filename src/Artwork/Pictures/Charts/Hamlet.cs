using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Some houses outside the towns, around a green, with meadow all around.</summary>
/// <param name="Lane">From the green to the nearest road.</param>
/// <param name="Number">Neighbours are built in different ways.</param>
internal sealed record Hamlet(SKPoint Green, SKPoint[] Lane, int Number)
{
    private const float Grid = 44, Apart = 270, FurthestRoad = 190, Water = 110;

    private static readonly SKSize Half = new(92, 52);

    /// <summary>What stands around the green, and where from there.</summary>
    private static readonly (Yard What, SKPoint Place)[][] Plans =
    [
        [
            (Yard.Cottage, new(-24, -20)), (Yard.Cottage, new(12, -26)), (Yard.Cottage, new(50, -18)), (Yard.Cottage, new(-60, -6)),
            (Yard.Cottage, new(-40, 20)), (Yard.Paddock, new(42, 24)),
        ],
        [(Yard.Chapel, new(4, -20)), (Yard.Cottage, new(-46, -12)), (Yard.Cottage, new(52, -4)), (Yard.Cottage, new(-40, 24))],
        [
            (Yard.Barn, new(14, -20)), (Yard.Cottage, new(-40, -16)), (Yard.Cottage, new(-58, 10)), (Yard.Haystack, new(56, -8)),
            (Yard.Haystack, new(70, 4)), (Yard.Haystack, new(48, 10)),
        ],
        [
            (Yard.Cottage, new(-48, -14)), (Yard.Cottage, new(-12, -24)), (Yard.Cottage, new(26, -20)), (Yard.Garden, new(-46, 20)),
            (Yard.Cottage, new(56, 2)), (Yard.Cottage, new(36, 28)),
        ],
        [(Yard.Cottage, new(-58, -4)), (Yard.Cottage, new(-24, -22)), (Yard.Barn, new(24, -22)), (Yard.Orchard, new(54, 14))],
    ];

    public SKRect Area => AreaAround(Green);

    /// <summary>The furthest first.</summary>
    public IEnumerable<(Yard What, SKPoint At)> Yards =>
        Plans[Number % Plans.Length].Append((What: Yard.Well, Place: new(0, 2)))
            .OrderBy(yard => yard.Place.Y).Select(yard => (yard.What, At(yard.Place)));

    /// <summary>The open side is where the lane comes from.</summary>
    private SKPoint At(SKPoint place) => Green + new SKPoint(Lane[^1].X > Green.X ? -place.X : place.X, place.Y);

    /// <param name="taken">Places and landmarks.</param>
    public static Hamlet[] Find(Coast coast, Ways ways, SKPoint[] taken, Func<SKPoint, Terrain> terrainAt, SKSize size)
    {
        SKPoint[] roads = [.. ways.Roads.Concat(ways.Footpaths).SelectMany(road => road)];
        var rivers = new PointGrid(ways.Rivers.SelectMany(river => river));
        var sites = new List<(SKPoint Green, SKPoint Road)>();
        for (float y = Grid; y < size.Height; y += Grid)
        {
            for (float x = Grid; x < size.Width; x += Grid)
            {
                var green = new SKPoint(x, y);
                if (!IsDry(green) || terrainAt(green) is not (Terrain.Meadow or Terrain.River or Terrain.Coast or Terrain.Fields)
                    || Array.Exists(taken, place => MathF.Abs(place.X - x) < 155 && MathF.Abs(place.Y - y) < 96)
                    || rivers.HasNear(green, Water) || Array.Exists(roads, AreaAround(green).Contains))
                    continue;
                var road = roads.MinBy(point => SKPoint.DistanceSquared(point, green));
                if (SKPoint.Distance(road, green) < FurthestRoad)
                    sites.Add((green, road));
            }
        }

        var found = new List<Hamlet>();
        foreach (var (green, road) in sites.OrderBy(site => SKPoint.Distance(site.Green, site.Road)))
        {
            if (found.TrueForAll(other => SKPoint.Distance(other.Green, green) > Apart))
                found.Add(new Hamlet(green, Chart.Winding(green, road, 12, Chart.Chance((int)green.X)), found.Count));
        }

        return [.. found];

        bool IsDry(SKPoint at) => new[] { -Half.Width, 0, Half.Width }.All(
            aside => coast.IsLand(at.X + aside, at.Y - Half.Height - 20) && coast.IsLand(at.X + aside, at.Y + Half.Height + 20));
    }

    private static SKRect AreaAround(SKPoint green) =>
        new(green.X - Half.Width, green.Y - Half.Height, green.X + Half.Width, green.Y + Half.Height + 20);
}
