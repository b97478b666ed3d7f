using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Some houses outside the towns, around a green and a paddock, with meadow all around.</summary>
/// <param name="Lane">From the green to the nearest road.</param>
internal sealed record Hamlet(SKPoint Green, SKPoint[] Lane)
{
    private const float Grid = 44, Apart = 270, FurthestRoad = 190, Water = 110;

    private static readonly SKSize half = new(92, 52);

    /// <summary>Around the green, in three ways to build.</summary>
    private static readonly SKPoint[][] plans =
    [
        [new(-24, -20), new(12, -26), new(50, -18), new(-60, -6), new(-40, 20)],
        [new(-44, -18), new(-8, -24), new(-66, 8), new(-30, 26)],
        [new(-20, -22), new(20, -18), new(-54, 0)],
    ];

    public SKRect Area => AreaAround(Green);

    /// <summary>The furthest first.</summary>
    public IEnumerable<SKPoint> Houses => plans[(int)(Green.X + Green.Y) / (int)Grid % plans.Length].Select(At).OrderBy(house => house.Y);

    /// <summary>On the side where no road is.</summary>
    public SKPoint Paddock => At(new SKPoint(42, 24));

    private SKPoint At(SKPoint place) => Green + new SKPoint(Lane[^1].X > Green.X ? -place.X : place.X, place.Y);

    /// <param name="taken">Places and landmarks.</param>
    public static Hamlet[] Find(Coast coast, Ways ways, SKPoint[] taken, Func<SKPoint, Terrain> terrainAt, SKSize size)
    {
        SKPoint[] roads = [.. ways.Roads.Concat(ways.Footpaths).SelectMany(road => road)];
        var rivers = new PointGrid(ways.Rivers.SelectMany(river => river));
        List<(SKPoint Green, SKPoint Road)> sites = [];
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

        List<Hamlet> found = [];
        foreach (var (green, road) in sites.OrderBy(site => SKPoint.Distance(site.Green, site.Road)))
        {
            if (found.TrueForAll(other => SKPoint.Distance(other.Green, green) > Apart))
                found.Add(new Hamlet(green, Chart.Winding(green, road, 12, Chart.Chance((int)green.X))));
        }

        return [.. found];

        bool IsDry(SKPoint at) => new[] { -half.Width, 0, half.Width }.All(
            aside => coast.IsLand(at.X + aside, at.Y - half.Height - 20) && coast.IsLand(at.X + aside, at.Y + half.Height + 20));
    }

    private static SKRect AreaAround(SKPoint green) =>
        new(green.X - half.Width, green.Y - half.Height, green.X + half.Width, green.Y + half.Height + 20);
}
