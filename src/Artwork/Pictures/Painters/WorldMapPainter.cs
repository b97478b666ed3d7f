using Artwork.Pictures.Charts;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>An island that grows around the places of its look, with the road between them. A hue makes it a nightmare.</summary>
internal sealed class WorldMapPainter : Painter
{
    private const float LandWidth = 250, LandHeight = 200;
    private const float Spacing = 27, LandmarkSide = 76, Estuary = 60;

    private static readonly SKSize Square = new(70, 26);

    /// <summary>Where a landmark may stand, from its place.</summary>
    private static readonly SKPoint[] Besides = [new(-98, -30), new(98, -30), new(-98, 26)];

    protected override SKSizeI UsualSize => new(2200, 1300);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var natural = SizeOf(subject.Look);
        canvas.Scale(size.Width / natural.Width, size.Height / natural.Height);
        var chart = new Chart(canvas, natural, subject.Look.Places, subject.Look.Hue);
        List<Spot> ashore = [.. chart.Places.Where(place => place.Terrain != Terrain.Sea)];
        var ways = new Ways(chart, ashore);
        using var rough = Land(chart, ashore);
        using var coast = new Coast(chart, rough, isFlat: at => Nearest(ashore, at).Terrain is Terrain.Coast or Terrain.Sands
            || ways.Rivers.Any(river => river.Any(point => SKPoint.Distance(point, at) < Estuary)));

        River[] rivers = [.. ways.Rivers.Select(course => new River(chart, course, coast))];
        coast.DrawSea();
        new SeaMarks(chart, coast).Draw();
        coast.DrawCliffs();
        canvas.Save();
        canvas.ClipPath(coast.Land, antialias: true);
        DrawGround(chart, ashore);
        coast.DrawShore();
        Array.ForEach(rivers, river => river.Draw());
        canvas.Restore();
        Array.ForEach(rivers, river => river.DrawMouth());

