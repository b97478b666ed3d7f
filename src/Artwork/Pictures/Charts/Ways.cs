using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Where the roads, footpaths and rivers of a world map run.</summary>
internal sealed class Ways
{
    /// <summary>Where the bridge of a river's place is, from that place.</summary>
    private static readonly SKPoint BesideBridge = new(-116, -30);

    public Ways(Chart chart, List<Spot> ashore)
    {
        Roads = [.. RoadsOf(chart)];
        Rivers = [.. ashore.Where(place => place.Terrain == Terrain.River).Select(place => RiverOver(chart, Chart.PointOf(place) + BesideBridge))];
        Bridges = [.. Rivers.SelectMany(river => Roads.Select(road => Crossing(river, road)).OfType<(SKPoint[], int)>())];
        // Only cities are found in a nightmare.
        Footpaths = chart.IsGloomy ? [] : [.. FootpathsTo(ashore.Where(place => !place.IsOnRoad))];
    }

    public SKPoint[][] Roads { get; }

    /// <summary>Each begins in a lake.</summary>
    public SKPoint[][] Rivers { get; }

    /// <summary>The steps of roads that lie over water.</summary>
    public (SKPoint[] Road, int Step)[] Bridges { get; }

    /// <summary>From places off the road to the road.</summary>
    public SKPoint[][] Footpaths { get; }

    private static IEnumerable<SKPoint[]> RoadsOf(Chart chart)
    {
        if (chart.Places.Any(place => place.Roads.Count > 0))
            return chart.Places.SelectMany(place => place.Roads).Select(road => Array.ConvertAll(road, point => new SKPoint(point.X, point.Y)));

        // Each has a chance of its own, so that the nightmare's few roads are the same.
        Spot[] stops = [.. chart.Places.Where(place => place.IsOnRoad)];
        return stops.Zip(stops.Skip(1), (from, to) => Chart.Winding(Chart.PointOf(from), Chart.PointOf(to), 30, Chart.Chance(to.Y)));
    }

    /// <summary>It springs from a lake above the bridge and falls to the lower left.</summary>
    private SKPoint[] RiverOver(Chart chart, SKPoint bridge)
    {
        SKPoint[] paved = [.. Roads.SelectMany(road => road)];
        var crossing = paved.MinBy(point => SKPoint.DistanceSquared(point, bridge));
        SKPoint[] uphill = [new(70, -140), new(-70, -140)];
        var spring = crossing + uphill.MaxBy(way => Room(crossing + way) + Room(crossing + Half(way)));
        var (chance, fall) = (Chart.Chance(3), chart.Size.Height - crossing.Y);
        return
        [
            .. Chart.Winding(spring, crossing, 22, chance),
            .. Chart.Winding(crossing, crossing + new SKPoint(-0.62f * fall, fall), 40, chance),
        ];

        float Room(SKPoint at) => paved.Min(point => SKPoint.Distance(point, at));

        static SKPoint Half(SKPoint way) => new(way.X / 2, way.Y / 2);
    }

    private static (SKPoint[] Road, int Step)? Crossing(SKPoint[] river, SKPoint[] road)
    {
        const float Near = 6;
        int step = Enumerable.Range(0, road.Length).MinBy(DistanceAt);
        return DistanceAt(step) < Near ? (road, step) : null;

        float DistanceAt(int at) => river.Min(point => SKPoint.Distance(point, road[at]));
    }

    /// <summary>Whoever lives far out shares the path of those on the way.</summary>
    private IEnumerable<SKPoint[]> FootpathsTo(IEnumerable<Spot> places)
    {
        List<SKPoint> reached = [.. Roads.SelectMany(road => road)];
        List<SKPoint> left = [.. places.Select(Chart.PointOf)];
        while (reached.Count > 0 && left.Count > 0)
        {
            var (place, join) = left.Select(place => (place, Join: reached.MinBy(point => SKPoint.DistanceSquared(point, place))))
                .MinBy(way => SKPoint.DistanceSquared(way.place, way.Join));
            var path = Chart.Winding(place, join, 22, Chart.Chance((int)place.X));
            left.Remove(place);
            reached.AddRange(path);
            yield return path;
        }
    }
}
