using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A raven's head from the side, croaking to the right, over a ragged throat. What is below follows from what it is up to.</summary>
internal sealed class RavenBody(Beast beast, SKColor feathers) : IBeastBody
{
    private static readonly SKColor Beak = SKColor.Parse("6E7288");

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 60;

    public void Add(Layers layers)
    {
        var coat = new Coat(feathers, feathers.Mix(SKColors.White, 0.2f), feathers.Mix(Dusk, 0.4f), beast.Seed);
        Errand?.AddBody?.Invoke(layers, coat);
        for (int row = 2; row >= 0; row--)
            Fur.Hang(layers, beast.Seed + row, 16 + row * 15, 29 + row * 6, 11, feathers.Mix(Dusk, row * 0.08f));
        AddBeak(layers);
        AddHead(layers);
        Errand?.AddBefore?.Invoke(layers, coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(canvas, (x, y) => new(13 - x, -24 + y), 8.4f, 2, 6.4f, beast.Eyes, 0.3f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        canvas.DrawOval(46, -24, 4, 1.6f, hole);
    }

    /// <summary>Wide open.</summary>
    private static void AddBeak(Layers layers)
    {
        layers.Add(Curves.Closed(new(16, -8), new(60, -10), new(60, 8), new(18, 14)), SKColor.Parse("5A1020"), 0.6f);
        layers.Add(Curves.Closed(new(20, 2), new(40, -4), new(58, 4), new(40, 8), new(24, 10)), SKColor.Parse("D85A58"), 0.6f);
        layers.Add(Curves.Closed(new(10, 4), new(26, 8), new(46, 10), new(66, 16), new(66, 16), new(46, 22), new(22, 20), new(8, 14)),
            Beak.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(22, -36), new(44, -35), new(66, -26), new(81, -6), new(80, 4), new(80, 4), new(66, -6), new(44, -8), new(20, -6)), Beak);
        layers.Tint(Curves.Closed(new(26, -32), new(46, -32), new(66, -23), new(74, -12), new(60, -20), new(40, -26)), SKColors.White.Fade(0.25f));
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed(
        [
            new(-34, -24), new(-24, -48), new(0, -58), new(22, -50), new(33, -36), .. Fur.Tufts(new(36, -27), new(24, 2), 4, -6), new(16, 18),
            new(-8, 26), .. Fur.Tufts(new(-28, 18), new(-36, -16), 4, 7),
        ]), feathers);
        Fur.Lay(layers, beast.Seed, 70, 9, chance => (new SKPoint(chance.NextSingle() * 56 - 32, chance.NextSingle() * 66 - 48), 150), 1.3f);
        // It means what it says.
        layers.Add(Curves.Closed(new(-4, -36), new(10, -40), new(28, -28), new(28, -28), new(14, -31), new(0, -30)),
            feathers.Mix(SKColors.White, 0.2f), 0.8f);
    }
}
