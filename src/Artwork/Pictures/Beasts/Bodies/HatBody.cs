using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wizard's hat with nobody under it but its own spells.</summary>
internal sealed class HatBody(Beast beast, SKColor felt) : IBeastBody
{
    private static readonly SKColor Dark = SKColor.Parse("160C2C"), Glove = SKColor.Parse("F4EEE8");

    public float Foot => 68;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 34, 10), P(1, 34, 10), P(1, 38, 32), P(1, 28, 58), P(1, 18, 84), P(-1, 18, 84), P(-1, 28, 58), P(-1, 38, 32)), Dark);
        layers.Add(Curves.Closed(
            new(-33, 12), new(-30, -20), new(-20, -48), new(-2, -72), new(26, -86), new(54, -80),
            new(54, -80), new(38, -70), new(34, -50), new(38, -20), new(36, 12)), felt);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-22, -42), new(-4, -38), new(10, -46)), (new(34, -52), new(20, -44), new(12, -32)),
            (new(-26, -24), new(-14, -18), new(-4, -22)), (new(2, -70), new(16, -66), new(28, -72)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.2f, felt.Mix(Dusk, 0.55f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-8, -30, 6), (18, -56, 5), (20, -24, 7), (-18, -8, 4)])
            layers.Tint(Light.Star(new(x, y), size, size * 0.42f, 5), Gold);
        layers.Add(Curves.Closed(new(-34, -4), new(0, 4), new(37, -4), new(38, 9), new(0, 17), new(-36, 9)), Gold);
        layers.Add(Polygon.Of([new(-9, -1), new(11, -1), new(11, 16), new(-9, 16)]), Gold.Mix(SKColors.White, 0.25f));
        layers.Add(Polygon.Of([new(-4, 4), new(6, 4), new(6, 11), new(-4, 11)]), felt.Mix(Dusk, 0.2f), 0.8f);
        layers.Add(Curves.Closed(
            new(-74, 22), new(-74, 22), new(-56, 6), new(-34, 4), new(0, 14), new(36, 4), new(60, 4), new(78, 16),
            new(78, 16), new(60, 24), new(34, 22), new(0, 27), new(-36, 23), new(-58, 26)), felt.Mix(SKColors.White, 0.08f));
        // Gloves that belong to nobody either.
        foreach (var (side, y) in (ReadOnlySpan<(float, float)>)[(-1, 46), (1, 40)])
        {
            layers.Add(Curves.Closed(
                P(side, 48, y + 8), P(side, 46, y - 6), P(side, 58, y - 10), P(side, 70, y - 4), P(side, 68, y + 8), P(side, 58, y + 13)), Glove);
            foreach (var (x, way) in (ReadOnlySpan<(float, float)>)[(52, -108), (59, -92), (66, -74)])
                layers.Add(Limb.Along((P(side, x, y - 4), 3.6f), (Limb.From(P(side, x, y - 4), side > 0 ? way : 180 - way, 14), 3)), Glove, 0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 14 + x, 39 + y), 6.6f, 1.8f, 4, colour, 0.24f, beast.Glows);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(60, 10, 7), (72, 22, 4), (-58, 20, 6), (-70, 32, 4), (-48, 30, 3)])
        {
            Light.Glow(canvas, new(x, y), size * 2.2f, colour.Fade(0.7f));
            Light.Glint(canvas, new(x, y), size, SKColors.White);
        }
    }
}
