using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A gentleman of smoke, under a hat that is real.</summary>
internal sealed class SmokeBody(Beast beast, SKColor hat) : IBeastBody
{
    private static readonly SKColor Linen = SKColor.Parse("F2ECE6"), Red = SKColor.Parse("B02838");

    private readonly SKColor smoke = beast.ColourOf("pale", SKColor.Parse("8A78B4"));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        // Wisps that leave him, from back to front.
        foreach (var (root, bend, neck, tip, size) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint, float)>)
        [
            (new(20, 30), new(50, 22), new(64, -4), new(50, -18), 12), (new(-20, 30), new(-48, 26), new(-66, 2), new(-54, -14), 12),
            (new(24, 52), new(56, 52), new(76, 32), new(66, 16), 11), (new(-24, 52), new(-54, 56), new(-78, 38), new(-70, 22), 11),
        ])
            layers.Add(Tail.Along(
                (root, size), (bend, size), (neck, size * 0.66f), (tip, size * 0.36f),
                (tip + new SKPoint(-MathF.Sign(tip.X) * 8, 6), 1)), smoke.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed([.. Mirror((12, -2), (34, 16), (42, 36), (36, 54), (50, 84))]), smoke.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed([.. Mirror((12, -46), (27, -36), (29, -16), (21, 4), (8, 12))]), smoke);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-24, -6), new(-10, 4), new(8, -2)), (new(20, 2), new(8, 10), new(-8, 6)), (new(-22, -34), new(-4, -42), new(20, -36)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 2, smoke.Mix(SKColors.White, 0.35f));
        // Collar and tie keep up appearances.
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 1, 20), P(side, 6, 6), P(side, 22, 6), P(side, 46, -8),
                P(side, 46, -8), P(side, 44, 20), P(side, 30, 40), P(side, 10, 58)), hat);
        foreach (float side in Sides)
            layers.Add(Polygon.Of([P(side, 0, 18), P(side, 5, 7), P(side, 16, 12), P(side, 9, 26)]), Linen, 0.9f);
        layers.Add(Polygon.Of([new(-4, 18), new(6, 18), new(4, 26), new(8, 50), new(1, 58), new(-6, 50), new(-2, 26)]), Red, 0.9f);
        layers.AddFigure("fedora", new SKRect(-42, -82, 46, -14), 0, Materials.ToneOf(hat));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 10.6f + x, -15 + y), 5.6f, 1.6f, 3.7f,
                beast.Eyes, 0.26f, beast.Glows);
        using var line = Brush.Solid(smoke.Mix(Dusk, 0.75f)).Line(1.7f);
        using var smile = Curves.Open(P(-1, 8, -2), P(1, 1, 2), P(1, 11, -4));
        canvas.DrawPath(smile, line);
    }
}
