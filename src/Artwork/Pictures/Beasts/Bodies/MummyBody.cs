using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Somebody under bandages, of whom only the eyes are left.</summary>
internal sealed class MummyBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("3A2040");

    private readonly SKColor linen = beast.ColourOf("pale", SKColor.Parse("E8DAB8"));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 20, 34), P(side, 46, 30), P(side, 62, 48), P(side, 64, 112), P(side, 20, 112)), linen.Mix(Shade, 0.2f));
        layers.Add(Curves.Closed([.. Mirror((14, 22), (34, 34), (44, 56), (42, 112))]), linen.Mix(Shade, 0.12f));
        AddBands(layers, [(30, 40, -46, 48), (44, 52, 50, -44), (52, 64, -60, 60), (66, 74, 60, -56), (88, 80, -60, 60), (92, 104, 60, -56)], 11);
        // Loose ends.
        layers.Add(Tail.Along((new(30, -10), 5), (new(46, -4), 4.4f), (new(54, 12), 4), (new(66, 16), 3.4f)), linen, 0.9f);
        layers.Add(Tail.Along((new(-26, 20), 4.6f), (new(-42, 24), 4), (new(-50, 38), 3.4f)), linen, 0.9f);
        layers.Add(Curves.Closed([.. Mirror((12, -50), (29, -42), (33, -18), (29, 8), (18, 28), (8, 32))]), linen.Mix(Shade, 0.16f));
        AddBands(layers, [(-44, -37, -40, 40), (-34, -40, -42, 42), (-30, -24, -44, 44)], 10);
        layers.Tint(Curves.Closed(
            P(-1, 40, -19), P(-1, 14, -23), P(1, 0, -18), P(1, 14, -23), P(1, 40, -19),
            P(1, 40, -3), P(1, 14, 2), P(1, 0, -3), P(-1, 14, 2), P(-1, 40, -3)), Ink);
        AddBands(layers, [(26, 18, -40, 40), (12, 20, -42, 42), (5, 2, -44, 44)], 10);
        layers.Add(Tail.Along((new(-32, -30), 4.6f), (new(-8, -20), 5), (new(6, -4), 5), (new(33, 8), 4.6f)), linen.Mix(SKColors.White, 0.1f), 0.9f);
        if (!beast.Has("nurse"))
            return;
        layers.Add(Curves.Closed(
            new(-31, -34), new(-31, -34), new(-35, -60), new(-18, -68), new(1, -64), new(20, -68),
            new(37, -60), new(33, -34), new(33, -34), new(1, -42)), SKColor.Parse("F4EEF0"));
        layers.Cut(Curves.Open(new(-32, -42), new(1, -51), new(34, -42)), 1);
        foreach (var (across, down) in (ReadOnlySpan<(float, float)>)[(3, 8.6f), (8.6f, 3)])
            layers.Add(Polygon.Of(
                [new(1 - across, -57 - down), new(1 + across, -57 - down), new(1 + across, -57 + down), new(1 - across, -57 + down)]), own, 0);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8C040"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 14 + x, -9 + y), 7, 1.8f, 4.8f, colour, 0.24f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 16 + x, -12 + y), 6.6f, 1.8f, 4.4f, colour, 0.24f, beast.Glows);
    }

    /// <summary>Each from its height at the left to that at the right, across the piece that was added last.</summary>
    private void AddBands(Layers layers, ReadOnlySpan<(float Left, float Right, float From, float To)> bands, float wide)
    {
        foreach (var (left, right, from, to) in bands)
        {
            SKPoint a = new(MathF.Min(from, to), left), b = new(MathF.Max(from, to), right), middle = new((a.X + b.X) / 2, (left + right) / 2 + 4);
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, wide + 2), b + new SKPoint(0, wide + 2),
                middle + new SKPoint(0, wide + 2), a + new SKPoint(0, wide + 2), a + new SKPoint(0, wide + 2)), Shade.Mix(linen, 0.25f));
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, wide), b + new SKPoint(0, wide),
                middle + new SKPoint(0, wide), a + new SKPoint(0, wide), a + new SKPoint(0, wide)), linen);
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, 2), b + new SKPoint(0, 2),
                middle + new SKPoint(0, 2), a + new SKPoint(0, 2), a + new SKPoint(0, 2)), SKColors.White.Fade(0.5f));
        }
    }
}
