using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A waterfall that talks without a pause.</summary>
internal sealed class WaterfallBody(Beast beast, SKColor water) : IBeastBody
{
    private static readonly SKColor
        Ink = SKColor.Parse("10203A"), Shade = SKColor.Parse("1A1848"), Rock = SKColor.Parse("8A8494"), Moss = SKColor.Parse("6A9A44");

    public float Foot => 62;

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
            layers.Dent(Curves.Oval(P(side, 13, 0).X, -12, 9, 9), 0.5f);
        // Foam, where it arrives.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-48, 58, 13), (50, 58, 13), (-28, 62, 14), (30, 62, 14), (1, 66, 15), (-62, 64, 9), (64, 64, 9),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), SKColor.Parse("E8F6FF"), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -12 + y), 7.4f, 0, 6.8f, beast.ColourOf("eyes", SKColor.Parse("2E6AA8")), 0.52f, beast.Glows);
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
