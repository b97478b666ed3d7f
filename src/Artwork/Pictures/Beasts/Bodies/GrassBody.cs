using SkiaSharp;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>High grass, and somebody in it.</summary>
internal sealed class GrassBody(Beast beast, SKColor leaf) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("123030");

    public float Foot => 60;

    public void Add(Layers layers)
    {
        var chance = new Random(beast.Seed);
        layers.Add(Curves.Closed(
            new(-46, 70), new(-42, 24), new(-28, -6), new(2, -14), new(30, -6), new(44, 24), new(48, 70)), leaf.Mix(Shade, 0.85f), 0.8f);
        AddBlades(layers, chance, 11, 54, -50, 0.46f);
        AddBlades(layers, chance, 9, 62, -34, 0.24f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            BeastEye.Draw(
                canvas, (x, y) => new(side * (14 + x) + 1, 4 + y), 8.6f, 2, 6, beast.Eyes, 0.24f, beast.Glows);
        // The nearest blades stand before the eyes.
        foreach (var (foot, tip, half) in (ReadOnlySpan<(float, SKPoint, float)>)[
            (-30, new(-40, -18), 6), (-16, new(-22, -8), 5), (1, new(4, -26), 6.4f),
            (18, new(26, -6), 5), (32, new(46, -22), 6), (-46, new(-66, 8), 6), (48, new(70, 2), 6),
        ])
        {
            using var blade = Blade(foot, tip, half);
            using (var edge = Brush.Solid(leaf.Mix(Shade, 0.9f)).Line(2))
                canvas.DrawPath(blade, edge);
            using var colour = Brush.Linear(new(foot, 64), tip, leaf.Mix(Shade, 0.35f), leaf, leaf.Mix(SKColors.White, 0.4f));
            canvas.DrawPath(blade, colour);
        }
    }

    private void AddBlades(Layers layers, Random chance, int count, float reach, float top, float dim)
    {
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count * 2 - 1;
            var tip = new SKPoint(share * reach * 1.4f, top + share * share * 44 + chance.NextSingle() * 22);
            layers.Add(Blade(share * reach * 0.8f, tip, 6.4f), leaf.Mix(Shade, dim * (0.6f + 0.6f * chance.NextSingle())), 0.9f);
        }
    }

    private static SKPath Blade(float foot, SKPoint tip, float half) => Curves.Closed(
        new(foot - half, 76), new(foot - half * 1.1f, 30 + tip.Y * 0.2f), tip, tip, new(foot + half * 1.3f, 34 + tip.Y * 0.2f), new(foot + half, 76));
}
