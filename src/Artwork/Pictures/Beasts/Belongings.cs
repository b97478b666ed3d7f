using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>What beasts have with them who mean to be taken seriously.</summary>
internal static class Belongings
{
    /// <summary>A thick one that lies on its side, with its back to the left.</summary>
    public static void AddBook(Layers layers, float left, float right, float top, SKColor leather)
    {
        layers.Add(Polygon.Of([new(left, top), new(right, top), new(right, top + 16), new(left, top + 16)]), leather);
        layers.Add(Polygon.Of([new(left + 6, top + 3.4f), new(right + 1, top + 3.4f), new(right + 1, top + 12.6f), new(left + 6, top + 12.6f)]),
            SKColor.Parse("F0E0B8"), 0.7f);
        foreach (float y in (ReadOnlySpan<float>)[6, 8, 10])
            layers.Cut(Curves.Open(new(left + 7, top + y), new(right, top + y)), 0.4f, SKColor.Parse("B89868"));
        layers.Add(Polygon.Of([new(left - 1, top - 0.6f), new(left + 9, top - 0.6f), new(left + 9, top + 16.6f), new(left - 1, top + 16.6f)]),
            Gold, 0.7f);
    }

    /// <summary>A drawing of what somebody means to be: first a sprout, and then as large as the sheet allows.</summary>
    public static void AddPlan(Layers layers, SKRect sheet)
    {
        SKColor leaf = SKColor.Parse("3F9A4A"), pencil = SKColor.Parse("8A5A3A");
        SKPoint At(float x, float y) => new(sheet.Left + x * sheet.Width, sheet.Top + y * sheet.Height);
        layers.Add(Curves.Closed(
            At(0, 0.03f), At(0, 0.03f), At(0.5f, 0.07f), At(1, 0), At(1, 0), At(0.97f, 0.5f), At(1.02f, 1), At(1.02f, 1), At(0.5f, 0.95f),
            At(-0.02f, 1.02f), At(-0.02f, 1.02f), At(0.03f, 0.5f)), Linen.Mix(SKColors.White, 0.5f));
        layers.Cut(Curves.Open(At(0.17f, 0.82f), At(0.17f, 0.66f)), 1.8f, leaf);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Cut(Curves.Open(At(0.17f, 0.68f), At(0.17f + side * 0.045f, 0.56f), At(0.17f + side * 0.07f, 0.6f)), 2.2f, leaf);
        layers.Cut(Curves.Open(At(0.29f, 0.62f), At(0.43f, 0.62f)), 2, Red);
        layers.Cut(Curves.Open(At(0.38f, 0.53f), At(0.43f, 0.62f), At(0.43f, 0.62f), At(0.38f, 0.71f)), 2, Red);
        layers.Cut(Curves.Open(At(0.7f, 0.84f), At(0.7f, 0.5f)), 5, pencil);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(0.59f, 0.46f, 0.1f), (0.81f, 0.46f, 0.1f), (0.7f, 0.32f, 0.13f)])
            layers.Add(Curves.Oval(At(x, y), size * sheet.Width, size * sheet.Width * 0.9f), leaf, 0.7f);
        layers.Cut(Curves.Open(At(0.08f, 0.84f), At(0.5f, 0.83f), At(0.92f, 0.84f)), 1.5f, pencil);
    }

    /// <summary>Somebody's worries, tied to a stick. A small storm wants to get out.</summary>
    public static void AddBundle(Layers layers, SKPoint from, SKPoint to, SKColor cloth)
    {
        SKPoint At(float x, float y) => new(to.X - 2 + x, to.Y + y);
        layers.Add(Limb.Along((from, 2), (Limb.Towards(from, to, 1.12f), 2.2f)), Wood);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-14, -7, 8), (14, -8, 9), (0, -15, 12)])
            layers.Add(Curves.Oval(At(x, y), size, size * 0.86f), SKColor.Parse("3E4260"), 0.9f);
        layers.Add(Curves.Closed(At(-2, 4), At(2, 4), At(14, 12), At(19, 26), At(12, 39), At(-2, 42), At(-14, 38), At(-19, 26), At(-13, 12)), cloth);
        layers.Fold((At(-2, 6), At(-9, 14), At(-12, 28), 4), (At(3, 6), At(9, 14), At(12, 27), 4));
        layers.Add(Polygon.Of([At(1, 14), At(-8, 27), At(-1, 27), At(-4, 37), At(8, 23), At(1, 23), At(6, 14)]), Gold, 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Closed(At(0, 4), At(side * 8, -5), At(side * 15, -2), At(side * 12, 6), At(side * 4, 7)),
                cloth.Mix(SKColors.White, 0.14f), 0.9f);
    }

    /// <summary>A flag that flies to the left.</summary>
    public static void AddFlag(Layers layers, SKPoint foot, SKPoint top, SKColor cloth)
    {
        SKPoint At(float x, float y) => new(top.X + x, top.Y + y);
        layers.Add(Limb.Along((foot, 2.2f), (top, 1.8f)), Wood);
        layers.Add(Curves.Closed(
            At(-1, 3), At(-1, 3), At(-16, -2), At(-32, 6), At(-52, 2), At(-52, 2), At(-44, 17), At(-52, 32), At(-52, 32), At(-32, 36), At(-16, 28),
            At(-1, 33), At(-1, 33)), cloth);
        layers.Fold((At(-12, 2), At(-14, 16), At(-11, 29), 4), (At(-37, 5), At(-38, 18), At(-35, 34), 4));
        layers.Add(Curves.Oval(top.X, top.Y - 2, 3.4f, 3.4f), Gold, 0.9f);
    }
}
