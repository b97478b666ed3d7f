using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A small thundercloud that tries very hard.</summary>
internal sealed class CloudBody(Beast beast, SKColor own) : IBeastBody
{
    private readonly SKColor mist = beast.ColourOf("pale", SKColor.Parse("8C9CC8"));

    public float Foot => 72;

    public void Add(Layers layers)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-26, 22, 0.8f), (28, 22, 0.8f), (0, 22, 1.15f)])
            layers.Add(Polygon.Of(
            [
                new(x - 4 * size, y), new(x + 12 * size, y), new(x + 5 * size, y + 17 * size), new(x + 15 * size, y + 17 * size),
                new(x - 8 * size, y + 50 * size), new(x - 2 * size, y + 25 * size), new(x - 12 * size, y + 25 * size),
            ]), own.Mix(SKColors.White, 0.15f));
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)[
            (-38, -2, 24, 0.3f), (40, -2, 24, 0.34f), (-20, -28, 24, 0.14f),
            (22, -30, 25, 0.2f), (2, -38, 24, 0.08f), (-24, 8, 25, 0.2f), (26, 8, 25, 0.24f),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.94f), mist.Mix(Dusk, dim));
        layers.Add(Curves.Oval(1, -4, 35, 31), mist, 0);
        layers.Tint(Sides.Select(side => Curves.Oval(P(side, 23, 0).X, 7, 6.4f, 4.6f)), SKColor.Parse("F0785A").Fade(0.55f));
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 13, 0).X, -8, 9, 9), 0.5f);
            layers.Add(Curves.Closed(
                P(side, 3, -17), P(side, 3, -17), P(side, 12, -25), P(side, 26, -28),
                P(side, 26, -28), P(side, 23, -20), P(side, 12, -19)), mist.Mix(Dusk, 0.45f), 0.8f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(2, 44), 40, own.Fade(0.5f));
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -8 + y), 7.4f, 1.4f, 6, beast.ColourOf("eyes", SKColor.Parse("3E86C0")), 0.5f, beast.Glows);
        // Cheeks full of air.
        using var ink = Brush.Solid(Ink);
        canvas.DrawOval(1, 10, 5, 4.4f, ink);
        using var dark = Brush.Solid(SKColor.Parse("A03048"));
        canvas.DrawOval(1, 11.4f, 3, 2, dark);
    }
}
