using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>A lake among reeds and what runs out of it, wider where it leaves the lake and where it reaches the sea.</summary>
/// <param name="course">From the middle of the lake to beyond the shore.</param>
internal sealed class River(Chart chart, SKPoint[] course, Coast coast)
{
    private const float Half = 5.5f, Step = 6;

    private static readonly SKSize lake = new(54, 26);

    /// <summary>Its shore, in shares of its size. It has bays on both sides and runs out at the lower right.</summary>
    private static readonly SKPoint[] shore =
    [
        new(-1.04f, -0.02f), new(-0.84f, -0.52f), new(-0.50f, -0.50f), new(-0.22f, -0.86f), new(0.22f, -1.02f), new(0.62f, -0.80f), new(0.64f, -0.40f),
        new(0.96f, -0.14f), new(0.90f, 0.42f), new(0.56f, 0.72f), new(0.10f, 0.84f), new(-0.16f, 0.52f), new(-0.46f, 0.84f), new(-0.86f, 0.62f),
    ];

    /// <summary>Where the sky is seen in it, and how far to both sides.</summary>
    private static readonly (SKPoint At, float Reach)[] glints =
    [
        (new(-0.62f, -0.22f), 0.17f), (new(0.16f, -0.66f), 0.20f), (new(-0.12f, -0.38f), 0.30f), (new(0.34f, -0.34f), 0.07f), (new(-0.36f, 0.04f), 0.12f),
        (new(0.30f, 0.02f), 0.26f), (new(-0.66f, 0.28f), 0.10f), (new(0.58f, 0.30f), 0.12f),
    ];

    private readonly float side = course[Math.Min(20, course.Length - 1)].X < course[0].X ? -1 : 1;

    /// <summary>Points around a lake.</summary>
    public static IEnumerable<SKPoint> RimOf(SKPoint[] course) => Chart.Rim(course[0], lake);

    public void Draw()
    {
        using SKPath water = Curves.Closed(Array.ConvertAll(shore, InLake)), stream = Stream();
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

        foreach (var (at, reach) in glints)
            chart.Stroke([InLake(at - new SKPoint(reach, 0)), InLake(at + new SKPoint(reach, 0))], chart.Colour(192, 0.84f, 0.14f).Fade(0.8f), 2);

        var chance = Chart.Chance(9);
        for (int i = 6; i + 4 < course.Length; i += 5)
        {
            SKPoint[] ripple = [.. course[i..(i + 4)].Select(point => point + new SKPoint(chance.Next(-2, 3), 0))];
            chart.Stroke(ripple, chart.Colour(196, 0.80f, 0.18f).Fade(0.55f), 1.8f);
        }

        foreach (int corner in (ReadOnlySpan<int>)[0, 13, 12, 8, 9])
            Reeds(InLake(shore[corner]), chance);
    }

    private SKPoint InLake(SKPoint share) => course[0] + new SKPoint(share.X * side * lake.Width, share.Y * lake.Height);

    private SKPath Stream()
    {
        int mouth = Array.FindIndex(course, 8, at => !coast.IsLand(at.X, at.Y));
        return Polygon.Of([.. Enumerable.Range(0, course.Length).Select(i => Bank(i, 1)), .. Enumerable.Range(0, course.Length).Reverse().Select(i => Bank(i, -1))]);

        SKPoint Bank(int i, int way)
        {
            var ahead = SKPoint.Normalize(course[Math.Min(i + 2, course.Length - 1)] - course[Math.Max(i - 2, 0)]);
            float fromLake = MathF.Max(0, i * Step - lake.Height), toSea = mouth < 0 ? float.MaxValue : MathF.Abs(mouth - i) * Step;
            float half = Half * (1 + 1.7f * MathF.Exp(-fromLake / 16) + 2.4f * MathF.Exp(-toSea / 30));
            return course[i] + new SKPoint(-ahead.Y * way * half, ahead.X * way * half);
        }
    }

    private void Reeds(SKPoint at, Random chance)
    {
        SKColor leaf = chart.Colour(86, 0.50f, 0.32f), head = chart.Colour(26, 0.34f, 0.3f);
        for (int i = -2; i <= 2; i++)
        {
            SKPoint foot = at + new SKPoint(i * 3.4f, 3 - MathF.Abs(i)), tip = foot + new SKPoint(i * 1.2f, -10 - chance.Next(8));
            chart.Stroke([foot, tip], leaf.Mix(SKColors.Black, 0.45f), 3);
            chart.Stroke([foot, tip], leaf, 1.6f);
            if (i % 2 == 0)
                chart.Stroke([tip, tip + new SKPoint(0, 4)], head, 3);
        }
    }
}
