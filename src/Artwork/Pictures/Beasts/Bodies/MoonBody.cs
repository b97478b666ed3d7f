using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A moon that came down to have a look, with the dark part of its face towards us.</summary>
internal sealed class MoonBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Night = SKColor.Parse("3A2C5E");

    public float Foot => 56;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Oval(1, 0, 58, 58), stone);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-36, -22, 9), (-22, -42, 6), (-44, 4, 5), (-28, 40, 8), (4, -46, 7), (-6, 48, 5), (28, -36, 8), (44, -8, 6), (38, 28, 9), (18, 46, 5),
        ])
        {
            layers.Tint(Curves.Oval(x, y, size, size * 0.9f), stone.Mix(Dusk, 0.3f));
            layers.Tint(Curves.Oval(x + 1.4f, y + 1.6f, size * 0.78f, size * 0.68f), stone.Mix(Dusk, 0.14f));
            layers.Dent(Curves.Oval(x, y, size, size * 0.9f), 0.4f);
        }

        // The shadow's edge runs over brow, nose and chin.
        layers.Tint(Curves.Closed(
            new(8, -64), new(16, -40), new(7, -20), new(7, -20), new(18, 0), new(10, 12), new(10, 12),
            new(16, 26), new(8, 44), new(14, 64), new(80, 64), new(80, -64)), Night.Fade(0.82f));
        layers.Dent(Curves.Oval(-16, -12, 14, 12), 0.6f);
        layers.Add(Curves.Closed(
            new(-3, -14), new(3, -14), new(7, 2), new(16, 10), new(12, 17), new(0, 17), new(-6, 12), new(-3, 2)), stone.Mix(Dusk, 0.1f), 0.8f);
        foreach (float side in Sides)
            layers.Add(beast.Mood == "fierce"
                ? Curves.Closed(
                    P(side, 4, -18), P(side, 4, -18), P(side, 16, -28), P(side, 34, -32), P(side, 34, -32), P(side, 30, -22), P(side, 16, -21))
                : Curves.Closed(P(side, 6, -24), P(side, 18, -34), P(side, 32, -26), P(side, 18, -28)),
                side > 0 ? Night.Mix(SKColors.White, 0.1f) : stone.Mix(Dusk, 0.25f), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 18 + x, -12 + y), 8.6f, 2.4f, 5.6f, beast.ColourOf("eyes", SKColor.Parse("F03818")), 0.26f, beast.Glows);
        using var mouth = Curves.Closed(
            new(-34, 18), new(-34, 18), new(-18, 27), new(2, 28), new(22, 26), new(36, 16), new(36, 16), new(28, 38), new(2, 46), new(-24, 39));
        using (var hole = Brush.Solid(SKColor.Parse("2A0818")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
        {
            teeth.AddPoly([new(i * 6.4f - 2, 14), new(i * 6.4f + 4, 14), new(i * 6.2f + 1, 36 - i * i * 0.5f)], true);
            teeth.AddPoly([new(i * 6.4f - 5.2f, 52), new(i * 6.4f + 0.8f, 52), new(i * 6.2f - 2.2f, 36 - i * i * 0.35f)], true);
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(mouth, rim);
    }
}
