using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A waterfall that talks without a pause.</summary>
internal sealed class WaterfallBody(Beast beast, SKColor water) : IBeastBody
{
    private static readonly SKColor
        Ink = SKColor.Parse("10203A"), Shade = SKColor.Parse("1A1848"), Rock = SKColor.Parse("8A8494"), Moss = SKColor.Parse("6A9A44");

    public float Foot => 92;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            // Cliffs, step upon step.
            layers.Add(Polygon.Of(
            [
                P(side, 24, -56), P(side, 42, -62), P(side, 58, -44), P(side, 62, -10), P(side, 74, 14), P(side, 78, 80), P(side, 24, 80),
            ]), Rock.Mix(Shade, side > 0 ? 0.24f : 0.1f));
            foreach (var facet in (SKPoint[][])[[P(side, 30, -48), P(side, 46, -54), P(side, 52, -30), P(side, 34, -24)], [
                    P(side, 34, -14), P(side, 56, -18), P(side, 62, 8), P(side, 38, 16),
                ], [P(side, 36, 26), P(side, 66, 20), P(side, 70, 52), P(side, 40, 54)]])
                layers.Tint(Polygon.Of(facet), SKColors.White.Fade(0.16f));
            layers.Add(Curves.Closed([P(side, 18, -58), P(side, 30, -68), P(side, 46, -66), P(side, 60, -48), .. Fur.Tufts(
                P(side, 60, -40), P(side, 22, -48), 5, side * 5)]), Moss, 0.9f);
            layers.Add(Curves.Closed([P(side, 54, -16), P(side, 64, -16), P(side, 76, 8), .. Fur.Tufts(
                P(side, 74, 16), P(side, 56, -4), 3, side * 4)]), Moss.Mix(Shade, 0.1f), 0.9f);
        }

        layers.Add(Curves.Closed(
            P(-1, 30, -58), P(-1, 30, -58), P(1, 0, -64), P(1, 30, -58), P(1, 30, -58), P(1, 33, -10),
            P(1, 38, 30), P(1, 44, 84), P(-1, 44, 84), P(-1, 38, 30), P(-1, 33, -10)), water);
        foreach (var (x, top, low) in (ReadOnlySpan<(float, float, float)>)[
            (-24, -54, 40), (-15, -58, -30), (-6, -60, -26), (7, -60, -28), (16, -58, -32),
            (25, -54, 44), (-30, -20, 60), (32, -16, 60), (-17, 30, 62), (19, 32, 62), (1, 34, 62),
        ])
            layers.Tint(Tail.Along(
                (new(x, top), 1.8f), (new(x + x * 0.08f, (top + low) / 2), 2.6f), (new(x + x * 0.2f, low), 0.8f)), SKColors.White.Fade(0.55f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 13, -12), 9, 9), 0.5f);
        foreach (float side in Sides)
            AddHand(layers, side);
        AddSecret(layers, new(61, -38));
        // Foam, where it arrives.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-48, 58, 13), (50, 58, 13), (-28, 62, 14), (30, 62, 14), (1, 66, 15), (-62, 64, 9), (64, 64, 9),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), SKColor.Parse("E8F6FF"), 0.8f);
        // It was meant for one of them.
        foreach (var (x, number) in (ReadOnlySpan<(float, int)>)[(-47, 4), (-24, 9), (0, 2), (24, 13), (48, 6)])
            new Guest(layers, new(x, 96 - number % 2 * 4), 1.2f, number).Add(isLost: true);
        foreach (float x in (ReadOnlySpan<float>)[-66, -40, -14, 14, 42, 68])
            layers.Add(Curves.Oval(x, 101, 17, 9), SKColor.Parse("E8F6FF"), 0.8f);
    }

    /// <summary>About what the king wears under his robe.</summary>
    private static void AddSecret(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        SKColor gold = SKColor.Parse("F0B83C"), pink = SKColor.Parse("F0628A");
        layers.Add(Polygon.Of([At(-25, 12), At(-36, 42), At(-8, 24)]), SKColors.White);
        layers.Add(Curves.Oval(middle, 30, 29), SKColors.White);
        layers.Tint(Polygon.Of([At(-23, 13), At(-29, 29), At(-9, 22)]), SKColors.White);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((At(side * 4, 12), 2.4f), (At(side * 5, 23), 2.2f)), Villagers.SkinOf(layers), 0.8f);
            layers.Add(Limb.Along((At(side * 8, -2), 2.4f), (At(side * 15, 4), 2.2f), (At(side * 9, 9), 2)), Villagers.SkinOf(layers), 0.8f);
        }

        layers.Add(Curves.Closed(At(-8, -6), At(8, -6), At(11, 6), At(8, 12), At(-8, 12), At(-11, 6)), Villagers.SkinOf(layers), 0.9f);
        layers.Add(Polygon.Of([At(-11, 6), At(11, 6), At(12, 17), At(1.4f, 17), At(0, 13), At(-1.4f, 17), At(-12, 17)]), pink, 0.9f);
        layers.Tint(new[] { At(-7, 9), At(0, 9.6f), At(7, 9), At(-8, 14), At(8, 14) }.Select(at => Curves.Oval(at, 1.5f, 1.5f)),
            SKColors.White);
        Villagers.AddHead(layers, At(0, -12), 0.72f, null, new(0, 0.4f));
        layers.Add(Curves.Closed(At(-7, -10), At(0, -8), At(7, -10), At(6, -2), At(0, 2), At(-6, -2)), SKColor.Parse("E4DCE8"), 0.8f);
        layers.Add(Polygon.Of([At(-8, -17), At(-9, -26), At(-4, -22), At(0, -28), At(4, -22), At(9, -26), At(8, -17)]), gold, 0.9f);
    }

    /// <summary>Beside the mouth, so that it carries.</summary>
    private void AddHand(Layers layers, float side)
    {
        var colour = water.Mix(SKColors.White, 0.35f);
        layers.Add(Tail.Along((P(side, 34, 46), 8), (P(side, 44, 34), 8), (P(side, 30, 22), 7)), colour, joint: P(side, 34, 46));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(27, 6), (25, 11.4f), (24, 17), (24, 22.4f)])
            layers.Add(Limb.Along((P(side, x + 6, y + 2), 3.6f), (P(side, x - 3, y - 1), 3.2f)), colour, 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -13 + y), 8.6f, 0, 7.8f, beast.ColourOf("eyes", SKColor.Parse("2E6AA8")), 0.52f, beast.Glows);
        using var mouth = Curves.Closed(P(-1, 16, 6), P(-1, 16, 6), P(1, 0, 10), P(1, 16, 6), P(1, 16, 6), P(1, 12, 26), P(1, 0, 32), P(-1, 12, 26));
        using (var hole = Brush.Solid(Ink))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var tongue = Brush.Solid(SKColor.Parse("F09AB0")))
            canvas.DrawOval(1, 31, 10, 8, tongue);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(mouth, rim);
    }
}
