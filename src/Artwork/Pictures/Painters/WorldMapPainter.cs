using Artwork.Pictures.Charts;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>An island that grows around the places of its look, with the road between them. A hue makes it a nightmare.</summary>
internal sealed class WorldMapPainter : Painter
{
    private const float LandWidth = 250, LandHeight = 200;
    private const float Spacing = 27;

    private static readonly SKSize square = new(70, 26), lake = new(46, 24);

    /// <summary>Where a landmark may stand, from its place.</summary>
    private static readonly SKPoint[] besides = [new(-98, -30), new(98, -30), new(-98, 26)];

    protected override SKSizeI UsualSize => new(2200, 1300);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var natural = SizeOf(subject.Look);
        canvas.Scale(size.Width / natural.Width, size.Height / natural.Height);
        var chart = new Chart(canvas, natural, subject.Look.Places, subject.Look.Hue);
        List<Spot> ashore = [.. chart.Places.Where(place => place.Terrain != Terrain.Sea)];
        SKPoint[][] roads = [.. Roads(chart)];
        (SKPoint[] Road, int Step)[] bridges = [.. ashore.Where(place => place.Terrain == Terrain.River).Select(place => BridgeNear(place, roads))];
        SKPoint[][] rivers = [.. bridges.Select(bridge => RiverThrough(chart, bridge.Road[bridge.Step]))];
        using var land = Land(chart, ashore);

        DrawSea(chart, land);
        canvas.Save();
        canvas.ClipPath(land, antialias: true);
        DrawGround(chart, land, ashore);
        Array.ForEach(rivers, river => DrawRiver(chart, river));
        canvas.Restore();

