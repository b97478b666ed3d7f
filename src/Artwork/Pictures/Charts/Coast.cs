using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>Where the land of a map ends: in cliffs here, on beaches there.</summary>
internal sealed class Coast : IDisposable
{
    private const float Step = 9, HighestCliff = 30, Beach = 5, Grain = 4;

    private readonly Chart chart;
    private readonly Edge[][] edges;

    /// <summary>Small pixels of the map, not zero where there is land: asking the outline takes many times as long.</summary>
    private readonly byte[] inland;

    /// <param name="rough">Its rough shape.</param>
    /// <param name="isFlat">Where no cliff may be.</param>
    public Coast(Chart chart, SKPath rough, Func<SKPoint, bool> isFlat)
    {
        this.chart = chart;
        SKPoint[][] outlines = [.. Outlines(rough)];
        edges = [.. outlines.Select(outline => WithSand(Array.ConvertAll(outline, at => new Edge(at, isFlat(at) ? 0 : CliffAt(at)))))];
        Land = Joined(edges, edge => edge.Top);
        inland = Filled();
    }

    public SKPath Land { get; }

    private int Wide => (int)(chart.Size.Width / Grain) + 1;

    public bool IsLand(float x, float y) => x >= 0 && y >= 0 && x < chart.Size.Width && y < chart.Size.Height
        && inland[(int)(y / Grain) * Wide + (int)(x / Grain)] > 0;

    /// <summary>How far it is from a point to the nearest shore.</summary>
    public float DistanceTo(SKPoint point) =>
        edges.SelectMany(outline => outline).Select(edge => SKPoint.Distance(edge.Top, point)).DefaultIfEmpty(float.MaxValue).Min();

    /// <summary>The sea gets deeper away from the land.</summary>
    public void DrawSea()
    {
        chart.DrawSoftly(canvas =>
        {
            canvas.DrawColor(chart.Colour(222, 0.33f, 0.25f));
            for (int width = 270; width > 20; width -= 25)
            {
                using var shallows = Brush.Solid(chart.Colour(190, 0.70f, 0.3f).Fade(0.085f)).Line(width);
                canvas.DrawPath(Land, shallows);
            }
        });
        using (var marks = Bristles.OverGround())
            chart.Canvas.DrawRect(SKRect.Create(chart.Size), marks);
        var chance = Chart.Chance(4);
        for (int i = 0; i < 420; i++)
        {
            var at = new SKPoint(chance.NextSingle() * chart.Size.Width, chance.NextSingle() * chart.Size.Height);
            SKPoint[] wave = [.. Enumerable.Range(0, 9).Select(step => at + new SKPoint(step * 3.5f, MathF.Abs(MathF.Sin(step * MathF.PI / 4)) * 3))];
            chart.Stroke(wave, chart.Colour(200, 0.62f, 0.22f).Fade(0.5f), 1.5f);
        }
    }

    /// <summary>The surf and the cliffs that rise out of it. The land itself comes on top of them.</summary>
    public void DrawCliffs()
    {
        SKColor stone = chart.Colour(36, 0.60f, 0.14f), dark = chart.Colour(300, 0.32f, 0.14f), foam = chart.Colour(195, 0.95f, 0.05f);
        using (var foot = Joined(edges, edge => edge.Foot))
        {
            chart.Stroke(foot, foam.Fade(0.30f), 26);
            chart.Stroke(foot, foam.Fade(0.85f), 11);
            chart.Stroke(foot, chart.Colour(40, 0.46f, 0.18f), 4);
            chart.Fill(foot, dark);
        }

        Along(edge => edge.Drop >= Beach, edge => edge.Foot, chart.Colour(280, 0.16f, 0.2f), 5);
        var chance = Chart.Chance(8);
        foreach (var outline in edges)
        {
            int next;
            for (int i = 0; i < outline.Length; i = next)
            {
                next = Math.Min(i + chance.Next(2, 6), outline.Length);
                Edge[] rock = [.. Enumerable.Range(i, next - i + 1).Select(at => outline[at % outline.Length])];
                if (rock.Max(edge => edge.Drop) >= Beach)
                    DrawRock(rock, stone, dark, chance);
            }
        }
    }

    /// <summary>A piece of cliff with four faces around a corner that juts out: a ledge above, one to the sun, one in the shade, the foot.</summary>
    private void DrawRock(Edge[] rock, SKColor stone, SKColor dark, Random chance)
    {
        var (left, right, middle) = (rock[0], rock[^1], rock[rock.Length / 2]);
        // What runs down to the right looks away from the sun.
        float slope = (right.Top.Y - left.Top.Y) / (Step * rock.Length) * MathF.Sign(right.Top.X - left.Top.X);
        float shade = Math.Clamp(0.30f - 0.25f * slope + 0.2f * (chance.NextSingle() - 0.5f), 0, 0.7f);
        var corner = middle.At(0.3f + 0.4f * chance.NextSingle()) + new SKPoint(Step * (chance.NextSingle() - 0.5f), 0);
        Face(shade + 0.04f, left.Top, corner, left.Foot);
        Face(shade + 0.34f, right.Top, corner, right.Foot);
        Face(shade + 0.22f, [left.Foot, corner, right.Foot, .. rock.Reverse().Select(edge => edge.Foot)]);
        Face(shade - 0.24f, [corner, .. rock.Select(edge => edge.Top)]);
        chart.Stroke([right.At(0.15f), right.Foot], dark.Fade(0.75f), 1.8f);

        void Face(float share, params SKPoint[] corners)
        {
            using var face = Polygon.Of(corners);
            chart.Fill(face, share < 0 ? stone.Mix(SKColors.White, -share) : stone.Mix(dark, share));
        }
    }

