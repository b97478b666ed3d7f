using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A crown with jewels, on a cushion with tassels.</summary>
internal sealed class CrownBody(Beast beast, SKColor metal) : IBeastBody
{
    private static readonly SKColor Velvet = SKColor.Parse("7A3A9C");
    private static readonly SKColor Ruby = SKColor.Parse("D83A4A"), Sapphire = SKColor.Parse("3A8AE0");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        AddCushion(layers);
        // The far side of the crown, and the cap in it.
        layers.Add(Curves.Closed(P(-1, 44, -8), P(-1, 30, -30), P(1, 30, -30), P(1, 44, -8), P(1, 40, 16), P(-1, 40, 16)), SKColor.Parse("A82E48"));
        layers.Fold(
            (new(-20, -28), new(-26, -10), new(-22, 8), 5), (new(20, -28), new(26, -10), new(22, 8), 5), (new(2, -30), new(0, -12), new(2, 8), 5));
        SKPoint[] rim = [.. Enumerable.Range(0, 5).SelectMany(i => Point(i))];
        layers.Add(Polygon.Of([.. rim, P(1, 42, 30), P(1, 20, 37), P(-1, 20, 37), P(-1, 42, 30)]), metal);
        layers.Polish(0.8f);
        for (int i = 0; i < 5; i++)
            layers.Add(Curves.Oval(Tip(i).X, Tip(i).Y - 4, 6, 6), i % 2 == 0 ? metal.Mix(SKColors.White, 0.25f) : SKColor.Parse("F4F0FF"), 0.9f);
        layers.Add(Curves.Closed(
            P(-1, 44, 10), P(-1, 44, 10), P(-1, 22, 19), P(1, 22, 19), P(1, 44, 10), P(1, 44, 10), P(1, 43, 30), P(1, 43, 30), P(1, 20, 38),
            P(-1, 20, 38), P(-1, 43, 30), P(-1, 43, 30)), metal.Mix(SKColors.White, 0.14f));
        AddJewels(layers);
    }

    private void AddCushion(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(
                Curves.Closed([P(side, 58, 50), P(side, 66, 48), .. Fur.Tufts(P(side, 70, 64), P(side, 56, 64), 3, side * -4)]),
                metal.Mix(Dusk, 0.1f), 0.8f);
            layers.Add(Curves.Oval(P(side, 61, 48), 5, 5), metal);
        }

        layers.Add(Curves.Closed(
            P(-1, 60, 26), P(-1, 40, 18), P(1, 40, 18), P(1, 60, 26), P(1, 56, 44), P(1, 62, 60), P(1, 36, 64), P(-1, 36, 64), P(-1, 62, 60),
            P(-1, 56, 44)), Velvet);
        layers.Fold(
            (new(-56, 30), new(-40, 42), new(-22, 46), 5), (new(56, 30), new(42, 42), new(24, 46), 5), (new(-56, 58), new(-36, 54), new(-18, 56), 4),
            (new(58, 58), new(38, 54), new(20, 56), 4));
        layers.Trim(Curves.Open(P(-1, 58, 46), P(-1, 30, 52), P(1, 30, 52), P(1, 58, 46)), 2.4f, metal, metal.Mix(SKColors.White, 0.5f));
    }

    private static void AddJewels(Layers layers)
    {
        foreach (var (x, y, size, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-33, 22, 5, Sapphire), (-17, 26, 4, Ruby), (1, 28, 7, Ruby), (19, 26, 4, Ruby), (35, 22, 5, Sapphire)])
        {
            layers.Add(Polygon.Of([new(x, y - size), new(x + size, y), new(x, y + size), new(x - size, y)]), colour, 0.9f);
            layers.Tint(Polygon.Of([new(x, y - size), new(x, y), new(x - size, y)]), SKColors.White.Fade(0.45f));
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(1, 0), 64, SKColor.Parse("FFE9A0").Fade(0.3f));
        var chance = new Random(beast.Seed);
        foreach (var place in (ReadOnlySpan<SKPoint>)[new(-36, -30), new(20, -48), new(40, 12), new(-8, 24)])
            Light.Glint(canvas, place, 7 + 6 * chance.NextSingle(), SKColors.White);
    }

    /// <summary>The points stand on a bend, so that the outer ones lean outwards.</summary>
    private static SKPoint Tip(int i) => new(1 + (i - 2) * 25, -48 + (i - 2) * (i - 2) * 4);

    private static SKPoint[] Point(int i) => [
        new(1 + (i - 2.5f) * 17.6f, 4 - MathF.Abs(i - 2.5f)), Tip(i), new(1 + (i - 1.5f) * 17.6f, 4 - MathF.Abs(i - 1.5f))];
}
