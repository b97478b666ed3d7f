using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A giant of rocks, whose every block has its facets.</summary>
internal sealed class GolemBody(Beast beast, SKColor stone) : IBeastBody
{
    public float Foot => 62;

    public (float Left, float Right) Core => (-60, 60);

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            Rock.Add(layers, stone.Mix(Dusk, 0.15f), P(side, 38, 26),
                P(side, 58, 24), P(side, 65, 50), P(side, 60, 84), P(side, 36, 84), P(side, 32, 50));
            // Fists like boulders.
            Rock.Add(layers, stone.Mix(Dusk, 0.04f), P(side, 33, 64),
                P(side, 46, 56), P(side, 63, 58), P(side, 73, 70), P(side, 70, 88), P(side, 42, 92), P(side, 31, 80));
        }

        Rock.Add(layers, stone.Mix(Dusk, 0.08f), new(-24, 0),
            new(24, 0), new(34, 26), new(26, 56), new(18, 84), new(-18, 84), new(-26, 56), new(-34, 26));
        layers.Cut(Curves.Open(new(0, 18), new(4, 36), new(-3, 52), new(2, 72)), 1);
        foreach (float side in Sides)
        {
            Rock.Add(layers, stone, P(side, 4, 14), P(side, 26, 12), P(side, 30, 28), P(side, 18, 38), P(side, 3, 34));
            Rock.Add(layers, stone, P(side, 20, 2), P(side, 30, -12),
                P(side, 50, -10), P(side, 62, 8), P(side, 58, 28), P(side, 38, 34), P(side, 22, 20));
            if (beast.Has("moss"))
                layers.Tint(Curves.Closed(
                    P(side, 16, -20), P(side, 66, -20), P(side, 66, 8), P(side, 54, 2),
                    P(side, 46, 10), P(side, 36, -1), P(side, 28, 6)), beast.ColourOf("dark", stone));
        }

        AddHead(layers, stone, beast.Has("moss") ? beast.ColourOf("dark", stone) : null);
    }

    public void DrawFeatures(SKCanvas canvas) => DrawFace(canvas, beast.ColourOf("eyes", SKColor.Parse("40C8F8")));

    /// <summary>Of any giant of stone or ice.</summary>
    /// <param name="moss">What grows on it, if anything.</param>
    public static void AddHead(Layers layers, SKColor stone, SKColor? moss = null)
    {
        Rock.Add(layers, stone.Mix(Dusk, 0.12f), new(-15, -8), new(15, -8), new(15, 6), new(6, 13), new(-7, 13), new(-15, 5));
        Rock.Add(layers, stone.Mix(SKColors.White, 0.06f), new(-17, -38),
            new(0, -45), new(18, -37), new(22, -18), new(15, -3), new(5, 0), new(-4, 0), new(-14, -3), new(-21, -18));
        if (moss is { } growth)
            layers.Tint(Curves.Closed(
                new(-24, -50), new(24, -50), new(20, -32), new(10, -36), new(2, -30), new(-8, -37), new(-18, -30)), growth);
        foreach (float side in Sides)
            Rock.Add(layers, stone.Mix(SKColors.White, 0.14f),
                P(side, 1, -17), P(side, 4, -25), P(side, 22, -30), P(side, 23, -23), P(side, 12, -19));
    }

    public static void DrawFace(SKCanvas canvas, SKColor colour)
    {
        foreach (float side in Sides)
        {
            using var eye = Polygon.Of([P(side, 4, -14), P(side, 15, -19), P(side, 17, -13), P(side, 8, -10)]);
            Light.Glow(canvas, P(side, 10, -14), 15, colour.Fade(0.75f));
            using (var rim = Brush.Solid(Ink).Line(2.2f))
                canvas.DrawPath(eye, rim);
            using var shine = Brush.Radial(P(side, 10, -14).X, -14, 8, SKColors.White, colour.Mix(SKColors.White, 0.5f), colour);
            canvas.DrawPath(eye, shine);
        }

        using var line = Brush.Solid(Ink).Line(1.5f);
        using var mouth = new SKPathBuilder();
        mouth.MoveTo(-11, 3);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-7, -0.5f), (-3, 3), (1, -0.5f), (5, 3), (9, -0.5f), (12, 3)])
            mouth.LineTo(x, y);
        using var path = mouth.Detach();
        canvas.DrawPath(path, line);
    }

    private static SKPoint P(float side, float x, float y) => new(side * x + 0.5f, y);
}
