using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What somebody has set fire to so far, from left to right. The next one has battlements, and a wick.</summary>
internal static class Ambition
{
    /// <summary>Where the culprit stands: on the largest candle.</summary>
    public static readonly SKMatrix Perch = SKMatrix.CreateTranslation(-22, -18).PreConcat(SKMatrix.CreateScale(0.74f, 0.74f));

    public const float Floor = 96;

    private static readonly SKColor Wax = SKColor.Parse("F8EBD0"), Stone = SKColor.Parse("A8A2BC"), Lamplight = SKColor.Parse("FFD870"),
        Wing = SKColor.Parse("B48A6C");

    private static readonly (float X, float Top, float Half)[] Candles = [(-70, 74, 6), (-52, 60, 7)];

    private static readonly SKPoint Wick = new(50, -46);

    public static void AddBehind(Layers layers)
    {
        AddTower(layers);
        foreach (var (x, top, half) in Candles)
        {
            Belongings.AddCandle(layers, x, top, half, Floor);
            layers.Add(Flame(new(x, top - 4), half * 0.15f), SKColor.Parse("FFA030"), 0.9f);
        }

        Belongings.AddCandle(layers, -21, 45, 20, Floor);
        layers.Add(Flame(Wick, 1.3f), SKColor.Parse("FF8A20"), 0.9f);
    }

    public static void DrawFires(SKCanvas canvas)
    {
        foreach (var (x, top, half) in Candles)
            Draw(new(x, top - 4), half * 0.15f);
        Draw(Wick, 1.3f);

        void Draw(SKPoint foot, float size)
        {
            Light.Glow(canvas, foot + new SKPoint(0, -8 * size), 26 * size, SKColor.Parse("FFB040").Fade(0.7f));
            using var flame = Flame(foot, size);
            using var fire = Brush.Radial(foot.X, foot.Y - 4 * size, 17 * size, SKColors.White, SKColor.Parse("FFE890"), SKColor.Parse("FF8A20"));
            canvas.DrawPath(flame, fire);
        }
    }

    private static void AddTower(Layers layers)
    {
        layers.Add(Limb.Along((Wick + new SKPoint(0, 28), 2.2f), (Wick, 2)), Ink, 0.7f);
        layers.Add(Polygon.Of([new(27, -8), new(73, -8), new(76, Floor), new(24, Floor)]), Stone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(27, 22), (64, 10), (65, 46), (27, 54), (64, 84), (27, 86)])
            layers.Cut(Curves.Open(new(x, y), new(x + 9, y), new(x + 9, y), new(x + 9, y + 6)), 1, Stone.Mix(Dusk, 0.4f));
        layers.Add(Polygon.Of([
            new(20, 2), new(20, -24), new(30, -24), new(30, -16), new(40, -16), new(40, -24), new(60, -24), new(60, -16), new(70, -16),
            new(70, -24), new(80, -24), new(80, 2),
        ]), Stone.Mix(SKColors.White, 0.16f));
        // The wax is already running.
        layers.Add(Curves.Closed(new(37, -27), new(50, -30), new(63, -27), new(66, -14), new(62, 6), new(58, -8), new(52, 14), new(46, -8),
            new(39, 0), new(35, -14)), Wax.Mix(SKColors.White, 0.5f), 0.8f);
        foreach (var (y, size) in (ReadOnlySpan<(float, float)>)[(34, 1), (71, 0.86f)])
            AddMoth(layers, new(50, y), size);
    }

    /// <summary>Nobody looks forward to it more.</summary>
    private static void AddMoth(Layers layers, SKPoint middle, float size)
    {
        using var moved = layers.Move(middle, size: size);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Closed(new(side * 2, 2), new(side * 14, 4), new(side * 17, 14), new(side * 8, 18)), Wing.Mix(Dusk, 0.2f), 0.9f);
            layers.Add(Curves.Closed(
                new(side * 2, -4), new(side * 12, -13), new(side * 25, -12), new(side * 25, -12), new(side * 20, 4), new(side * 4, 8)), Wing, 0.9f);
            layers.Tint(Curves.Oval(side * 14, -3, 4, 4.4f), Lamplight);
            layers.Tint(Curves.Oval(side * 14, -3, 2, 2.2f), Ink);
            layers.Add(Tail.Along((new(side * 3, -13), 0.9f), (new(side * 6, -19), 1.3f), (new(side * 12, -22), 0.7f)), Wing.Mix(Dusk, 0.5f), 0.6f);
        }

        layers.Add(Curves.Oval(0, 7, 5, 10), Linen, 0.9f);
        layers.Add(Curves.Oval(0, -7, 8.4f, 7.6f), Linen, 0.9f);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Oval(side * 3.8f, -8.6f, 3.2f, 3.8f), SKColors.White, 0.7f);
            layers.Tint(Curves.Oval(side * 3.8f, -10.4f, 1.8f, 2), Ink);
        }

        layers.Cut(Curves.Open(new(-3.4f, -3.4f), new(0, -0.6f), new(3.4f, -3.4f)), 1.1f);
    }

    private static SKPath Flame(SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y + y * size);
        return Curves.Closed(At(1, -32), At(1, -32), At(10, -14), At(8, -3), At(0, 1), At(-8, -3), At(-9, -13));
    }
}