    /// <summary>Sand where the land is low, and the bright edge of the grass above a cliff.</summary>
    public void DrawShore()
    {
        SKColor sand = chart.GroundOf(Terrain.Sands), grass = chart.Colour(84, 0.76f, 0.3f), ink = chart.Colour(280, 0.2f, 0.16f);
        foreach (var (colour, width) in (ReadOnlySpan<(SKColor, float)>)[
            (sand.Mix(chart.GroundOf(Terrain.Meadow), 0.5f), 54), (sand, 36), (sand.Mix(SKColors.White, 0.4f), 12)])
        {
            const int Steps = 6;
            for (int step = 1; step <= Steps; step++)
                Along(edge => edge.Sand * Steps >= step, edge => edge.Top, colour, width * step / Steps);
        }

        Along(edge => edge.Drop >= Beach, edge => edge.Top, grass.Fade(0.75f), 9);
        Along(edge => edge.Drop >= Beach, edge => edge.Top, ink, 3);
    }

    public void Dispose() => Land.Dispose();

    private void Along(Func<Edge, bool> isWanted, Func<Edge, SKPoint> place, SKColor colour, float width)
    {
        using var builder = new SKPathBuilder();
        foreach (var outline in edges)
        {
            for (int i = 0; i < outline.Length; i++)
            {
                if (!isWanted(outline[i]))
                    continue;
                if (i == 0 || !isWanted(outline[i - 1]))
                    builder.MoveTo(place(outline[i]));
                builder.LineTo(place(outline[(i + 1) % outline.Length]));
            }
        }

        using var line = builder.Detach();
        chart.Stroke(line, colour, width);
    }

    /// <summary>The sand of a beach runs out over some steps, and so do the cliffs beside it.</summary>
    private static Edge[] WithSand(Edge[] outline)
    {
        const int Reach = 7;
        return [.. outline.Select((edge, i) => edge with
        {
            Drop = MathF.Min(edge.Drop, Enumerable.Range(i - 3, 7).Average(near => outline[(near + outline.Length) % outline.Length].Drop)),
            Sand = Enumerable.Range(i - Reach, Reach * 2 + 1)
                .Count(near => outline[(near + outline.Length) % outline.Length].Drop < Beach) / (Reach * 2 + 1f),
        })];
    }

    private byte[] Filled()
    {
        using var pixels = new SKBitmap(new SKImageInfo(Wide, (int)(chart.Size.Height / Grain) + 1, SKColorType.Alpha8));
        using var canvas = new SKCanvas(pixels);
        using var paint = new SKPaint();
        canvas.Clear();
        canvas.Scale(1 / Grain);
        canvas.DrawPath(Land, paint);
        return pixels.Bytes;
    }

    private static float CliffAt(SKPoint at) => HighestCliff * Brushwork.Smooth(-0.3f, 0.25f, Billows.Drift(at.X / 210, at.Y / 210 + 0.5f));

    /// <summary>Smooth on the whole, with small capes and bays. What the land encloses is no sea.</summary>
    private static IEnumerable<SKPoint[]> Outlines(SKPath land)
    {
        const int LeastPoints = 24;
        var outlines = new List<SKPoint[]>();
        using var measure = new SKPathMeasure(land, forceClosed: true);
        do
            outlines.Add(Frayed(Smooth(Smooth([.. Enumerable.Range(0, (int)(measure.Length / Step)).Select(i => measure.GetPosition(i * Step))]))));
        while (measure.NextContour());
        return outlines.Where(outline => outline.Length >= LeastPoints && !outlines.Exists(other => other != outline && Encloses(other, outline[0])));
    }

    private static SKPoint[] Smooth(SKPoint[] outline)
    {
        const int Reach = 7;
        return [.. outline.Select((_, i) =>
        {
            var sum = SKPoint.Empty;
            for (int near = i - Reach; near <= i + Reach; near++)
                sum += outline[(near + outline.Length * Reach) % outline.Length];
            return new SKPoint(sum.X / (Reach * 2 + 1), sum.Y / (Reach * 2 + 1));
        })];
    }

    private static SKPoint[] Frayed(SKPoint[] outline) =>
    [
        .. outline.Select((at, i) =>
        {
            var ahead = SKPoint.Normalize(outline[(i + 1) % outline.Length] - at);
            float aside = 13 * Billows.Drift(at.X / 46, at.Y / 46) + 6 * Billows.Drift(at.X / 17, at.Y / 17);
            return at + new SKPoint(-ahead.Y * aside, ahead.X * aside);
        }),
    ];

    private static bool Encloses(SKPoint[] outline, SKPoint point)
    {
        using var area = Polygon.Of(outline);
        return area.Contains(point.X, point.Y);
    }

    private static SKPath Joined(Edge[][] outlines, Func<Edge, SKPoint> place)
    {
        using var builder = new SKPathBuilder();
        foreach (var outline in outlines)
            builder.AddPoly(Array.ConvertAll(outline, edge => place(edge)), true);
        return builder.Detach();
    }

    /// <param name="Top">Where the land ends.</param>
    /// <param name="Drop">How far below that the sea is.</param>
    /// <param name="Sand">How much of it lies there, from 0 to 1.</param>
    private readonly record struct Edge(SKPoint Top, float Drop, float Sand = 0)
    {
        public SKPoint Foot => At(1);

        public SKPoint At(float share) => Top + new SKPoint(0, Drop * share);
    }
}
