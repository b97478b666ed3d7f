using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>What people have planted, built and put out to graze.</summary>
internal sealed partial class Growth
{
    private const float FieldWidth = 26;

    /// <summary>From one field to the next, along its furrows and across them.</summary>
    private static readonly SKPoint nextAlong = new(FieldWidth * 2.16f, FieldWidth * 0.65f), nextAcross = new(-FieldWidth * 1.3f, FieldWidth * 0.91f);

    private readonly HashSet<SKPoint> fields = [];

    /// <summary>Before the doors of cottages, where nothing hides them.</summary>
    private readonly List<SKRect> yards = [];

    private bool IsInYard(SKPoint at, float reach = 0) => yards.Exists(yard => SKRect.Inflate(yard, reach, reach).Contains(at));

    /// <summary>Fields lie side by side with paths between them, so one begins only close to its place.</summary>
    private static SKPoint? FieldNear(SKPoint at)
    {
        const float Reach = 18;
        float area = nextAlong.X * nextAcross.Y - nextAlong.Y * nextAcross.X;
        float
            column = MathF.Round((at.X * nextAcross.Y - at.Y * nextAcross.X) / area),
            row = MathF.Round((nextAlong.X * at.Y - nextAlong.Y * at.X) / area);
        var place = new SKPoint(column * nextAlong.X + row * nextAcross.X, column * nextAlong.Y + row * nextAcross.Y);
        return SKPoint.Distance(place, at) < Reach ? place : null;
    }

    private void Field(SKPoint at, SKColor crop)
    {
        var (along, across) = (new SKPoint(FieldWidth, FieldWidth * 0.3f), new SKPoint(-FieldWidth * 0.6f, FieldWidth * 0.42f));
        using (var edge = Polygon.Of(at - along - across, at + along - across, at + along + across, at - along + across))
        {
            chart.Stroke(edge, Ink(crop), 2.6f);
            chart.Fill(edge, crop);
        }

        for (int furrow = -2; furrow <= 2; furrow++)
        {
            var middle = at + new SKPoint(across.X * furrow / 2, across.Y * furrow / 2);
            chart.Stroke([middle - along, middle + along], Shaded(crop).Fade(0.55f), 1.3f);
        }
    }

    /// <summary>A thatched house with a lit window.</summary>
    private void Cottage(SKPoint at, float half)
    {
        yards.Add(SKRect.Create(at.X - half * 2, at.Y - half, half * 4, half * 4));
        Shadow(at, half * 1.3f);
        SKColor wall = chart.Colour(52, 0.88f, 0.12f), wood = chart.Colour(28, 0.38f, 0.2f);
        SKColor thatch = chart.Colour(chance.Next(3) == 0 ? 22 : 44, 0.62f, 0.4f);
        using (var edge = Polygon.Of(At(-1, 0), At(1.1f, 0), At(1.3f, -0.7f), At(0.7f, -1.75f), At(-0.5f, -1.75f), At(-1.25f, -0.75f)))
            chart.Stroke(edge, Ink(thatch), 3.4f);
        Face(wall, At(-1, 0), At(0.1f, 0), At(0.1f, -0.8f), At(-0.5f, -1.6f), At(-1, -0.8f));
        Face(Shaded(wall), At(0.1f, 0), At(1.1f, 0), At(1.1f, -0.8f), At(0.1f, -0.8f));
        Face(thatch, At(-0.5f, -1.75f), At(0.7f, -1.75f), At(1.3f, -0.7f), At(0.2f, -0.7f));
        Face(thatch.Mix(SKColors.White, 0.25f), At(-0.5f, -1.75f), At(-0.3f, -1.75f), At(-1.1f, -0.7f), At(-1.25f, -0.75f));
        Face(wood, At(-0.65f, 0), At(-0.25f, 0), At(-0.25f, -0.6f), At(-0.65f, -0.6f));
        var lamp = chart.IsGloomy ? Colours.Of(4, 0.66f, 0.7f) : Colours.Of(56, 0.90f, 0.4f);
        Face(lamp, At(0.45f, -0.2f), At(0.8f, -0.2f), At(0.8f, -0.52f), At(0.45f, -0.52f));

        SKPoint At(float across, float up) => at + new SKPoint(half * across, half * up);
    }

    /// <summary>Three sheep.</summary>
    private void Flock(SKPoint at)
    {
        SKColor wool = chart.Colour(60, 0.95f, 0.04f), ink = Ink(wool);
        for (int i = 0; i < 3; i++)
        {
            var sheep = at + new SKPoint(i * 17 - 17, i % 2 * 10 + chance.Next(3));
            int way = chance.Next(2) * 2 - 1;
            Shadow(sheep + new SKPoint(0, 6), 7);
            foreach (float leg in (ReadOnlySpan<float>)[-3, 3])
                chart.Stroke([sheep + new SKPoint(leg, 0), sheep + new SKPoint(leg, 6.5f)], ink, 2);
            chart.Oval(sheep, 7.4f, 5.6f, ink);
            chart.Oval(sheep - new SKPoint(0, 0.6f), 5.9f, 4.2f, wool);
            chart.Oval(sheep + new SKPoint(way * 7, -1.5f), 3, 3.4f, ink);
        }
    }
}
