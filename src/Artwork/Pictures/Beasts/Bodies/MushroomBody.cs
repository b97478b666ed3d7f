using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mushroom that hasn't made up its mind about you.</summary>
internal sealed class MushroomBody(Beast beast, SKColor cap) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F6EAD0"));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        // A young one beside it.
        layers.Add(Curves.Closed(new(36, 42), new(50, 42), new(52, 58), new(54, 76), new(34, 76), new(36, 58)), pale.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(new(24, 44), new(28, 26), new(43, 18), new(60, 26), new(64, 44), new(44, 48)), cap.Mix(Dusk, 0.1f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(36, 33, 3.4f), (48, 28, 4), (56, 38, 2.8f)])
            layers.Tint(Curves.Oval(x, y, size, size * 0.8f), pale);
        layers.Add(Curves.Closed([.. Mirror((14, -14), (18, 6), (22, 34), (28, 58), (26, 84))]), pale);
        Fur.Lay(layers, beast.Seed, 40, 14, chance => (new SKPoint(chance.NextSingle() * 44 - 21, 20 + chance.NextSingle() * 40), 90), 0.9f);
        // The gills, and a ruff below them.
        layers.Add(Curves.Closed(
        [
            P(-1, 17, -8), P(1, 17, -8), .. Fur.Tufts(P(1, 27, 2), P(1, 0, 9), 4, 4), .. Fur.Tufts(P(-1, 27, 2), P(1, 0, 9), 4, -4).Reverse(),
        ]), pale.Mix(SKColors.White, 0.3f), 0.9f);
        layers.Add(Curves.Closed(
            P(-1, 64, -20), P(1, 0, -28), P(1, 64, -20), P(1, 40, -5), P(1, 0, -1), P(-1, 40, -5)), pale.Mix(SKColor.Parse("C08860"), 0.4f));
        for (int i = -7; i <= 7; i++)
            layers.Cut(Curves.Open(new(1 + i * 2.6f, -2), new(1 + i * 8, -22)), 0.8f, pale.Mix(Dusk, 0.5f));
        layers.Add(Curves.Closed(
            P(-1, 68, -17), P(-1, 66, -40), P(-1, 40, -68), P(1, 0, -78), P(1, 40, -68),
            P(1, 66, -40), P(1, 68, -17), P(1, 34, -25), P(1, 0, -27), P(-1, 34, -25)), cap);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-42, -38, 8), (-18, -58, 9), (-10, -36, 6), (18, -48, 10), (44, -40, 7), (30, -66, 5), (2, -71, 5), (-56, -26, 4.4f),
        ])
        {
            layers.Tint(Curves.Oval(x + 0.8f, y + 1.4f, size, size * 0.8f), cap.Mix(Dusk, 0.4f));
            layers.Tint(Curves.Oval(x, y, size, size * 0.78f), pale);
        }

        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 9.6f, 0).X, 22, 7, 7), 0.5f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("7A4A2A"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 9.6f + x, 22 + y), 5.8f, 0, 5.6f, colour, 0.58f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 9.6f + x, 22 + y), 5.8f, 1.8f, 3.8f, colour, 0.58f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.5f);
        using (var brow = Curves.Open(P(1, 4, 16), P(1, 11, 13), P(1, 17, 12)))
            canvas.DrawPath(brow, line);
        using var mouth = Curves.Open(new(-7, 34), new(-3, 38), new(3, 36), new(6, 33), new(10, 35));
        canvas.DrawPath(mouth, line);
    }
}
