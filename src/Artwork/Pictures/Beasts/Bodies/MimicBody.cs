using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A treasure chest that opens by itself and has more teeth than gold.</summary>
internal sealed class MimicBody(Beast beast, SKColor wood) : IBeastBody
{
    private static readonly SKColor Tongue = SKColor.Parse("D04A6A");

    public float Foot => 66;

    public void Add(Layers layers)
    {
        // The lid from below, with its own row of teeth.
        layers.Add(Curves.Closed(
            new(-56, -6), new(-56, -6), new(-62, -36), new(-48, -60), new(-20, -70),
            new(22, -70), new(50, -60), new(64, -36), new(58, -6), new(58, -6)), wood);
        foreach (float x in (ReadOnlySpan<float>)[-34, -12, 14, 36])
            layers.Cut(Curves.Open(new(x * 0.9f, -70), new(x, -54), new(x * 1.04f, -40)), 1);
        AddBand(layers, new(-58, -30), new(-50, -60), new(-38, -66), new(-46, -28));
        AddBand(layers, new(60, -30), new(52, -60), new(40, -66), new(48, -28));
        layers.Add(Curves.Closed(
            new(-62, -26), new(-30, -34), new(0, -37), new(32, -34), new(64, -26),
            new(62, -12), new(30, -22), new(0, -24), new(-28, -22), new(-60, -12)), Gold);
        // Dark inside.
        layers.Add(Curves.Closed(
            new(-56, -10), new(-28, -22), new(0, -24), new(30, -22), new(58, -10), new(57, 18), new(-55, 18)), SKColor.Parse("4A0C20"), 0.6f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-42, 10, 7), (-30, 6, 7), (-36, 14, 7), (40, 8, 7), (30, 12, 7), (46, 14, 6),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.7f), Gold.Mix(SKColors.White, 0.15f), 0.8f);
        AddTeeth(layers, -1);
        layers.Add(Polygon.Of([new(-58, 14), new(60, 14), new(55, 64), new(-53, 64)]), wood.Mix(SKColors.White, 0.06f));
        foreach (float y in (ReadOnlySpan<float>)[30, 46])
            layers.Cut(Curves.Open(new(-58, y), new(60, y)), 1);
        Fur.Lay(layers, beast.Seed, 50, 16, chance => (new SKPoint(chance.NextSingle() * 110 - 54, 18 + chance.NextSingle() * 44), 0), 1.3f);
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 38, 14), P(side, 50, 14), P(side, 46, 64), P(side, 35, 64)]), Gold);
            foreach (float y in (ReadOnlySpan<float>)[30, 44, 57])
                layers.Add(Curves.Oval(P(side, 42, 0).X, y, 2, 2), Gold.Mix(SKColors.White, 0.4f), 0.7f);
        }

        layers.Add(Polygon.Of([new(-62, 10), new(64, 10), new(62, 22), new(-60, 22)]), Gold);
        AddTeeth(layers, 1);
        AddTongue(layers);
        foreach (var (side, top, size) in (ReadOnlySpan<(float, float, float)>)[(-1, -64, 12.5f), (1, -68, 14)])
        {
            layers.Add(Tail.Along((P(side, 14, -44), 5), (P(side, 18, -54), 4.4f), (P(side, 22, top), 4)), Tongue.Mix(Dusk, 0.2f), 0.9f);
            layers.Add(Curves.Oval(P(side, 22, 0).X, top, size, size), Tongue.Mix(Dusk, 0.1f));
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.Eyes;
        BeastEye.Draw(canvas, (x, y) => P(-1, 22 + x, -64 + y), 8.6f, 2, 6.4f, colour, 0.24f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 22 + x, -68 + y), 9.8f, 2.2f, 7.4f, colour, 0.24f, beast.Glows);
    }

    private static void AddBand(Layers layers, params SKPoint[] corners) => layers.Add(Polygon.Of(corners), Gold);

    /// <param name="way">Down from the lid, or up from the chest.</param>
    private static void AddTeeth(Layers layers, int way)
    {
        for (int i = -4; i <= 4; i++)
        {
            float
                x = 1 + i * 12.4f, half = 5.6f, root = way < 0 ? -21 + i * i * 0.7f : 12,
                length = way < 0 ? 19 - MathF.Abs(i) * 1.4f : -(13 + (i & 1) * 4);
            if (way > 0 && i is 0 or 1)
                continue;
            layers.Add(Curves.Closed(
                new(x - half, root), new(x - half, root), new(x - half * 0.7f, root + length * 0.5f), new(x, root + length), new(x, root + length),
                new(x + half * 0.7f, root + length * 0.5f), new(x + half, root), new(x + half, root)), SKColor.Parse("FFF2D8"), 0.9f);
        }
    }

    private static void AddTongue(Layers layers)
    {
        layers.Add(Tail.Along((new(4, 4), 10), (new(8, 20), 12), (new(4, 38), 12), (new(14, 54), 9), (new(30, 58), 5), (new(40, 50), 1.4f)), Tongue);
        layers.Cut(Curves.Open(new(5, 6), new(9, 22), new(4, 38), new(13, 53), new(28, 57)), 1.1f, Tongue.Mix(Dusk, 0.5f));
    }
}
