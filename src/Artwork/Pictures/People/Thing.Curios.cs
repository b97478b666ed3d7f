using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What nobody expects in a hand.</summary>
internal static partial class Thing
{
    /// <summary>Picked with its roots, as others pick flowers, and with a ribbon.</summary>
    private static void AddAppleTree(Layers layers)
    {
        SKColor leaves = SKColor.Parse("5FA03C"), bark = Wood.Mix(Dusk, 0.2f);
        foreach (float x in (ReadOnlySpan<float>)[-14, -5, 5, 14])
            layers.Add(Tail.Along((new(x * 0.4f, 12), 3.4f), (new(x * 0.8f, 24), 2.4f), (new(x * 1.4f, 36), 0.6f)), bark, 0.9f);
        layers.Add(Curves.Closed(new(-15, 15), new(-7, 9), new(7, 9), new(15, 15), new(12, 25), new(0, 29), new(-12, 25)), Leather);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Limb.Along((new(0, -18), 3.4f), (new(side * 15, -34), 2)), bark);
        layers.Add(Limb.Along((new(0, 16), 5.4f), (new(0, -22), 4), (new(0, -40), 2.6f)), bark);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-19, -42, 13), (19, -42, 13), (-10, -57, 13), (11, -57, 13), (0, -46, 14),
        ])
            Foliage.AddClump(layers, 7, x, y, size, leaves.Mix(SKColors.White, (x + 20) * 0.005f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-20, -40), (-8, -56), (3, -42), (12, -60), (21, -44)])
            layers.Add(Curves.Oval(x, y, 3.6f, 3.6f), Red, 0.8f);
        AddRibbon(layers, new(0, -19), 1, SKColor.Parse("F0C04A"));
    }

    /// <summary>It is ahead by a nose.</summary>
    private static void AddRacingMoon(Layers layers)
    {
        var shine = SKColor.Parse("F8E8A0");
        layers.Add(Curves.Closed(
            new(20, -44), new(20, -44), new(-12, -42), new(-38, -22), new(-42, 6), new(-30, 32), new(-4, 44), new(24, 38), new(24, 38), new(10, 32),
            new(15, 24), new(6, 19), new(14, 14), new(7, 8), new(34, 6), new(30, -3), new(8, -9), new(4, -18), new(6, -32)), shine);
        layers.Bloom(new(-12, 14), 11, 8, SKColor.Parse("F07858").Fade(0.7f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-30, 6, 4), (-24, 24, 3), (-8, 34, 2.6f)])
            layers.Tint(Curves.Oval(x, y, size, size * 0.9f), shine.Mix(Wood, 0.3f));
        layers.Trim(Curves.Open(new(-44, -12), new(-20, -24), new(10, -20)), 8, Red);
        layers.Add(Curves.Oval(-4, -7, 6, 7), SKColors.White, 0.9f);
        layers.Tint(Curves.Oval(-1.4f, -6, 3, 4), Ink);
        layers.Pen((new(8, 19), new(-2, 24), new(-12, 18), 2));
        layers.IsLoose = true;
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-20, -48), (-35, -38)])
            layers.Add(Curves.Closed(new(x - 6, y - 3), new(x - 6, y - 3), new(x + 3, y - 3), new(x + 4, y + 3), new(x - 1, y + 4)),
                SKColor.Parse("8AD0F8"), 0.8f);
        layers.IsLoose = false;
    }

    /// <summary>For deep puddles. It hangs by its loop.</summary>
    private static void AddBoot(Layers layers, SKPoint loop, float turn, SKColor colour)
    {
        using var moved = layers.Move(loop, turn);
        layers.Add(Curves.Closed(new(-10, 2), new(-10, 2), new(9, 2), new(9, 2), new(8, 24), new(12, 34), new(26, 38), new(30, 50), new(30, 50),
            new(-10, 50), new(-10, 50), new(-8, 28)), colour);
        layers.Tint(Curves.Closed(new(-5, 12), new(-3, 12), new(-2, 34), new(-5, 34)), SKColors.White.Fade(0.5f));
        layers.Trim(Curves.Open(new(-12, 5), new(12, 5)), 4.4f, Linen);
        layers.Add(Polygon.Of([new(-11, 47), new(31, 47), new(30, 54), new(10, 54), new(8, 52), new(2, 52), new(0, 55), new(-11, 55)]), Linen, 0.9f);
    }

    /// <summary>It was about to strike, but somebody has tied up the bird's beak.</summary>
    private static void AddCuckooClock(Layers layers)
    {
        var middle = new SKPoint(0, -18);
        layers.Add(Polygon.Of([new(-22, 2), new(22, 2), new(20, -42), new(0, -72), new(-20, -42)]), Wood);
        layers.Add(Curves.Oval(0, -18, 18, 18), Gold);
        layers.Add(Curves.Oval(0, -18, 15, 15), Linen, 0.8f);
        for (int hour = 0; hour < 12; hour++)
            layers.Cut(Curves.Open(Limb.From(middle, hour * 30, hour % 3 == 0 ? 10.6f : 12), Limb.From(middle, hour * 30, 13.4f)), 1.2f);
        layers.Cut(Curves.Open(middle, Limb.From(middle, -90, 8.4f)), 2.8f);
        layers.Cut(Curves.Open(middle, Limb.From(middle, -116, 12.6f)), 1.9f, Red);
        layers.Add(Polygon.Of([new(-11, -38), new(11, -38), new(11, -54), new(0, -64), new(-11, -54)]), Ink, 0.8f);
        layers.Add(Polygon.Of([new(-31, -40), new(0, -80), new(31, -40), new(24, -35), new(0, -66), new(-24, -35)]), SKColor.Parse("4E8A4A"));
        Countryside.AddBird(layers, new(-9, -49), 1.2f, SKColor.Parse("F0B83C"));
        layers.Add(Curves.Oval(-15, -61, 3.8f, 4.4f), SKColors.White, 0.8f);
        layers.Tint(Curves.Oval(-16.2f, -60, 1.6f, 2.2f), Ink);
        layers.Add(Polygon.Of([new(-19, -64), new(-43, -54), new(-19, -51)]), SKColor.Parse("F08030"), 0.8f);
        layers.Add(Limb.Along((new(-29, -60), 2), (new(-29, -51), 2)), Red, 0.8f);
        AddRibbon(layers, new(-29, -49), 0.75f, Red);
    }

    /// <summary>Of a ribbon, with its ends hanging down.</summary>
    private static void AddRibbon(Layers layers, SKPoint knot, float size, SKColor colour)
    {
        SKPoint At(float x, float y) => new(knot.X + x * size, knot.Y + y * size);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Polygon.Of([At(0, 0), At(side * 4, 0), At(side * 10, 17), At(side * 6, 15), At(side * 3, 18)]), colour.Mix(Dusk, 0.16f), 0.8f);
            layers.Add(Curves.Closed(At(0, 0), At(0, 0), At(side * 9, -8), At(side * 15, -3), At(side * 13, 6), At(side * 7, 5)), colour, 0.8f);
        }

        layers.Add(Curves.Oval(knot, 2.8f * size, 3.2f * size), colour.Mix(SKColors.White, 0.15f), 0.8f);
    }

    /// <summary>Without it the tide wouldn't know when. It hangs straight down.</summary>
    private static void AddTideWatch(Layers layers)
    {
        for (int link = 0; link < 4; link++)
            layers.Add(Curves.Oval(0, 7 + link * 4.4f, link % 2 == 0 ? 2.4f : 1.3f, 2.8f), Gold, 0.7f);
        layers.Add(Curves.Oval(0, 26, 3.6f, 3.6f), Gold, 0.9f);
        layers.Add(Curves.Oval(0, 41, 14.5f, 14.5f), Gold);
        layers.Add(Curves.Oval(0, 41, 11.4f, 11.4f), Linen, 0.8f);
        layers.Tint(Curves.Closed(new(-16, 42), new(-6, 39), new(0, 43), new(6, 46), new(16, 42), new(14, 60), new(-14, 60)),
            SKColor.Parse("7CC4E8"));
        layers.Cut(Curves.Open(new(0, 41), new(0, 32)), 1.8f);
        layers.Cut(Curves.Open(new(0, 41), new(5.4f, 38)), 1.8f);
    }

    /// <summary>For broad strokes, with some of the colour that it has just laid on.</summary>
    private static void AddBrush(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 26), 2), (new(0, 6), 4), (new(0, -18), 3)), Red);
        layers.Add(Polygon.Of([new(-4, -16), new(4, -16), new(11, -24), new(11, -34), new(-11, -34), new(-11, -24)]), Steel);
        layers.Add(Polygon.Of(
            [new(-11, -34), new(11, -34), new(13, -56), new(8, -60), new(5, -57), new(1, -62), new(-4, -58), new(-8, -61), new(-13, -55)]), Horn);
        layers.Tint(Polygon.Of([new(-16, -44), new(-6, -41), new(3, -46), new(16, -42), new(16, -70), new(-16, -70)]), SKColor.Parse("8A5028"));
        foreach (float x in (ReadOnlySpan<float>)[-6, 0, 6])
            layers.Cut(Curves.Open(new(x, -37), new(x * 1.2f, -55)), 0.8f);
    }

    /// <summary>In writing, each as thin as the others, on the blade of a sword.</summary>
    private static void AddExcuses(Layers layers)
    {
        foreach (var (y, turn) in (ReadOnlySpan<(float, float)>)[(-24, -16), (-42, 10), (-60, -6)])
        {
            using (layers.Move(new(0, y), turn))
            {
                layers.Add(Polygon.Of([new(-16, -8), new(14, -10), new(16, 9), new(1, 7), new(-14, 10)]), Linen.Mix(SKColors.White, 0.4f));
                foreach (float line in (ReadOnlySpan<float>)[-4, 0, 4])
                    layers.Cut(Curves.Open(new(-12, line + 1), new(12, line - 1)), 1, Wood);
            }

            layers.Add(Polygon.Of([new(-4.2f, y), new(-4.2f, -77), new(0, -86), new(4.2f, -77), new(4.2f, y)]), Steel);
        }
    }

    /// <summary>Baked yesterday, as those for a siege must be.</summary>
    private static void AddBaguette(Layers layers)
    {
        var crust = SKColor.Parse("D8944A");
        layers.Add(Curves.Closed(new(0, 20), new(8, 16), new(10, -10), new(11, -40), new(8, -66), new(0, -76), new(-8, -66), new(-11, -40),
            new(-10, -10), new(-8, 16)), crust);
        foreach (float y in (ReadOnlySpan<float>)[-58, -43, -28, -13])
            layers.Tint(Curves.Closed(new(-7, y + 5), new(-7, y + 5), new(-1, y - 5), new(7, y - 7), new(7, y - 7), new(2, y + 2)),
                Linen.Mix(crust, 0.25f));
    }

    /// <summary>In place of an arrow's point.</summary>
    private static void AddTulipHead(Layers layers)
    {
        using var moved = layers.Move(new(22, -2), 90);
        Countryside.AddTulip(layers, new(0, 0), 8.4f, SKColor.Parse("E8486A"));
    }
}
