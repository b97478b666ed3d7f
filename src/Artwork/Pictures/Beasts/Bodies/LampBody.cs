using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A storm lantern: a flame behind glass, between two rods that end in its handle.</summary>
internal sealed class LampBody(Beast beast, SKColor metal) : IBeastBody
{
    private static readonly SKColor Fire = SKColor.Parse("FFC061");

    private static readonly SKPoint[] Flame = [new(0, -24), new(0, -24), new(13, 2), new(14, 20), new(0, 30), new(-14, 20), new(-11, 2)];

    public float Foot => 66;

    public void Add(Layers layers)
    {
        layers.Add(Tail.Along(
            (P(-1, 56, -26), 2.6f), (P(-1, 48, -60), 2.4f), (P(-1, 0, -82), 2.4f), (P(1, 48, -60), 2.4f),
            (P(1, 56, -26), 2.6f)), metal.Mix(Dusk, 0.15f));
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 22, -32), 3.4f), (P(side, 46, -36), 4), (P(side, 57, -20), 4.4f), (P(side, 58, 20), 4.4f), (P(side, 50, 52), 4.8f)), metal);
            layers.Add(Curves.Oval(P(side, 56, -26), 5, 5), metal.Mix(SKColors.White, 0.2f));
        }

        // The chimney with its hood.
        layers.Add(Polygon.Of([P(-1, 13, -62), P(1, 13, -62), P(1, 16, -44), P(-1, 16, -44)]), metal.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(P(-1, 22, -58), P(-1, 16, -70), P(1, 16, -70), P(1, 22, -58), P(1, 22, -58), P(-1, 22, -58)), metal);
        layers.Add(Polygon.Of([P(-1, 18, -46), P(1, 18, -46), P(1, 34, -28), P(-1, 34, -28)]), metal.Mix(SKColors.White, 0.12f));
        layers.Polish(0.6f);
        layers.Add(Curves.Closed(
            P(-1, 28, -30), P(1, 28, -30), P(1, 44, 0), P(1, 40, 26), P(1, 26, 42), P(-1, 26, 42), P(-1, 40, 26),
            P(-1, 44, 0)), Fire.Mix(metal, 0.2f));
        layers.Tint(Curves.Closed(P(-1, 27, -18), P(-1, 20, -22), P(-1, 27, 8), P(-1, 22, 28), P(-1, 34, 14)), SKColors.White.Fade(0.55f));
        foreach (float side in Sides)
            layers.Cut(Curves.Open(P(side, 34, -18), P(side, 2, 6), P(-side, 33, 30)), 2.6f, metal.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([P(-1, 28, 38), P(1, 28, 38), P(1, 34, 47), P(-1, 34, 47)]), metal.Mix(Dusk, 0.1f));
        layers.Add(Curves.Closed(
            P(-1, 40, 46), P(1, 40, 46), P(1, 58, 60), P(1, 58, 68), P(1, 58, 68), P(-1, 58, 68), P(-1, 58, 68), P(-1, 58, 60)), metal);
        layers.Polish(0.6f);
        layers.Cut(Curves.Open(P(-1, 52, 57), P(1, 0, 59), P(1, 52, 57)), 1);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(1, 10), 62, Fire.Fade(0.7f));
        using var shape = Curves.Closed(Flame);
        using var fire = Brush.Down(-24, 30, Fire, SKColor.Parse("FFF2B8"), SKColors.White, beast.ColourOf("eyes", Fire));
        canvas.DrawPath(shape, fire);
    }
}
