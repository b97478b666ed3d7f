using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Guests, spectators and soldiers.</summary>
internal static partial class Foreground
{
    /// <summary>The last party, which still looks for its roof.</summary>
    private static void AddRooflessHouse(Layers layers)
    {
        SKColor lamplight = SKColor.Parse("FFD870");
        layers.Add(Polygon.Of([new(-62, 102), new(62, 102), new(62, 130), new(-62, 130)]), Wood.Mix(Dusk, 0.5f));
        foreach (var (x, number, hat) in (ReadOnlySpan<(float, int, string)>)[(-38, 2, "4A90D8"), (-4, 1, "F0C04A"), (34, 4, "E8608A")])
            Countryside.AddGuest(layers, new(x, 114), 1.1f, number, SKColor.Parse(hat));
        layers.Add(Polygon.Of(
        [
            new(-68, 108), new(-54, 113), new(-42, 107), new(-28, 114), new(-12, 108), new(4, 114), new(20, 107), new(36, 113), new(52, 107),
            new(68, 112), new(68, Legs.Foot), new(-68, Legs.Foot),
        ]), Linen);
        foreach (float x in (ReadOnlySpan<float>)[-44, -10, 24])
        {
            layers.Add(Polygon.Of([new(x, 126), new(x + 18, 126), new(x + 18, 146), new(x, 146)]), lamplight, 0.9f);
            layers.Cut(Curves.Open(new(x + 9, 126), new(x + 9, 146)), 0.9f);
            layers.AddGlow(new(x + 9, 136), 16, lamplight.Fade(0.6f));
        }
    }

    /// <summary>At the rail of a racecourse.</summary>
    private static void AddSpectators(Layers layers)
    {
        for (int i = 0; i < 7; i++)
            Countryside.AddGuest(layers, new(-92 + i * 32, 150 - i % 2 * 4), 1.1f, i + 1);
        layers.Add(Polygon.Of([new(-140, 152), new(140, 152), new(140, Legs.Foot), new(-140, Legs.Foot)]), SKColor.Parse("2E5A9A"));
        layers.Add(Polygon.Of([new(-140, 146), new(140, 146), new(140, 158), new(-140, 158)]), Linen);
        for (int i = 0; i < 10; i++)
            layers.Tint(Polygon.Of([new(-140 + i * 28, 144), new(-126 + i * 28, 144), new(-126 + i * 28, 160), new(-140 + i * 28, 160)]), Red);
    }

    /// <summary>Smaller tempers, who have joined up, too.</summary>
    private static void AddRecruits(Layers layers)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-60, 137, 0.86f), (62, 137, 0.86f), (1, 138, 0.96f)])
            AddRecruit(layers, new(x, y), size);
    }

    private static void AddRecruit(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y + y * size);
        layers.Add(Limb.Along((At(20, 20), 1.8f), (At(20, -50), 1.6f)), Wood, 0.9f);
        layers.Add(Polygon.Of([At(16, -50), At(20, -64), At(24, -50)]), Steel, 0.9f);
        foreach (var (grown, colour) in (ReadOnlySpan<(float, string)>)[(1, "F2642C"), (0.7f, "FFC84A")])
            layers.Add(Curves.Closed(At(-16 * grown, 60), At(-24 * grown, 14), At(-21 * grown, -8), At(-30 * grown, -32 * grown),
                At(-30 * grown, -32 * grown), At(-13 * grown, -24 * grown), At(-4 * grown, -60 * grown), At(-4 * grown, -60 * grown),
                At(12 * grown, -28 * grown), At(29 * grown, -40 * grown), At(29 * grown, -40 * grown), At(22 * grown, -8), At(24 * grown, 14),
                At(16 * grown, 60)), SKColor.Parse(colour), grown < 1 ? 0 : 1);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Tint(Curves.Oval(At(side * 6, 0).X, At(0, 4).Y, 2.6f * size, 3.2f * size), Ink);
            layers.Pen((At(side * 13, -5), At(side * 7, -3), At(side * 2, 1), 2.8f * size));
        }

        layers.Pen((At(-6, 16), At(0, 10), At(6, 16), 2.2f * size));
        layers.Add(Curves.Closed(At(-18, -8), At(-18, -8), At(-14, -23), At(0, -28), At(14, -23), At(18, -8), At(18, -8), At(0, -12)), Steel);
        layers.Trim(Curves.Open(At(-19, -9), At(0, -14), At(19, -9)), 3, Gold);
    }

    /// <summary>On their way home, hand in hand.</summary>
    private static void AddShadows(Layers layers)
    {
        for (int i = 0; i < 5; i++)
            AddShadow(layers, new(-66 + i * 34, 160), i % 2 == 0 ? 0.74f : 0.86f, i);
    }

    /// <summary>That of a child, in its nightcap.</summary>
    public static void AddShadow(Layers layers, SKPoint foot, float size, int number)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        SKColor shade = SKColor.Parse("3A2F6A"), cap = SKColor.Parse(((string[])["D2506A", "4A90D8", "5FAF6A", "F0C04A", "9A6AC8"])[number % 5]);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Tail.Along((At(side * 6, 24), 4 * size), (At(side * 15, 18), 3.4f * size), (At(side * 19, 13), 3 * size)), shade, 0);
            layers.Add(Limb.Along((At(side * 5, 10), 4 * size), (At(side * 6, 0), 3.6f * size)), shade, 0);
        }

        layers.Add(Curves.Closed(
            At(-10, 6), At(10, 6), At(12, 20), At(9, 30), At(13, 40), At(8, 52), At(-8, 52), At(-13, 40), At(-9, 30), At(-12, 20)), shade, 0);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Tint(Curves.Oval(At(side * 4.6f, 0).X, At(0, 40).Y, 3.4f * size, (number % 3 == 2 ? 1.4f : 4) * size), SKColor.Parse("FFF2B0"));
            layers.Tint(Curves.Oval(At(side * 4.6f + 0.8f, 0).X, At(0, 39.4f).Y, 1.3f * size, 1.8f * size), Ink);
        }

        layers.Add(Curves.Closed(
            At(-13, 45), At(0, 48), At(13, 45), At(11, 54), At(4, 64), At(16, 66), At(20, 56), At(20, 56), At(22, 70), At(8, 76), At(-8, 66),
            At(-12, 54)), cap);
        layers.Add(Curves.Oval(At(20, 0).X, At(0, 54).Y, 3.6f * size, 3.6f * size), Linen, 0.8f);
    }

    /// <summary>One gives up for both.</summary>
    private static void AddVanquished(Layers layers)
    {
        layers.Add(Limb.Along((new(-62, 180), 1.5f), (new(-56, 118), 1.5f)), Wood, 0.9f);
        layers.Add(Curves.Closed(
            new(-56, 118), new(-56, 118), new(-42, 124), new(-26, 118), new(-26, 118), new(-29, 140), new(-29, 140), new(-44, 146), new(-58, 140),
            new(-58, 140)), Linen.Mix(SKColors.White, 0.5f));
        Countryside.AddGuard(layers, new(-36, 180), 1.4f, 1);
        Countryside.AddGuard(layers, new(48, 181), 1.4f, 2);
    }
}
