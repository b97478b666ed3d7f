using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>A lake among reeds and what runs out of it, wider where it leaves the lake and where it reaches the sea.</summary>
internal sealed class River
{
    private const float Half = 5.5f, Step = 6;

    private static readonly SKSize LakeSize = new(54, 26);

    /// <summary>The lake's shore, in shares of its size. Most of it lies away from the river, which runs out at the lower right.</summary>
    private static readonly SKPoint[] ShoreLine =
    [
        new(-1.96f, -0.10f), new(-1.78f, -0.62f), new(-1.38f, -0.66f), new(-1.10f, -1.08f), new(-0.62f, -1.18f), new(-0.30f, -0.78f),
        new(0.10f, -0.98f), new(0.50f, -0.84f), new(0.70f, -0.36f), new(0.56f, 0.10f), new(0.64f, 0.50f), new(0.38f, 0.92f),
        new(-0.02f, 1.02f), new(-0.38f, 0.74f), new(-0.66f, 0.94f), new(-0.96f, 0.52f), new(-1.32f, 0.88f), new(-1.72f, 0.58f),
    ];

    /// <summary>Where the sky is seen in it, and how far to both sides.</summary>
    private static readonly (SKPoint At, float Reach)[] Glints =
    [
        (new(-1.66f, -0.28f), 0.09f), (new(-0.80f, -0.80f), 0.16f), (new(-0.98f, -0.46f), 0.07f), (new(-0.52f, -0.42f), 0.24f),
        (new(0.22f, -0.62f), 0.14f), (new(0.16f, -0.22f), 0.24f), (new(-0.76f, -0.04f), 0.12f), (new(-0.20f, 0.14f), 0.08f),
        (new(-0.62f, 0.34f), 0.16f), (new(0.26f, 0.40f), 0.10f),
    ];

    /// <summary>Corners of the shore where reeds stand, with the number of their blades.</summary>
    private static readonly (int Corner, int Blades)[] ReedBeds = [(17, 5), (15, 7), (13, 3), (9, 4)];

    private readonly Chart chart;
    private readonly SKPoint[] course;

    /// <summary>The first step of the course in the sea, or -1 if there is none.</summary>
    private readonly int mouth;

    /// <summary>-1 if the river turns to the left, which mirrors the lake, else 1.</summary>
    private readonly int side;

    /// <param name="course">From the middle of the lake to beyond the shore.</param>
    public River(Chart chart, SKPoint[] course, Coast coast)
    {
        (this.chart, this.course) = (chart, course);
        mouth = Array.FindIndex(course, at => !coast.IsLand(at.X, at.Y));
        side = course[Math.Min(20, course.Length - 1)].X < course[0].X ? -1 : 1;
    }

    /// <summary>Points around the lake.</summary>
    public IEnumerable<SKPoint> Shore => ShoreLine.Select(InLake);

    /// <summary>The area of the lake.</summary>
    public SKRect Lake => SKRect.Create(
        course[0].X - (side < 0 ? 0.7f : 2) * LakeSize.Width, course[0].Y - LakeSize.Height, LakeSize.Width * 2.7f, LakeSize.Height * 2);

    public void Draw()
    {
        SKColor light = chart.Colour(196, 0.72f, 0.24f), glint = chart.Colour(192, 0.84f, 0.14f).Fade(0.8f);
        using SKPath water = Water(), stream = Stream();
        foreach (var (colour, edge) in (ReadOnlySpan<(SKColor, float)>)[
            (chart.Colour(265, 0.20f, 0.16f), 13), (chart.Colour(70, 0.66f, 0.2f), 9), (chart.Colour(214, 0.44f, 0.28f), 5),
            (chart.Colour(203, 0.58f, 0.30f), 0)])
        {
            foreach (var part in (ReadOnlySpan<SKPath>)[water, stream])
            {
                if (edge > 0)
                    chart.Stroke(part, colour, edge);
                chart.Fill(part, colour);
            }
        }

        // The far end mirrors the sky.
        using (var sky = Brush.Down(course[0].Y - LakeSize.Height, course[0].Y + LakeSize.Height * 0.4f, light, light.Fade(0)))
            chart.Canvas.DrawPath(water, sky);
        foreach (var (at, reach) in Glints)
            chart.Stroke([InLake(at - new SKPoint(reach, 0)), InLake(at + new SKPoint(reach, 0))], glint, 2);

        var chance = Chart.Chance(9);
        for (int i = 6; i + 4 < course.Length; i += 5)
        {
            SKPoint[] ripple = [.. course[i..(i + 4)].Select(point => point + new SKPoint(chance.Next(-2, 3), 0))];
            chart.Stroke(ripple, chart.Colour(196, 0.80f, 0.18f).Fade(0.55f), 1.8f);
        }

        Islet(InLake(new SKPoint(-1.32f, 0.10f)));
        foreach (var (corner, blades) in ReedBeds)
            Reeds(InLake(ShoreLine[corner]), blades, chance);
    }