        var landmarks = LandmarksOf(chart, ways.Roads);
        var hamlets = Hamlet.Find(
            coast, ways, [.. ashore.Select(Chart.PointOf), .. landmarks.Select(landmark => landmark.Centre)],
            at => Nearest(ashore, at).Terrain, natural);
        DrawFootpaths(chart, ways.Footpaths, [.. hamlets.Select(hamlet => hamlet.Lane)]);
        var paving = new Paving(chart, 7, Square);
        SKPoint[] squares = [.. ashore.Select(place => Chart.PointOf(place) + new SKPoint(0, 4))];
        paving.Lay(ways.Roads, [.. squares.Where((_, i) => ashore[i].IsOnRoad)]);
        foreach (var place in ashore.Where(place => place.IsOnRoad))
            DrawFountain(chart, Chart.PointOf(place) - new SKPoint(0, 9));
        foreach (var (road, step) in ways.Bridges)
            paving.Bridge(road, step);
        DrawGrowth(chart, coast, ashore, hamlets, [.. rivers.Select(river => river.Lake)], [
            .. ways.Roads.Concat(ways.Rivers).Concat(ways.Footpaths).SelectMany(line => line),
            .. squares.SelectMany(centre => Chart.Rim(centre, Square)),
            .. hamlets.SelectMany(hamlet => Chart.Rim(hamlet.Green, new SKSize(72, 36))),
            .. rivers.SelectMany(river => river.Shore),
            .. landmarks.SelectMany(landmark => Chart.Rim(landmark.Centre, new SKSize(LandmarkSide * 0.45f, LandmarkSide * 0.4f)))]);
        DrawLamps(chart, ways.Roads);
        landmarks.ForEach(landmark => DrawLandmark(chart, landmark.Figure, landmark.Centre));
    }

    private static Spot Nearest(List<Spot> places, SKPoint at) => places.MinBy(place => SKPoint.DistanceSquared(Chart.PointOf(place), at))!;

    private static SKPath Land(Chart chart, List<Spot> ashore)
    {
        var chance = Chart.Chance(1);
        var land = new SKPath();
        foreach (var place in ashore)
            Change(Chart.Blob(Chart.PointOf(place) - new SKPoint(0, 20), LandWidth, LandHeight, chance), SKPathOp.Union);
        foreach (var middle in ashore.SelectMany(place => place.Roads).Select(road => road[road.Length / 2]))
            Change(Chart.Blob(new SKPoint(middle.X, middle.Y), LandWidth * 0.8f, LandHeight * 0.8f, chance), SKPathOp.Union);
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

    private static void DrawGround(Chart chart, List<Spot> ashore)
    {
        chart.DrawSoftly(canvas =>
        {
            canvas.DrawColor(chart.GroundOf(Terrain.Meadow));
            // The road's places come first in the list, and their colours are to lie on top.
            foreach (var place in Enumerable.Reverse(ashore))
                Chart.Glow(canvas, Chart.PointOf(place) - new SKPoint(0, 30), LandWidth, chart.GroundOf(place.Terrain));
            Hills.Draw(chart, canvas);
        });
        using var marks = Bristles.OverGround();
        chart.Canvas.DrawRect(SKRect.Create(chart.Size), marks);
    }

    /// <summary>Trodden earth, with a fire on the clearings at their ends.</summary>
    /// <param name="lanes">Paths without a clearing.</param>
    private static void DrawFootpaths(Chart chart, SKPoint[][] paths, SKPoint[][] lanes)
    {
        SKColor grass = chart.Colour(80, 0.36f, 0.25f), earth = chart.Colour(46, 0.70f, 0.22f), stone = chart.Colour(60, 0.80f, 0.06f);
        SKPoint[] clearings = [.. paths.Select(path => path[0] + new SKPoint(0, 4))];
        foreach (var (colour, room) in (ReadOnlySpan<(SKColor, float)>)[(grass, 3), (earth, 0)])
        {
            Array.ForEach(lanes, lane => chart.Stroke(lane, colour, 6 + room));
            Array.ForEach(lanes, lane => chart.Oval(lane[0] - new SKPoint(0, 4), 38 + room, 15 + room, colour));
            Array.ForEach(paths, path => chart.Stroke(path, colour, 8 + room * 1.5f));
            Array.ForEach(clearings, at => chart.Oval(at, 42 + room, 15 + room, colour));
        }

        foreach (var clearing in clearings)
        {
            foreach (var at in Chart.Rim(clearing - new SKPoint(0, 2), new SKSize(15, 6.5f)).Where((_, i) => i % 3 > 0))
            {
                chart.Oval(at, 2.9f, 2.3f, chart.Colour(280, 0.2f, 0.16f));
                chart.Oval(at - new SKPoint(0.3f, 0.6f), 1.9f, 1.3f, stone);
            }

            DrawCampfire(chart, clearing - new SKPoint(0, 3));
        }
    }

    /// <summary>It stands behind the town, and in the middle of a square where a map shows none.</summary>
    private static void DrawFountain(Chart chart, SKPoint at)
    {
        SKColor ink = chart.Colour(280, 0.2f, 0.16f), stone = chart.Colour(250, 0.78f, 0.05f), water = chart.Colour(200, 0.66f, 0.3f);
        foreach (var (up, half) in (ReadOnlySpan<(float, float)>)[(0, 15), (11, 7)])
        {
            var basin = at - new SKPoint(0, up);
            chart.Oval(basin + new SKPoint(0, 2), half + 1.8f, half * 0.42f + 2.4f, ink);
            chart.Oval(basin + new SKPoint(0, 1.4f), half, half * 0.42f + 1, stone.Mix(ink, 0.3f));
            chart.Oval(basin, half, half * 0.42f, stone);
            chart.Oval(basin, half - 2.4f, half * 0.42f - 1.4f, water);
            if (up == 0)
                chart.Stroke([basin, basin - new SKPoint(0, 8)], ink, 5.6f);
        }

        chart.Stroke([at - new SKPoint(0, 11), at - new SKPoint(0, 18)], water.Mix(SKColors.White, 0.6f), 2.6f);
    }

    /// <summary>Where travellers rest as long as nothing else is there.</summary>
    private static void DrawCampfire(Chart chart, SKPoint at)
    {
        SKColor ink = chart.Colour(280, 0.2f, 0.16f), wood = chart.Colour(28, 0.46f, 0.26f);
        chart.Glow(at - new SKPoint(0, 4), 26, Colours.Of(40, 0.86f, 0.5f).Fade(0.5f));
        chart.Oval(at + new SKPoint(0, 2), 13, 5, ink.Fade(0.6f));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            SKPoint[]
                seat = [at + new SKPoint(side * 22, 6), at + new SKPoint(side * 30, -3)],
                log = [at + new SKPoint(side * 9, 4), at - new SKPoint(side * 6, 2)];
            foreach (var beam in (ReadOnlySpan<SKPoint[]>)[seat, log])
            {
                chart.Stroke(beam, ink, 6.5f);
                chart.Stroke(beam, wood, 3.6f);
            }
        }

        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[
            (1.2f, ink), (1, Colours.Of(26, 0.66f, 0.7f)), (0.55f, Colours.Of(52, 0.92f, 0.5f))])
        {
            using var flame = Polygon.Of(
                Flame(-7, 0), Flame(-6, -7), Flame(-3, -5), Flame(0, -17), Flame(4, -7), Flame(7, -10), Flame(7, -1), Flame(0, 3));
            chart.Fill(flame, colour);

            SKPoint Flame(float across, float down) => at + new SKPoint(across * size, down * size);
        }
    }

    /// <summary>Row by row from the top, so that nearer things cover those behind them.</summary>
    private static void DrawGrowth(Chart chart, Coast coast, List<Spot> ashore, Hamlet[] hamlets, SKRect[] lakes, SKPoint[] ways)
    {
        const float Least = 26, Field = 60, Sands = 185;
        var chance = Chart.Chance(7);
        using var growth = new Growth(chart, Chart.Chance(28), ways);
        var taken = new PointGrid(ways);
        Array.ForEach(hamlets, hamlet => growth.KeepFree(hamlet.Area));
        Array.ForEach(lakes, growth.KeepFree);
        for (float y = 0f; y < chart.Size.Height; y += Spacing * 0.8f)
        {
            // Their yards are free, so they may all be drawn at once.
            foreach (var hamlet in hamlets.Where(hamlet => hamlet.Area.Top >= y && hamlet.Area.Top < y + Spacing * 0.8f))
                growth.Draw(hamlet);

            for (float x = 0f; x < chart.Size.Width; x += Spacing * 1.2f)
            {
                var at = new SKPoint(x + chance.NextSingle() * Spacing, y + chance.NextSingle() * Spacing * 0.6f);

                // Terrains fray into each other.
                var probe = at + new SKPoint(chance.Next(-40, 40), chance.Next(-10, 70));
                if (!IsFree(at, Least))
                    continue;
                var place = Nearest(ashore, probe);
                var terrain = place.Terrain == Terrain.Sands && SKPoint.Distance(Chart.PointOf(place), at) > Sands ? Terrain.Meadow : place.Terrain;
                if (terrain == Terrain.Fields && !IsInland(at + new SKPoint(0, Field / 2), Field))
                    continue;
                float room = Least;
                while (terrain is Terrain.Peaks or Terrain.Embers or Terrain.Hills && room < 130 && IsFree(at, room * 1.25f))
                    room *= 1.25f;
                growth.Draw(terrain, at, density: 0.5f + 0.5f * MathF.Sin(at.X / 67) * MathF.Sin(at.Y / 49 + at.X / 190), room);
            }
        }

        // Whether something that reaches this far up and to both sides covers neither the shore nor a way or a place.
        bool IsFree(SKPoint at, float reach) => IsInland(at, reach)
            && !ashore.Exists(place => Covers(place, at, reach - Least))
            && !taken.HasNear(at - new SKPoint(0, reach * 0.54f), reach * 1.3f);

        bool IsInland(SKPoint at, float reach) => coast.IsLand(at.X, at.Y + Least)
            && coast.IsLand(at.X - reach, at.Y - reach) && coast.IsLand(at.X - reach, at.Y)
            && coast.IsLand(at.X + reach, at.Y - reach) && coast.IsLand(at.X + reach, at.Y);

        // A town hides the trees behind it. Single towers are slim, and a tree would show between their battlements.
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

    /// <summary>Each beside its place, where it is furthest from roads and other landmarks.</summary>
    private static List<(string Figure, SKPoint Centre)> LandmarksOf(Chart chart, SKPoint[][] roads)
    {
        List<SKPoint> taken = [.. roads.SelectMany(road => road)];
        var landmarks = new List<(string, SKPoint)>();
        foreach (var place in chart.Places.Where(place => place.Landmark != null))
        {
            var centre = Besides.Select(beside => Chart.PointOf(place) + beside)
                .MaxBy(spot => taken.Min(other => MathF.Min(LandmarkSide * 0.7f, SKPoint.Distance(other, spot))));
            taken.Add(centre);
            landmarks.Add((place.Landmark!, centre));
        }

        return landmarks;
    }

    private static void DrawLandmark(Chart chart, string glyph, SKPoint centre)
    {
        var area = SKRect.Create(centre.X - LandmarkSide / 2, centre.Y - LandmarkSide * 0.7f, LandmarkSide, LandmarkSide);
        using var figure = new Depiction(glyph, area, Tone.Find(chart.IsGloomy ? "grey" : "bone")!);
        figure.Draw(chart.Canvas, chart.IsGloomy ? chart.Colour(0, 0.4f, 0.2f) : null);
    }
}