        var paving = new Paving(chart, 7, square);
        SKPoint[] squares = [.. ashore.Where(place => place.IsOnRoad).Select(place => Chart.PointOf(place) + new SKPoint(0, 4))];
        paving.Lay(roads, squares);
        Array.ForEach(bridges, bridge => paving.Bridge(bridge.Road, bridge.Step));
        DrawGrowth(chart, land, ashore, [
            .. roads.Concat(rivers).SelectMany(line => line),
            .. squares.SelectMany(centre => Chart.Rim(centre, square)), .. rivers.SelectMany(river => Chart.Rim(river[0], lake))]);
        DrawLamps(chart, roads);
        DrawLandmarks(chart, roads);
    }

    private static SKPath Land(Chart chart, List<Spot> ashore)
    {
        var chance = Chart.Chance(1);
        var land = new SKPath();
        foreach (var place in ashore)
            Change(Chart.Blob(Chart.PointOf(place) - new SKPoint(0, 20), LandWidth, LandHeight, chance), SKPathOp.Union);
        foreach (var middle in ashore.SelectMany(place => place.Roads).Select(road => road[road.Length / 2]))
            Change(Chart.Blob(new SKPoint(middle.X, middle.Y), LandWidth * 0.8f, LandHeight * 0.8f, chance), SKPathOp.Union);
        // What they enclose is no sea.
        foreach (var outline in Outlines(land))
            Change(outline, SKPathOp.Union);
        foreach (var place in chart.Places.Except(ashore))
            Change(Chart.Blob(Chart.PointOf(place), LandWidth * 0.8f, LandHeight * 0.72f, chance), SKPathOp.Difference);
        return land;

        void Change(SKPath blob, SKPathOp how)
        {
            using (blob)
            {
                using var before = land;
                land = before.Op(blob, how);
            }
        }
    }

    private static List<SKPath> Outlines(SKPath land)
    {
        var outlines = new List<SKPath>();
        using var measure = new SKPathMeasure(land, forceClosed: true);
        do
        {
            using var builder = new SKPathBuilder();
            measure.GetSegment(0, measure.Length, builder, true);
            builder.Close();
            outlines.Add(builder.Detach());
        }
        while (measure.NextContour());
        return outlines;
    }

    private static IEnumerable<SKPoint[]> Roads(Chart chart)
    {
        if (chart.Places.Any(place => place.Roads.Count > 0))
            return chart.Places.SelectMany(place => place.Roads).Select(road => Array.ConvertAll(road, point => new SKPoint(point.X, point.Y)));

        // Each has a chance of its own, so that the nightmare's few roads are the same.
        Spot[] stops = [.. chart.Places.Where(place => place.IsOnRoad)];
        return stops.Zip(stops.Skip(1), (from, to) => Chart.Winding(Chart.PointOf(from), Chart.PointOf(to), 30, Chart.Chance(to.Y)));
    }

    /// <summary>The step of a road at which it crosses the river of a place.</summary>
    private static (SKPoint[] Road, int Step) BridgeNear(Spot place, SKPoint[][] roads) => roads
        .SelectMany(road => road.Select((_, step) => (Road: road, Step: step)))
        .MinBy(at => SKPoint.DistanceSquared(at.Road[at.Step], Chart.PointOf(place) + besides[0]));

    /// <summary>It springs from a lake above the bridge.</summary>
    private static SKPoint[] RiverThrough(Chart chart, SKPoint crossing)
    {
        var chance = Chart.Chance(3);
        return
        [
            .. Chart.Winding(crossing + new SKPoint(70, -140), crossing, 22, chance),
            .. Chart.Winding(crossing, new SKPoint(crossing.X - 120, chart.Size.Height), 46, chance),
        ];
    }

    private static void DrawSea(Chart chart, SKPath land)
    {
        chart.Canvas.DrawColor(chart.Colour(218, 0.35f, 0.26f));
        using (var marks = Bristles.OverGround())
            chart.Canvas.DrawRect(SKRect.Create(chart.Size), marks);
        var chance = Chart.Chance(4);
        for (int i = 0; i < 420; i++)
        {
            var at = new SKPoint(chance.NextSingle() * chart.Size.Width, chance.NextSingle() * chart.Size.Height);
            SKPoint[] wave = [.. Enumerable.Range(0, 9).Select(step => at + new SKPoint(step * 3.5f, MathF.Abs(MathF.Sin(step * MathF.PI / 4)) * 3))];
            chart.Stroke(wave, chart.Colour(205, 0.50f, 0.24f).Fade(0.6f), 1.5f);
        }

        foreach (float width in (float[])[130, 84, 48])
            chart.Stroke(land, chart.Colour(192, 0.62f, 0.3f).Fade(0.2f), width);
        chart.Stroke(land, chart.Colour(190, 0.92f, 0.08f).Fade(0.5f), 13);
        chart.Stroke(land, chart.Colour(30, 0.32f, 0.16f), 5);
    }

    private static void DrawGround(Chart chart, SKPath land, List<Spot> ashore)
    {
        chart.Canvas.DrawColor(chart.GroundOf(Terrain.Meadow));

        // The road's places come first in the list, and their colours shall lie on top.
        foreach (var place in Enumerable.Reverse(ashore))
            chart.Glow(Chart.PointOf(place) - new SKPoint(0, 30), LandWidth, chart.GroundOf(place.Terrain));

        var chance = Chart.Chance(5);
        for (int i = 0; i < 1500; i++)
        {
            var at = new SKPoint(chance.NextSingle() * chart.Size.Width, chance.NextSingle() * chart.Size.Height);
            float width = 10 + 34 * chance.NextSingle();
            chart.Oval(at, width, width * 0.35f, (i % 2 == 0 ? SKColors.Black : SKColors.White).Fade(0.03f));
        }

        using (var marks = Bristles.OverGround())
            chart.Canvas.DrawRect(SKRect.Create(chart.Size), marks);
        chart.Stroke(land, chart.GroundOf(Terrain.Sands).Fade(0.4f), 34);
        chart.Stroke(land, chart.GroundOf(Terrain.Sands), 16);
        foreach (var place in ashore.Where(place => !place.IsOnRoad))
            chart.Oval(Chart.PointOf(place) + new SKPoint(0, 4), 70, 26, chart.Colour(40, 0.72f, 0.2f).Fade(0.2f));
    }

    private static void DrawRiver(Chart chart, SKPoint[] river)
    {
        using var spring = Chart.Blob(river[0], lake.Width, lake.Height, Chart.Chance(6));
        foreach (var (colour, width) in new[]
        {
            (chart.Colour(265, 0.20f, 0.16f), 22), (chart.Colour(212, 0.44f, 0.28f), 17), (chart.Colour(203, 0.58f, 0.32f), 14),
        })
        {
            chart.Stroke(river, colour, width);
            chart.Stroke(spring, colour, width - 13);
            chart.Fill(spring, colour);
        }

        // Ripples
        var chance = Chart.Chance(9);
        for (int i = 1; i + 4 < river.Length; i += 5)
            chart.Stroke([.. river[i..(i + 4)].Select(point => point + new SKPoint(chance.Next(-2, 3), 0))], chart.Colour(196, 0.80f, 0.18f)
                .Fade(0.55f), 1.8f);
    }

    /// <summary>Row by row from the top, so that nearer things cover those behind them.</summary>
    private static void DrawGrowth(Chart chart, SKPath land, List<Spot> ashore, SKPoint[] ways)
    {
        const float Least = 26, Field = 60;
        var chance = Chart.Chance(7);
        var growth = new Growth(chart, Chart.Chance(28), ways);
        for (float y = 0f; y < chart.Size.Height; y += Spacing * 0.8f)
        {
            for (float x = 0f; x < chart.Size.Width; x += Spacing * 1.2f)
            {
                var at = new SKPoint(x + chance.NextSingle() * Spacing, y + chance.NextSingle() * Spacing * 0.6f);

                // Terrains fray into each other.
                var probe = at + new SKPoint(chance.Next(-40, 40), chance.Next(-10, 70));
                if (!IsFree(at, Least))
                    continue;
                var terrain = ashore.MinBy(place => SKPoint.DistanceSquared(Chart.PointOf(place), probe))!.Terrain;
                if (terrain == Terrain.Fields && !IsInland(at + new SKPoint(0, Field / 2), Field))
                    continue;
                float room = Least;
                while (terrain is Terrain.Peaks or Terrain.Embers or Terrain.Hills && room < 130 && IsFree(at, room * 1.25f))
                    room *= 1.25f;
                growth.Draw(terrain, at, density: 0.5f + 0.5f * MathF.Sin(at.X / 67) * MathF.Sin(at.Y / 49 + at.X / 190), room);
            }
        }

        // Whether something that reaches so far up and to both sides covers neither the shore nor a way or a place.
        bool IsFree(SKPoint at, float reach) => IsInland(at, reach)
            && !ashore.Exists(place => Covers(place, at, reach - Least))
            && !Array.Exists(ways, way => SKPoint.Distance(way, at - new SKPoint(0, reach * 0.54f)) < reach * 1.3f);

        bool IsInland(SKPoint at, float reach) => land.Contains(at.X, at.Y + Least)
            && Array.TrueForAll([-reach, reach], aside => land.Contains(at.X + aside, at.Y - reach) && land.Contains(at.X + aside, at.Y));

        // A town hides the trees behind it. Single towers are slim, and one would look out between their battlements.
        static bool Covers(Spot place, SKPoint at, float more) =>
            MathF.Abs(at.X - place.X) < (place.IsOnRoad ? 84 : 44) + more
            && at.Y - place.Y < 56 + more && at.Y - place.Y > (place.IsOnRoad ? -30 : -80);
    }

    private static void DrawLamps(Chart chart, SKPoint[][] roads)
    {
        var flame = chart.IsGloomy ? Colours.Of(4, 0.66f, 0.7f) : Colours.Of(46, 0.92f, 0.45f);
        var iron = chart.Colour(270, 0.2f, 0.1f);
        foreach (var spot in roads.SelectMany(road => road[14..^12].Where((_, step) => step % 9 == 0)))
        {
            var (foot, head) = (spot + new SKPoint(10, -9), spot + new SKPoint(10, -32));
            chart.Glow(head, 17, flame.Fade(0.45f));
            chart.Stroke([foot, head], iron, 2.5f);
            chart.Stroke([foot - new SKPoint(2.5f, 0), foot + new SKPoint(2.5f, 0)], iron, 2.5f);
            using SKPath
                glass = Polygon.Of(At(-3, 4), At(3, 4), At(4, -4), At(-4, -4)), hood = Polygon.Of(At(-5.5f, -3.5f), At(0, -9), At(5.5f, -3.5f));
            chart.Stroke(glass, iron, 3);
            chart.Fill(glass, flame.Mix(SKColors.White, 0.3f));
            chart.Stroke(hood, iron, 1.5f);
            chart.Fill(hood, iron.Mix(flame, 0.25f));

            SKPoint At(float across, float down) => head + new SKPoint(across, down);
        }
    }

    private static void DrawLandmarks(Chart chart, SKPoint[][] roads)
    {
        const float Side = 72;
        List<SKPoint> taken = [.. roads.SelectMany(road => road)];
        foreach (var place in chart.Places.Where(place => place.Landmark != null))
        {
            var centre = besides.Select(beside => Chart.PointOf(place) + beside)
                .MaxBy(spot => taken.Min(other => MathF.Min(Side * 0.7f, SKPoint.Distance(other, spot))));
            taken.Add(centre);
            var (area, tone) = (SKRect.Create(centre.X - Side / 2, centre.Y - Side * 0.7f, Side, Side), Tone.Find(chart.IsGloomy ? "grey" : "bone")!);
            using var figure = new Depiction(place.Landmark!, area, tone);
            figure.Draw(chart.Canvas, chart.IsGloomy ? chart.Colour(0, 0.4f, 0.2f) : null);
        }
    }
}
