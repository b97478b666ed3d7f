using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Guests, spectators and soldiers.</summary>
internal static partial class Foreground
{
    /// <summary>The last party, which is still looking for its roof.</summary>
    private static void AddRooflessHouse(Layers layers)
    {
        var lamplight = SKColor.Parse("FFD870");
        layers.Add(Polygon.Of([new(-62, 102), new(62, 102), new(62, 130), new(-62, 130)]), Wood.Mix(Dusk, 0.5f));
        foreach (var (x, number, hat) in (ReadOnlySpan<(float, int, string)>)[(-38, 2, "4A90D8"), (-4, 1, "F0C04A"), (34, 4, "E8608A")])
            new Guest(layers, new(x, 114), 1.1f, number).Add(SKColor.Parse(hat));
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

    /// <summary>Across a racecourse, from one edge of the frame to the other.</summary>
    public static void AddTape(Layers layers)
    {
        using var level = layers.Straighten();
        layers.IsLoose = true;
        layers.Add(Curves.Closed(new(-180, 10), new(-180, 10), new(-60, 58), new(0, 80), new(40, 84), new(90, 76), new(200, 46), new(200, 46),
            new(200, 57), new(200, 57), new(90, 87), new(40, 95), new(0, 91), new(-60, 69), new(-180, 21), new(-180, 21)), SKColors.White);
        for (int i = 0; i < 17; i++)
            layers.Tint(Polygon.Of([new(-176 + i * 22, 0), new(-165 + i * 22, 0), new(-168 + i * 22, 110), new(-179 + i * 22, 110)]), Red);
        layers.IsLoose = false;
    }

    /// <summary>At the rail of a racecourse.</summary>
    private static void AddSpectators(Layers layers)
    {
        for (int i = 0; i < 6; i++)
            new Guest(layers, new(-60 + i * 29, 150 - i % 2 * 4), 1.1f, i + 1).Add();
        layers.Add(Polygon.Of([new(-140, 152), new(180, 152), new(180, Legs.Foot), new(-140, Legs.Foot)]), SKColor.Parse("2E5A9A"));
        layers.Add(Polygon.Of([new(-140, 146), new(180, 146), new(180, 158), new(-140, 158)]), Linen);
        for (int i = 0; i < 12; i++)
            layers.Tint(Polygon.Of([new(-140 + i * 28, 144), new(-126 + i * 28, 144), new(-126 + i * 28, 160), new(-140 + i * 28, 160)]), Red);
    }

    /// <summary>Smaller tempers, who have joined up, too, each with what there was in the kitchen.</summary>
    private static void AddRecruits(Layers layers)
    {
        AddRecruit(layers, new(-58, 137), 0.86f, 0);
        AddRecruit(layers, new(62, 139), 0.8f, 1);
        AddRecruit(layers, new(2, 140), 0.92f, 2);
    }

    private static void AddRecruit(Layers layers, SKPoint foot, float size, int number)
    {
        using var moved = layers.Move(foot, size: size);
        AddWeapon(layers, number);
        foreach (var (grown, colour) in (ReadOnlySpan<(float, string)>)[(1, "F2642C"), (0.7f, "FFC84A")])
        {
            SKPoint At(float x, float y) => new(x * grown, y < -10 ? y * grown : y);
            float lean = number * 5 - 5;
            layers.Add(Curves.Closed(At(-16, 60), At(-24, 14), new(-21, -8), At(-30, -32 - lean), At(-30, -32 - lean), At(-13, -24),
                At(lean - 4, -60), At(lean - 4, -60), At(12, -28), At(29, -40 + lean), At(29, -40 + lean), new(22, -8), At(24, 14), At(16, 60)),
                SKColor.Parse(colour), grown < 1 ? 0 : 1);
        }

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Oval(side * 7, 3, 4.6f, number == 1 ? 5.4f : 4), SKColors.White, 0.7f);
            layers.Tint(Curves.Oval(side * 7 + 1 - number, 3.6f, 2, 2.4f), Ink);
            layers.Pen((new(side * 15, -7), new(side * 8, -4), new(side * 2, 1 - number % 2 * 5), 3));
        }

