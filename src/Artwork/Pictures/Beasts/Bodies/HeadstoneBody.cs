using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A headstone that has set out to look for its owner.</summary>
internal sealed class HeadstoneBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Moss = SKColor.Parse("6A8A3C");

    public float Foot => 70;

    public void Add(Layers layers)
    {
        foreach (var (x, lift) in (ReadOnlySpan<(float, float)>)[(-18, 0), (20, -5)])
        {
            layers.Add(Limb.Along((new(x, 44), 9), (new(x, 60 + lift), 8)), stone.Mix(Dusk, 0.3f));
            layers.Add(Curves.Closed(
                new(x - 11, 58 + lift), new(x + 6, 56 + lift), new(x + 20, 64 + lift),
                new(x + 20, 73 + lift), new(x - 12, 73 + lift)), stone.Mix(Dusk, 0.18f));
        }

        layers.Add(Curves.Closed(
            new(52, 56), new(52, 56), new(52, -16), new(42, -46), new(18, -62), new(-8, -60),
            new(-8, -60), new(20, -40), new(34, 56), new(34, 56)), stone.Mix(Dusk, 0.35f));
        layers.Add(Curves.Closed(
            P(-1, 44, 56), P(-1, 44, 56), P(-1, 44, -12), P(-1, 36, -44), P(1, 0, -68),
            P(1, 36, -44), P(1, 44, -12), P(1, 44, 56), P(1, 44, 56)), stone);
        Fur.Lay(layers, beast.Seed, 50, 9, chance => (new SKPoint(chance.NextSingle() * 84 - 41, -50 + chance.NextSingle() * 102), 20), 1.1f);
        layers.Cut(Curves.Open(
            P(-1, 35, 50), P(-1, 35, -10), P(-1, 28, -38), P(1, 0, -56), P(1, 28, -38), P(1, 35, -10), P(1, 35, 50)), 1.8f, stone.Mix(Dusk, 0.45f));
        foreach (float y in (ReadOnlySpan<float>)[32, 40])
            layers.Cut(Curves.Open(new(-20, y), new(y < 36 ? 22 : 10, y)), 2.2f, stone.Mix(Dusk, 0.5f));
        layers.Cut(Curves.Open(new(22, -50), new(14, -38), new(22, -30), new(16, -20)), 1.6f);
        layers.Add(Curves.Closed(
            [new(-40, -40), new(-24, -58), new(-4, -69), new(10, -68), .. Fur.Tufts(new(8, -60), new(-38, -28), 5, 5)]), Moss, 0.9f);
        layers.Add(Curves.Closed(
            [new(46, 26), new(46, 56), new(18, 56), .. Fur.Tufts(new(16, 50), new(44, 26), 4, 5)]), Moss.Mix(Dusk, 0.14f), 0.9f);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 14, 0).X, -10, 10, 10), 0.7f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            // Wide eyes that look for somebody over there.
            var middle = P(side, 14, -10);
            canvas.DrawOval(middle, new SKSize(10.4f, 11.4f), ink);
            using (var white = Brush.Down(-22, 2, SKColor.Parse("C9BCCB"), SKColor.Parse("FFFCF6")))
                canvas.DrawOval(middle, new SKSize(9, 10), white);
            var at = middle + new SKPoint(3.6f, -1);
            using (var iris = Brush.Radial(
                at.X, at.Y + 1, 6, SKColor.Parse("C0F0C0"), beast.ColourOf("eyes", SKColor.Parse("4C9A5A")), SKColor.Parse("1A3A28")))
                canvas.DrawCircle(at, 4.8f, iris);
            canvas.DrawCircle(at, 2.2f, ink);
            using var gleam = Brush.Solid(SKColors.White);
            canvas.DrawCircle(at.X - 1.6f, at.Y - 1.8f, 1.2f, gleam);
        }

        using var line = Brush.Solid(Ink).Line(2);
        canvas.DrawLine(-22, -28, -9, -31, line);
        canvas.DrawLine(11, -31, 24, -28, line);
        using var mouth = Curves.Open(new(-8, 17), new(0, 12), new(8, 15), new(12, 18));
        canvas.DrawPath(mouth, line);
    }
}
