using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Of any giant of stone or ice.</summary>
internal static class GolemHead
{
    public static void Add(Layers layers, SKColor stone)
    {
        Rock.Add(layers, stone.Mix(Dusk, 0.12f), new(-15, -8), new(15, -8), new(15, 6), new(6, 13), new(-7, 13), new(-15, 5));
        Rock.Add(layers, stone.Mix(SKColors.White, 0.06f), new(-17, -38),
            new(0, -45), new(18, -37), new(22, -18), new(15, -3), new(5, 0), new(-4, 0), new(-14, -3), new(-21, -18));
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
