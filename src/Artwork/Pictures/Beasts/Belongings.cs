using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>What beasts and people have with them.</summary>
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

    /// <summary>Somebody's worries, tied up in a cloth. A small storm wants to get out.</summary>
    /// <param name="knot">Where it is held.</param>
    public static void AddBundle(Layers layers, SKPoint knot, SKColor cloth)
    {
        SKPoint At(float x, float y) => knot + new SKPoint(x, y);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-21, 13, 7), (21, 12, 8), (-13, 9, 8), (13, 8, 9)])
            layers.Add(Curves.Oval(At(x, y), size, size * 0.86f), SKColor.Parse("3E4260"), 0.9f);
        layers.Add(Curves.Closed(At(-2, 2), At(2, 2), At(15, 14), At(21, 29), At(13, 43), At(0, 46), At(-13, 43), At(-21, 29), At(-15, 14)), cloth);
        layers.Fold((At(-2, 6), At(-9, 16), At(-13, 30), 4), (At(3, 6), At(9, 16), At(13, 30), 4));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-8, 20), (6, 17), (0, 31)])
            layers.Add(Curves.Closed(At(x, y - 5), At(x, y - 5), At(x + 4, y + 3), At(x, y + 7), At(x - 4, y + 3)), SKColor.Parse("8AD0F8"), 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Closed(At(0, 4), At(side * 8, -5), At(side * 17, -3), At(side * 13, 6), At(side * 4, 7)),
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

    /// <summary>One with a gold button, its toe to the left.</summary>
    /// <param name="sole">Its middle.</param>
    public static void AddSlipper(Layers layers, SKPoint sole, float size, SKColor leather)
    {
        using var moved = layers.Move(sole, size: size);
        layers.Add(Curves.Closed(new(-6, -13), new(-2, -18), new(12, -21), new(21, -22), new(20, -8), new(0, -6)), leather.Mix(Dusk, 0.6f));
        layers.Add(Polygon.Of([new(9, -6), new(21, -6), new(20, 2), new(11, 2)]), leather.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(
            new(22, -23), new(22, -23), new(23, -12), new(22, -3), new(22, -3), new(8, -3), new(0, 1), new(-20, 1), new(-29, -4), new(-27, -9),
            new(-17, -12), new(-7, -17), new(-7, -17), new(0, -10), new(12, -12)), leather);
        layers.Add(Curves.Oval(-12, -12, 4, 4), Gold, 0.8f);
    }

    /// <param name="foot">The middle of its lower edge.</param>
    public static void AddCrown(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        layers.Add(Polygon.Of([At(-14, 0), At(-19, 20), At(-8, 12), At(0, 29), At(8, 12), At(19, 20), At(14, 0), At(0, -4)]), Gold);
        layers.Add(Curves.Oval(At(0, 9), 3.2f * size, 3.8f * size), Red.Mix(SKColors.White, 0.2f), 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-19, 21), (0, 30), (19, 21)])
            layers.Add(Curves.Oval(At(x, y), 2.4f * size, 2.4f * size), Gold, 0.8f);
    }

    /// <summary>A thick one that has run down a little, without its flame.</summary>
    /// <param name="low">Where it stands.</param>
    public static void AddCandle(Layers layers, float x, float top, float half, float low)
    {
        var wax = SKColor.Parse("F8EBD0");
        layers.Add(Limb.Along((new(x, top + 2), 1), (new(x, top - 6), 1)), Ink, 0.5f);
        layers.Add(Polygon.Of([new(x - half, top), new(x + half, top), new(x + half, low), new(x - half, low)]), wax);
        layers.Add(Curves.Closed(
            new(x - half - 1.6f, top - 1.4f), new(x, top - 3), new(x + half + 1.6f, top - 1.4f), new(x + half + 1.4f, top + 12),
            new(x + half * 0.6f, top + 5), new(x + half * 0.2f, top + 20), new(x - half * 0.3f, top + 5), new(x - half - 1.4f, top + 16)),
            wax.Mix(SKColors.White, 0.5f), 0.8f);
    }

    /// <summary>Of tea, with its saucer.</summary>
    public static void AddCup(Layers layers, SKPoint foot, float size, SKColor band)
    {
        var china = SKColor.Parse("F8F4FA");
        using var moved = layers.Move(foot, size: size);
        layers.Add(Tail.Along((new(12, -18), 2.6f), (new(21, -16), 2.6f), (new(19, -6), 2.6f), (new(8, -4), 2.4f)), china, 0.9f);
        layers.Add(Curves.Closed(
            new(-17, -24), new(-17, -24), new(15, -24), new(15, -24), new(13, -8), new(5, 0), new(-7, 0), new(-15, -8)), china);
        layers.Trim(Curves.Open(new(-19, -14), new(-1, -11), new(17, -14)), 3, band);
        layers.Add(Curves.Oval(-1, -24, 16, 4), SKColor.Parse("B0622A"), 0.9f);
        layers.Add(Curves.Oval(-1, 3, 23, 4.4f), china);
    }

    /// <summary>For those who have fought.</summary>
    /// <param name="way">In degrees.</param>
    public static void AddPlaster(Layers layers, SKPoint middle, float way, float size)
    {
        layers.Add(Limb.Along((Limb.From(middle, way, -8 * size), 3.6f * size), (Limb.From(middle, way, 8 * size), 3.6f * size)),
            SKColor.Parse("F4C8A0"), 0.9f);
        layers.Tint(Limb.Along((Limb.From(middle, way, -2 * size), 2.6f * size), (Limb.From(middle, way, 2 * size), 2.6f * size)),
            SKColor.Parse("FFF0DC"));
    }

    /// <summary>It hangs from something.</summary>
    /// <param name="hour">In degrees, where its short hand points.</param>
    public static void AddWatch(Layers layers, SKPoint middle, float size, float hour)
    {
        layers.Add(Limb.Along((new(middle.X, middle.Y - size * 1.7f), 0.9f), (new(middle.X, middle.Y - size), 1)), Gold, 0.7f);
        layers.Add(Curves.Oval(middle.X, middle.Y - size * 1.15f, size * 0.26f, size * 0.26f), Gold, 0.8f);
        layers.Add(Curves.Oval(middle, size, size), Gold, 0.9f);
        layers.Add(Curves.Oval(middle, size * 0.76f, size * 0.76f), Linen, 0.7f);
        layers.Cut(
            Enumerable.Range(0, 12).Select(i => Curves.Open(Limb.From(middle, i * 30, size * 0.58f), Limb.From(middle, i * 30, size * 0.68f))), 0.9f);
        layers.Cut(Curves.Open(middle, Limb.From(middle, hour, size * 0.4f)), 1.5f);
        layers.Cut(Curves.Open(middle, Limb.From(middle, hour * 3, size * 0.6f)), 1.1f);
    }

    /// <summary>Of plush, for those who are larger than all else and sleep badly.</summary>
    /// <param name="bandage">Around its head, if any.</param>
    public static void AddBear(Layers layers, SKPoint middle, float size, SKColor plush, SKColor? bandage = null)
    {
        using var moved = layers.Move(middle, size: size);
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            layers.Add(Curves.Oval(side * 13, -28, 6.4f, 6.4f), plush);
            layers.Tint(Curves.Oval(side * 13, -27, 3.2f, 3.2f), plush.Mix(Linen, 0.5f));
            layers.Add(Limb.Along((new(side * 8, 22), 7), (new(side * 16, 30), 7)), plush);
        }

        layers.Add(Curves.Oval(0, 10, 16, 18), plush);
        layers.Add(Curves.Oval(0, 12, 9.6f, 11), plush.Mix(Linen, 0.5f), 0.7f);
        layers.Add(Curves.Oval(0, -15, 17.4f, 15), plush.Mix(SKColors.White, 0.06f));
        if (bandage is { } cloth)
        {
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(-26, -20), (-20, -27)])
                layers.Trim(Curves.Open(new(-20, from), new(20, to)), 4, cloth);
        }

        foreach (float side in (ReadOnlySpan<float>)[1, -1])
            layers.Tint(Curves.Oval(side * 7.4f, -17, 2, 2.3f), Ink);
        layers.Add(Curves.Oval(0, -9, 7.4f, 5.8f), plush.Mix(Linen, 0.6f), 0.8f);
        layers.Tint(Curves.Oval(0, -11.4f, 2.8f, 2), Ink);
    }
}
