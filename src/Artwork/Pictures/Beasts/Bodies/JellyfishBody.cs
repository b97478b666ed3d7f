using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A jellyfish with an ice cream and no plans. Its map has become a hat.</summary>
internal sealed class JellyfishBody(Beast beast, SKColor skin) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColors.White, 0.55f));

    public float Foot => 80;

    public void Add(Layers layers)
    {
        AddArms(layers);
        layers.Add(Curves.Closed(
        [
            .. Mirror((18, -60), (42, -50), (56, -24), (58, 0), (50, 10)), P(-1, 42, 4), P(-1, 34, 13),
            P(-1, 24, 5), P(-1, 14, 14), P(1, 0, 6), P(1, 14, 14), P(1, 24, 5), P(1, 34, 13), P(1, 42, 4),
        ]), skin);
        // The hem is thin, and the light shines through.
        for (int i = 0; i < 5; i++)
            layers.Tint(Curves.Closed(
                P(-1, 62, -8 + i * 4), P(1, 0, -13 + i * 4), P(1, 62, -8 + i * 4), P(1, 62, 20), P(-1, 62, 20)), pale.Fade(0.2f));
        foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(12, -6), (30, -2), (46, 2)])
        {
            foreach (float side in Sides)
                layers.Cut(Curves.Open(P(side, x, low + 14), P(side, x * 0.96f, low + 2), P(side, x * 0.8f, low - 6)), 0.6f, skin.Mix(Dusk, 0.3f));
        }

        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 17, -42), 10, 8), pale.Fade(0.6f));
            layers.Tint(Curves.Oval(P(side, 17, -42), 5.6f, 4.2f), SKColor.Parse("80E8FF").Fade(0.8f));
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(38, -30, 4), (45, -16, 2.8f), (32, -40, 2.4f)])
                layers.Tint(Curves.Oval(P(side, x, y), size, size), SKColor.Parse("80E8FF").Fade(0.7f));
        }

        layers.Tint(Curves.Closed(new(-44, -26), new(-34, -46), new(-20, -54), new(-30, -42), new(-38, -22)), SKColors.White.Fade(0.55f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, -16), 8, 8), 0.5f);
        AddHat(layers);
        AddIce(layers);
    }

    /// <summary>Thin ones around ruffled ones.</summary>
    private void AddArms(Layers layers)
    {
        foreach (var (x, sway, low) in (ReadOnlySpan<(float, float, float)>)[(47, 5, 62), (40, -5, 74), (32, 5, 66), (24, -5, 80)])
        {
            foreach (float side in Sides)
                layers.Add(Tail.Along(
                    (P(side, x, 2), 3.2f), (P(side, x + sway, 20), 2.6f),
                    (P(side, x - sway * 0.5f, 40), 2.2f), (P(side, x + sway, low), 0.6f)), skin.Mix(Dusk, 0.18f), 0.8f);
        }

        // Ruffled arms in the middle.
        foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(-15, 60), (16, 64), (1, 76)])
            layers.Add(Curves.Closed(
            [
                new(x - 6, 0), new(x + 6, 0), .. Fur.Tufts(new(x + 7, 8), new(x + 2, low), 7, 4),
                .. Fur.Tufts(new(x - 7, 8), new(x - 2, low), 7, -4).Reverse(),
            ]), pale.Mix(skin, 0.3f), 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
        {
            Light.Glow(canvas, P(side, 17, -42), 15, SKColor.Parse("60E0FF").Fade(0.5f));
            BeastEye.Draw(
                canvas, (x, y) => P(side, 15 + x, -16 + y), 6.4f, beast.Mood == "sleepy" ? -1 : 0,
                beast.Mood == "sleepy" ? 3.4f : 6, beast.ColourOf("eyes", SKColor.Parse("5A3A8A")), 0.56f, beast.Glows);
        }

        using var line = Brush.Solid(Ink).Line(1.8f);
        using var mouth = Curves.Open(P(-1, 8, -6), P(1, 0, 0.6f), P(1, 8, -6));
        canvas.DrawPath(mouth, line);
    }

    /// <summary>Folded from what was meant to say where to go.</summary>
    private static void AddHat(Layers layers)
    {
        SKColor paper = SKColor.Parse("F0DCA8"), ink = SKColor.Parse("8A5A3A");
        layers.Add(Polygon.Of([new(-30, -58), new(4, -96), new(36, -52)]), paper);
        layers.Cut([.. Enumerable.Range(0, 5).Select(i => Curves.Open(new(-10 + i * 6, -66 - i % 2 * 3), new(-7 + i * 6, -67 - i % 2 * 2)))], 1.6f,
            ink);
        layers.Cut(Curves.Open(new(4, -84), new(10, -76)), 2.2f, Red);
        layers.Cut(Curves.Open(new(10, -84), new(4, -76)), 2.2f, Red);
        layers.Add(Polygon.Of([new(-42, -50), new(-30, -62), new(4, -59), new(38, -55), new(46, -42), new(4, -47)]), paper.Mix(SKColors.White, 0.3f));
        layers.Cut(Curves.Open(new(-24, -55), new(-12, -57), new(-4, -52), new(8, -55), new(20, -50), new(32, -49)), 1.2f, SKColor.Parse("4A9AC0"));
    }

    private void AddIce(Layers layers)
    {
        layers.Add(Tail.Along((new(46, 4), 4.4f), (new(66, 34), 4), (new(82, 14), 3.6f), (new(74, 2), 3.4f)), skin);
        layers.Add(Polygon.Of([new(66, -18), new(88, -18), new(77, 14)]), SKColor.Parse("D8944A"));
        foreach (float x in (ReadOnlySpan<float>)[70, 76, 82])
            layers.Cut(Curves.Open(new(x, -18), new(77, 8)), 0.7f, Leather);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[(70, -22, "FFF0B0"), (84, -22, "A8E8C8"), (77, -34, "F88AB0")])
            layers.Add(Curves.Oval(x, y, 9.4f, 9), SKColor.Parse(colour));
        layers.Add(Curves.Oval(78, -45, 3.4f, 3.4f), Red, 0.9f);
        layers.Add(Tail.Along((new(86, 8), 3.4f), (new(76, 9), 3.4f), (new(68, 4), 2.6f)), skin, 0.9f);
    }

    /// <summary>Up the left side, and down the right one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Reverse().Select(p => P(-1, p.X, p.Y)).Concat(right.Select(p => P(1, p.X, p.Y))).Reverse();
}
