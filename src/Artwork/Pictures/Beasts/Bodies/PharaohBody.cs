using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>The golden mask of a king, who has just been woken.</summary>
internal sealed class PharaohBody(Beast beast, SKColor gold) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("3A1830");

    private readonly SKColor blue = beast.ColourOf("tips", SKColor.Parse("2E62A8"));

    public float Foot => 68;

    public void Add(Layers layers)
    {
        // Crook and flail behind the shoulders.
        layers.Add(Tail.Along((new(-30, 60), 3.4f), (new(-58, -20), 3.4f), (new(-62, -48), 3.4f), (new(-50, -62), 3.2f), (new(-40, -50), 3)), gold);
        layers.Add(Limb.Along((new(32, 60), 3.4f), (new(62, -46), 3.2f)), gold);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(58, -20), (67, -22), (76, -28)])
            layers.Add(Tail.Along((new(62, -46), 2), (new((62 + x) / 2 + 5, -38), 2), (new(x, y), 3.4f)), blue.Mix(SKColors.White, 0.1f), 0.9f);
        layers.Add(Curves.Closed([.. Mirror((24, 26), (48, 38), (60, 60), (62, 90))]), gold.Mix(Shade, 0.16f));
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(50, blue), (62, SKColor.Parse("B83848")), (74, blue)])
            layers.Cut(Curves.Open(P(-1, 62, y + 8), P(-1, 24, y - 2), P(1, 0, y + 4), P(1, 24, y - 2), P(1, 62, y + 8)), 5, colour);
        // The cloth, in stripes.
        layers.Add(Curves.Closed([.. Mirror((14, -66), (36, -54), (46, -24), (50, 14), (54, 52), (28, 62), (22, 30))]), gold);
        for (int i = 0; i < 12; i++)
        {
            float y = -62 + i * 11;
            foreach (float side in Sides)
                layers.Tint(Polygon.Of([P(side, 0, y - 6), P(side, 62, y + 8), P(side, 62, y + 13.4f), P(side, 0, y - 0.6f)]), blue);
        }

        layers.Add(Curves.Closed([.. Mirror((12, -44), (25, -38), (28, -16), (26, 6), (17, 24), (7, 30))]), gold.Mix(SKColors.White, 0.12f));
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 28, 0).X, -6, 4.4f, 8), gold.Mix(SKColors.White, 0.05f));
            layers.Dent(Curves.Closed(P(side, 5, -12), P(side, 13, -16), P(side, 23, -11), P(side, 14, -4)), 0.7f);
            layers.Dent(Curves.Closed(P(side, 8, 4), P(side, 12, 6), P(side, 15, 16), P(side, 11, 18)), 0.4f);
            // Paint around the eyes.
            layers.Tint(Curves.Closed(
                P(side, 3, -9), P(side, 12, -18), P(side, 24, -14), P(side, 33, -12), P(side, 33, -8), P(side, 22, -7), P(side, 12, -3)), blue);
            layers.Tint(
                Curves.Closed(P(side, 3, -21), P(side, 13, -27), P(side, 26, -22), P(side, 26, -19), P(side, 13, -23), P(side, 4, -18)), blue);
        }

        layers.Add(Curves.Closed(P(-1, 2.6f, -12), P(1, 2.6f, -12), P(1, 4, 2), P(1, 7, 8), P(1, 0, 11), P(-1, 7, 8), P(-1, 4, 2)),
            gold.Mix(SKColors.White, 0.25f), 0.7f);
        layers.Add(Curves.Closed(P(-1, 6, 27), P(1, 6, 27), P(1, 7, 48), P(1, 9, 58), P(-1, 9, 58), P(-1, 7, 48)), blue.Mix(Shade, 0.2f));
        foreach (float y in (ReadOnlySpan<float>)[33, 40, 47, 54])
            layers.Cut(Curves.Open(P(-1, 8, y), P(1, 0, y + 2), P(1, 8, y)), 1.6f, gold);
        layers.Add(Curves.Closed(
            P(-1, 29, -34), P(1, 0, -46), P(1, 29, -34), P(1, 29, -26), P(1, 0, -38), P(-1, 29, -26)), gold.Mix(SKColors.White, 0.2f));
        // A cobra on the brow.
        layers.Add(Curves.Closed(
            new(-5, -40), new(-9, -56), new(-8, -68), new(1, -74), new(10, -68), new(11, -56), new(7, -40)), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed(new(-3, -44), new(-4, -58), new(1, -64), new(6, -58), new(5, -44)), SKColor.Parse("B83848"), 0.8f);
        layers.Add(Curves.Oval(1, -74, 5.4f, 5), gold.Mix(SKColors.White, 0.2f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -10 + y), 6.6f, 1, 3.8f, beast.ColourOf("eyes", SKColor.Parse("40C8F8")), 0.28f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawCircle(P(side, 2, -75), 0.9f, ink);
        using var lips = Curves.Closed(
            P(-1, 9, 17), P(-1, 9, 17), P(-1, 3, 14.6f), P(1, 0, 16), P(1, 3, 14.6f), P(1, 9, 17), P(1, 9, 17), P(1, 3, 21), P(-1, 3, 21));
        using (var red = Brush.Solid(SKColor.Parse("A85A30")))
            canvas.DrawPath(lips, red);
        using var line = Brush.Solid(Ink).Line(1.1f);
        using var between = Curves.Open(P(-1, 9, 17), P(1, 0, 18), P(1, 9, 17));
        canvas.DrawPath(between, line);
    }
}