        AddScowl(layers, number);
        AddPot(layers, number);
    }

    private static void AddWeapon(Layers layers, int number)
    {
        layers.Add(Limb.Along((new(25, 40), 1.9f), (new(25, -44), 1.7f)), Wood, 0.9f);
        if (number == 0)
        {
            foreach (float tine in (ReadOnlySpan<float>)[-6, 0, 6])
                layers.Add(Limb.Along((new(25, -42), 1.4f), (new(25 + tine, -48), 1.4f), (new(25 + tine, -62), 0.9f)), Steel, 0.8f);
        }
        else if (number == 1)
        {
            layers.Add(Curves.Oval(25, -52, 7, 10), Wood.Mix(SKColors.White, 0.2f));
        }
        else
        {
            layers.Add(Polygon.Of([new(17, -42), new(33, -42), new(31, -62), new(19, -62)]), Steel);
        }
    }

    /// <summary>A pout, a roar or clenched teeth.</summary>
    private static void AddScowl(Layers layers, int number)
    {
        if (number == 0)
        {
            layers.Pen((new(-6, 17), new(0, 11), new(6, 17), 2.6f));
            return;
        }

        layers.Add(number == 1 ? Curves.Oval(0, 17, 5.4f, 6.4f) : Curves.Closed(new(-9, 18), new(-8, 11), new(8, 11), new(9, 18), new(0, 17)),
            number == 1 ? SKColor.Parse("8A2434") : SKColors.White, 0.9f);
        if (number == 2)
        {
            foreach (float x in (ReadOnlySpan<float>)[-3.4f, 0, 3.4f])
                layers.Cut(Curves.Open(new(x, 11), new(x, 18)), 0.8f);
        }
    }

    /// <summary>For a helmet: a bowl, a saucepan or a colander.</summary>
    private static void AddPot(Layers layers, int number)
    {
        if (number == 1)
            layers.Add(Limb.Along((new(-16, -18), 2), (new(-38, -23), 2.4f)), Leather, 0.9f);
        float high = number == 1 ? -26 : -32;
        layers.Add(number == 1 ? Polygon.Of([new(-18, -8), new(-17, high), new(17, high), new(18, -8)])
            : Curves.Closed(new(-18, -8), new(-18, -8), new(-15, -24), new(0, high), new(15, -24), new(18, -8), new(18, -8), new(0, -11)),
            number == 2 ? SKColor.Parse("4A90D8") : Steel);
        if (number == 2)
            layers.Tint(((SKPoint[])[new(-9, -17), new(0, -18), new(9, -17), new(-5, -23), new(5, -23)])
                .Select(hole => Curves.Oval(hole, 1.5f, 1.5f)), Ink);
        layers.Trim(Curves.Open(new(-19, -9), new(0, -12), new(19, -9)), 3, number == 0 ? Gold : Linen);
    }

    /// <summary>Those of children on their way home, hand in hand.</summary>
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
            layers.Tint(Curves.Oval(At(side * 4.6f, 40), 3.4f * size, (number % 3 == 2 ? 1.4f : 4) * size), SKColor.Parse("FFF2B0"));
            layers.Tint(Curves.Oval(At(side * 4.6f + 0.8f, 39.4f), 1.3f * size, 1.8f * size), Ink);
        }

        layers.Add(Curves.Closed(
            At(-13, 45), At(0, 48), At(13, 45), At(11, 54), At(4, 64), At(16, 66), At(20, 56), At(20, 56), At(22, 70), At(8, 76), At(-8, 66),
            At(-12, 54)), cap);
        layers.Add(Curves.Oval(At(20, 54), 3.6f * size, 3.6f * size), Linen, 0.8f);
    }

    /// <summary>Two soldiers with one white flag.</summary>
    private static void AddVanquished(Layers layers)
    {
        layers.Add(Limb.Along((new(-62, 180), 1.5f), (new(-56, 118), 1.5f)), Wood, 0.9f);
        layers.Add(Curves.Closed(
            new(-56, 118), new(-56, 118), new(-42, 124), new(-26, 118), new(-26, 118), new(-29, 140), new(-29, 140), new(-44, 146), new(-58, 140),
            new(-58, 140)), Linen.Mix(SKColors.White, 0.5f));
        new Guest(layers, new(-36, 180), 1.4f, 1).Add(isLost: true, hasHelmet: true);
        new Guest(layers, new(48, 181), 1.4f, 2).Add(isLost: true, hasHelmet: true);
    }

    /// <summary>The neighbours, who take the house with them.</summary>
    private static void AddRemoval(Layers layers)
    {
        layers.Add(Polygon.Of([new(-140, 168), new(140, 168), new(140, Legs.Foot), new(-140, Legs.Foot)]), SKColor.Parse("5A4258"));
        Countryside.AddCottage(layers, new(34, 142), 2.1f);
        layers.Add(Polygon.Of([new(2, 146), new(72, 146), new(70, 155), new(4, 155)]), Wood);
        layers.Add(Limb.Along((new(4, 150), 2.2f), (new(-24, 146), 2)), Wood);
        foreach (float x in (ReadOnlySpan<float>)[16, 58])
        {
            layers.Add(Curves.Oval(x, 161, 11, 11), Wood.Mix(Dusk, 0.25f));
            layers.Add(Curves.Oval(x, 161, 7, 7), Wood.Mix(Dusk, 0.6f), 0.8f);
            foreach (float way in (ReadOnlySpan<float>)[20, 80, 140])
                layers.Cut(Curves.Open(Limb.From(new(x, 161), way, -8), Limb.From(new(x, 161), way, 8)), 1.8f, Wood);
        }

        new Guest(layers, new(-34, 160), 1.5f, 4).Add(isLost: true);
        new Guest(layers, new(-70, 162), 1.4f, 2).Add(isLost: true);
    }

    /// <summary>Guests at a table, who have heard that one before.</summary>
    private static void AddScoffers(Layers layers)
    {
        foreach (var (x, number) in (ReadOnlySpan<(float, int)>)[(-62, 1), (-18, 5), (26, 9), (68, 13)])
            new Guest(layers, new(x, 166), 1.5f, number).Add();
        layers.Add(Polygon.Of([new(-140, 162), new(140, 162), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
    }

    /// <summary>Three mice, and the cheese that it is all about.</summary>
    private static void AddDairy(Layers layers)
    {
        SKColor rind = SKColor.Parse("C8443C"), cheese = SKColor.Parse("F8CC50");
        foreach (float x in (ReadOnlySpan<float>)[-66, -40, 62])
            Farmyard.AddMouse(layers, new(x, 156), 1.25f);
        layers.Add(Curves.Closed(new(-16, 126), new(-16, 126), new(-16, 154), new(10, 162), new(36, 154), new(36, 126), new(36, 126)), rind);
        layers.Add(Curves.Oval(10, 126, 26, 8), rind.Mix(SKColors.White, 0.2f));
        layers.Add(Polygon.Of([new(10, 126), new(36, 127), new(36, 153), new(10, 162)]), cheese, 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(17, 138, 3), (28, 136, 2.2f), (24, 148, 3)])
            layers.Add(Curves.Oval(x, y, size * 0.8f, size), cheese.Mix(Wood, 0.5f), 0.6f);
        layers.Add(Polygon.Of([new(-140, 152), new(140, 152), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        layers.Trim(Curves.Open(new(-140, 155), new(140, 155)), 5, Gold);
    }

    /// <summary>Soldiers at tea, who do as they were told.</summary>
    private static void AddElevenses(Layers layers)
    {
        var china = SKColor.Parse("F4F0FF");
        foreach (var (x, number) in (ReadOnlySpan<(float, int)>)[(-66, 1), (-22, 6), (22, 9), (66, 5)])
            new Guest(layers, new(x, 158), 1.45f, number).Add(hasHelmet: true);
        layers.Add(Polygon.Of([new(-140, 150), new(140, 150), new(140, Legs.Foot), new(-140, Legs.Foot)]), Linen);
        layers.Trim(Curves.Open(new(-140, 153), new(140, 153)), 4, Red);
        foreach (float x in (ReadOnlySpan<float>)[-46, -2, 42])
        {
            layers.Add(Curves.Closed(
                new(x - 8, 142), new(x - 8, 142), new(x + 8, 142), new(x + 8, 142), new(x + 6, 152), new(x - 6, 152)), china, 0.9f);
            layers.Add(Curves.Oval(x, 154, 11, 2.4f), china, 0.8f);
        }
    }

    /// <summary>Pawns, who follow their bishop aslant.</summary>
    private static void AddFlock(Layers layers)
    {
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-78, 0.9f), (-40, 1), (36, 1), (76, 0.9f)])
        {
            using var moved = layers.Move(new(x, 176), 22);
            Chessmen.AddPawn(layers, default, size, SKColor.Parse("E8DCC8"));
        }
    }
}
