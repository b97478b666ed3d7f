using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A piece of wall whose cracks have found a reason to grin.</summary>
internal sealed class WallBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("2A0A10");

    public float Foot => 56;

    public void Add(Layers layers)
    {
        var chance = new Random(beast.Seed);
        layers.Add(Polygon.Of(
        [
            new(-54, 104), new(-56, -18), new(-42, -40), new(-20, -42), new(-16, -54),
            new(22, -54), new(28, -40), new(48, -36), new(56, -8), new(54, 104),
        ]), stone.Mix(Dusk, 0.6f));
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 5; i++)
            {
                float y = -52 + row * 17, x = -66 + i * 27 + row % 2 * 13, edge = row switch { 0 => 22, 1 => 46, _ => 57 };
                float left = MathF.Max(x, -edge), right = MathF.Min(x + 25, edge);
                if (right - left < 6)
                    continue;
                float nick = chance.NextSingle() * 3;
                layers.Add(Curves.Closed(
                    new(left, y + 3), new(left, y + 1), new(left + 2, y), new(right - 3 - nick, y), new(right, y + 1 + nick), new(right, y + 13),
                    new(right - 2, y + 15), new(left + 2 + nick, y + 15), new(left, y + 12)), stone.Mix(Dusk, chance.NextSingle() * 0.22f)
                    .Mix(SKColor.Parse("C07858"), chance.NextSingle() * 0.22f), 0.8f);
            }

        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-32, -18), new(-40, -30), new(-36, -42)), (new(34, -20), new(42, -28), new(50, -26)),
            (new(-42, 16), new(-50, 10), new(-54, 18)), (new(44, 14), new(50, 22), new(55, 18)), (new(0, 44), new(-4, 52), new(3, 62)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.8f);
        // Moss on the ledge.
        layers.Add(Curves.Closed(
            [new(-17, -56), new(2, -60), new(24, -55), .. Fur.Tufts(new(23, -50), new(-16, -50), 5, 5)]), SKColor.Parse("6A8A3C"), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("FF7A28"));
        Light.Glow(canvas, new(0, 8), 56, light.Fade(0.4f));
        foreach (var points in (SKPoint[][])
        [
            [new(-10, -6), new(-36, -22), new(-34, -8), new(-24, 0)],
            [new(10, -6), new(36, -22), new(35, -8), new(24, 0)],
            [
                    new(-46, 10), new(-34, 17), new(-28, 13), new(-19, 21), new(-10, 16), new(-2, 23),
                    new(7, 16), new(16, 21), new(26, 13), new(34, 17), new(47, 9), new(40, 31), new(32, 28),
                    new(24, 41), new(14, 34), new(4, 46), new(-6, 35), new(-16, 42), new(-25, 30), new(-34, 33),
                ],
        ])
        {
            using var gap = Polygon.Of(points);
            using (var rim = Brush.Solid(Ink).Line(3.6f))
                canvas.DrawPath(gap, rim);
            using var fire = Brush.Radial(
                0, 16, 50, SKColor.Parse("FFFCE0"), SKColor.Parse("FFE070"), light, light.Mix(SKColor.Parse("A01010"), 0.6f));
            canvas.DrawPath(gap, fire);
        }
    }
}
