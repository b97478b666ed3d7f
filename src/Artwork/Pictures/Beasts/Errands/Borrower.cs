using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A coat that is held open for the right customer: watches of all sizes on one side, and on the other a whole afternoon.</summary>
internal static class Borrower
{
    private static readonly SKColor Cloth = SKColor.Parse("6A4436"), Lining = SKColor.Parse("7A3A78"), Sky = SKColor.Parse("7CC8F0"),
        Sun = SKColor.Parse("FFD048");

    /// <summary>Behind whoever wears it.</summary>
    public static void AddCoat(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Panel(side, 1), Cloth);
            layers.Add(Panel(side, 0.86f), side < 0 ? Lining : Sky, 0.9f);
            if (side < 0)
                layers.Weave(Gold.Fade(0.5f), 8);
            else
                TintAfternoon(layers);
        }

        foreach (var (x, y, size, hour) in (ReadOnlySpan<(float, float, float, float)>)[
            (-61, -3, 9.4f, 40), (-73, 19, 7, 200), (-57, 27, 8, 120), (-73, 43, 9, 300), (-56, 53, 6, 10), (-68, 70, 7.4f, 80),
        ])
            Belongings.AddWatch(layers, new(x, y), size, hour);
        AddSun(layers, new(67, 14));
    }

    /// <summary>The collar, and the hands that hold it open.</summary>
    public static void AddBefore(Layers layers, SKColor skin)
    {
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of(
            [
                P(side, 26, -22), P(side, 38, -12), P(side, 49, 4), P(side, 41, 9), P(side, 46, 16), P(side, 37, 58), P(side, 29, 26), P(side, 24, 4),
            ]), Cloth.Mix(SKColors.White, 0.12f));
            layers.Cut(Curves.Open(P(side, 41, 9), P(side, 29, 14)), 0.9f);
            for (int i = 0; i < 4; i++)
                layers.Add(Limb.Along((P(side, 86, -23 + i * 6.6f), 3.8f), (P(side, 73, -21 + i * 6.2f), 3.4f)), skin, 0.9f);
        }
    }

    private static SKPath Panel(float side, float size)
    {
        SKPoint At(float x, float y) => P(side, 52 + (x - 52) * size, 26 + (y - 26) * size);
        return Curves.Closed(
            At(14, -12), At(32, -16), At(58, -27), At(86, -31), At(86, -31), At(91, 0), At(84, 36), At(91, 84), At(91, 84), At(58, 78), At(24, 86),
            At(14, 60));
    }

    /// <summary>With a meadow, and nobody there who knows where it went.</summary>
    private static void TintAfternoon(Layers layers)
    {
        layers.Tint(Curves.Closed(new(10, 50), new(36, 40), new(60, 48), new(90, 40), new(90, 100), new(10, 100)), SKColor.Parse("7CC04A"));
        layers.Tint(Curves.Closed(new(10, 66), new(44, 60), new(70, 68), new(90, 60), new(90, 100), new(10, 100)), SKColor.Parse("5FA03C"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(56, 42), (76, 36)])
            layers.Tint([Curves.Oval(x - 6, y, 6, 3.4f), Curves.Oval(x, y - 2, 6, 5), Curves.Oval(x + 6, y, 6, 3.4f)], SKColors.White);
    }

    private static void AddSun(Layers layers, SKPoint middle)
    {
        layers.Add(Light.Star(middle, 16, 11, 12), SKColor.Parse("F8A030"), 0.8f);
        layers.Add(Curves.Oval(middle, 9.4f, 9.4f), Sun, 0.8f);
        foreach (float side in Sides)
            layers.Cut(Curves.Open(new(middle.X + side * 3.4f - 2, middle.Y - 2), new(middle.X + side * 3.4f, middle.Y),
                new(middle.X + side * 3.4f + 2, middle.Y - 2)), 1);
        layers.Cut(Curves.Open(new(middle.X - 3, middle.Y + 3), new(middle.X, middle.Y + 5.4f), new(middle.X + 3, middle.Y + 3)), 1);
        layers.AddGlow(middle, 30, Sun.Fade(0.6f));
    }
}
