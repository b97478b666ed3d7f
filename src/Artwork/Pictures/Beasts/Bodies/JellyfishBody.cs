using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A jellyfish that glows from within and trails its veils.</summary>
internal sealed class JellyfishBody(Beast beast, SKColor skin) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColors.White, 0.55f));

    public float Foot => 70;

    public void Add(Layers layers)
    {
        foreach (var (x, sway, low) in (ReadOnlySpan<(float, float, float)>)[(47, 5, 62), (40, -5, 74), (32, 5, 66), (24, -5, 80)])
            foreach (float side in Sides)
                layers.Add(Tail.Along(
                    (P(side, x, 2), 3.2f), (P(side, x + sway, 20), 2.6f),
                    (P(side, x - sway * 0.5f, 40), 2.2f), (P(side, x + sway, low), 0.6f)), skin.Mix(Dusk, 0.18f), 0.8f);
        // Ruffled arms in the middle.
        foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(-15, 60), (16, 64), (1, 76)])
            layers.Add(Curves.Closed(
            [
                new(x - 6, 0), new(x + 6, 0), .. Fur.Tufts(new(x + 7, 8), new(x + 2, low), 7, 4),
                .. Fur.Tufts(new(x - 7, 8), new(x - 2, low), 7, -4).Reverse(),
            ]), pale.Mix(skin, 0.3f), 0.9f);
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
            foreach (float side in Sides)
                layers.Cut(Curves.Open(P(side, x, low + 14), P(side, x * 0.96f, low + 2), P(side, x * 0.8f, low - 6)), 0.6f, skin.Mix(Dusk, 0.3f));
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 17, 0).X, -42, 10, 8), pale.Fade(0.6f));
            layers.Tint(Curves.Oval(P(side, 17, 0).X, -42, 5.6f, 4.2f), SKColor.Parse("80E8FF").Fade(0.8f));
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(38, -30, 4), (45, -16, 2.8f), (32, -40, 2.4f)])
                layers.Tint(Curves.Oval(P(side, x, 0).X, y, size, size), SKColor.Parse("80E8FF").Fade(0.7f));
        }

        layers.Tint(Curves.Closed(new(-44, -26), new(-34, -46), new(-20, -54), new(-30, -42), new(-38, -22)), SKColors.White.Fade(0.55f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, 0).X, -16, 8, 8), 0.5f);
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

        using var line = Brush.Solid(Ink).Line(1.4f);
        using var mouth = Curves.Open(P(-1, 5, -6), P(1, 0, -2.6f), P(1, 5, -6));
        canvas.DrawPath(mouth, line);
    }

    /// <summary>Up the left side, and down the right one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Reverse().Select(p => P(-1, p.X, p.Y)).Concat(right.Select(p => P(1, p.X, p.Y))).Reverse();
}