    /// <summary>No surf breaks where the river leaves the land. This lies outside of the land, and over its edge.</summary>
    public void DrawMouth()
    {
        if (mouth > 0)
            chart.Glow(course[mouth], 30, chart.Colour(203, 0.56f, 0.30f));
    }

    private SKPoint InLake(SKPoint share) => course[0] + new SKPoint(share.X * side * LakeSize.Width, share.Y * LakeSize.Height);

    /// <summary>The lake, with small bays between the large ones.</summary>
    private SKPath Water()
    {
        const float Fine = 5;
        using var smooth = Curves.Closed([.. Shore]);
        using var measure = new SKPathMeasure(smooth, forceClosed: true);
        return Polygon.Of([.. Enumerable.Range(0, (int)(measure.Length / Fine)).Select(i => measure.GetPosition(i * Fine))
            .Select(at => at + new SKPoint(5 * Billows.Drift(at.X / 13, at.Y / 13), 4 * Billows.Drift(at.Y / 11, at.X / 11)))]);
    }

    private SKPath Stream()
    {
        var steps = Enumerable.Range(0, course.Length);
        return Polygon.Of([.. steps.Select(i => Bank(i, 1)), .. steps.Reverse().Select(i => Bank(i, -1))]);

        SKPoint Bank(int i, int way)
        {
            var ahead = SKPoint.Normalize(course[Math.Min(i + 2, course.Length - 1)] - course[Math.Max(i - 2, 0)]);
            float fromLake = MathF.Max(0, i * Step - LakeSize.Height), toSea = mouth < 0 ? float.MaxValue : MathF.Abs(mouth - i) * Step;
            float half = way * Half * (1 + 1.7f * MathF.Exp(-fromLake / 16) + 2.4f * MathF.Exp(-toSea / 30));
            return course[i] + new SKPoint(-ahead.Y * half, ahead.X * half);
        }
    }

    private void Islet(SKPoint at)
    {
        var leaves = chart.IsGloomy ? chart.Colour(250, 0.66f, 0.1f) : chart.Colour(112, 0.48f, 0.38f);
        chart.Oval(at + new SKPoint(0, 1.5f), 13, 5, chart.Colour(214, 0.36f, 0.26f));
        chart.Oval(at, 11.5f, 4, chart.Colour(70, 0.66f, 0.2f));
        foreach (var (aside, size) in (ReadOnlySpan<(float, float)>)[(4, 4), (-2, 5.6f)])
        {
            var bush = at + new SKPoint(aside, -size * 0.6f);
            chart.Oval(bush, size + 1.4f, size + 0.8f, leaves.Mix(SKColors.Black, 0.7f));
            chart.Oval(bush, size, size * 0.86f, leaves);
            chart.Oval(bush - new SKPoint(size * 0.3f, size * 0.34f), size * 0.45f, size * 0.34f, leaves.Mix(SKColors.White, 0.25f));
        }
    }

    private void Reeds(SKPoint at, int blades, Random chance)
    {
        SKColor leaf = chart.Colour(86, 0.52f, 0.32f), head = chart.Colour(26, 0.36f, 0.3f);
        for (int i = 0; i < blades; i++)
        {
            float aside = i - (blades - 1) / 2f;
            SKPoint foot = at + new SKPoint(aside * 3, 2 + chance.Next(3)), tip = foot + new SKPoint(aside * 0.9f, -6 - chance.Next(8));
            chart.Stroke([foot, tip], leaf.Mix(SKColors.Black, 0.3f), 2.4f);
            chart.Stroke([foot, tip], leaf, 1.3f);
            if (i % 3 == 1)
                chart.Stroke([tip, tip + new SKPoint(0, 3)], head, 2.4f);
        }
    }
}
