using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What <see cref="Mantle"/>, <see cref="Foreground"/> and <see cref="Headgear"/> have for those who sleep.</summary>
internal static class Bedding
{
    /// <summary>Gilded, with a pillow.</summary>
    public static void AddHeadboard(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        var velvet = SKColor.Parse("8A2F52");
        layers.Add(Curves.Closed(
            new(-92, Legs.Foot), new(-92, Legs.Foot), new(-92, -8), new(-74, -44), new(-30, -52), new(0, -78), new(30, -52), new(74, -44),
            new(92, -8), new(92, Legs.Foot), new(92, Legs.Foot)), Gold);
        layers.Add(Curves.Closed(
            new(-82, Legs.Foot), new(-82, Legs.Foot), new(-82, -2), new(-68, -34), new(-28, -42), new(0, -60), new(28, -42), new(68, -34),
            new(82, -2), new(82, Legs.Foot), new(82, Legs.Foot)), velvet);
        layers.Weave(velvet.Mix(SKColors.White, 0.24f), 20);
        layers.Add(Curves.Closed(
            new(-70, -14), new(-70, -14), new(-36, -26), new(0, -24), new(36, -26), new(70, -14), new(70, -14), new(62, 16), new(72, 52),
            new(72, 52), new(30, 62), new(-30, 62), new(-72, 52), new(-72, 52), new(-62, 16)), Linen.Mix(SKColors.White, 0.5f));
        layers.Fold((new(-68, -12), new(-48, 0), new(-30, 2), 5), (new(68, -12), new(48, 0), new(30, 2), 5),
            (new(-70, 50), new(-52, 36), new(-40, 32), 5), (new(70, 50), new(52, 36), new(40, 32), 5));
    }

    /// <summary>With soldiers, who have been tucked in. One has a plaster, and a bad conscience.</summary>
    public static void AddBunks(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        int number = 0;
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (float top in (ReadOnlySpan<float>)[-66, -6, 54, 114])
                AddBerth(layers, side, top, number++);
            foreach (float x in (ReadOnlySpan<float>)[36, 112])
                layers.Add(Polygon.Of(SKRect.Create(side * x - 3.6f, -96, 7.2f, Legs.Foot + 96)), Wood);
        }
    }

    private static void AddBerth(Layers layers, float side, float top, int number)
    {
        SKPoint At(float x, float y) => new(side * (74 + x), top + y);
        SKColor skin = SKColor.Parse(((string[])["F2C4A0", "B87848", "E8A47C", "8A5030"])[number % 4]),
            wool = SKColor.Parse(((string[])["4A78B8", "B85A5A", "5A9A72", "C89A4A"])[number % 4]);
        layers.Add(Polygon.Of([At(-38, -34), At(38, -34), At(38, 20), At(-38, 20)]), SKColor.Parse("2E2448"));
        layers.Add(Curves.Closed(At(-28, 2), At(-26, -12), At(0, -14), At(26, -12), At(28, 2)), Linen.Mix(SKColors.White, 0.4f), 0.9f);
        layers.Add(Curves.Oval(At(0, -8), 11.4f, 12), skin, 0.9f);
        if (number == 5)
        {
            AddSleepless(layers, At(0, -8));
        }
        else
        {
            layers.Cut([.. ((float[])[-4.4f, 4.4f]).Select(x => Curves.Open(At(x - 2.6f, -8), At(x, -5), At(x + 2.6f, -8)))], 1.2f);
            Villagers.AddHelmet(layers, At(0, -14), 0.88f);
        }

        layers.Add(Curves.Closed(At(-36, 20), At(-36, 20), At(-34, 6), At(-14, 1), At(14, 1), At(34, 6), At(36, 20), At(36, 20)), wool);
        layers.Trim(Curves.Open(At(-36, 8), At(-14, 2), At(14, 2), At(36, 8)), 4, Linen);
        layers.Add(Polygon.Of([At(-40, 16), At(40, 16), At(40, 24), At(-40, 24)]), Wood, 0.9f);
    }

    /// <summary>One who was hurt, and hopes that she hasn't seen it.</summary>
    private static void AddSleepless(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        foreach (float x in (ReadOnlySpan<float>)[-4.4f, 4.4f])
        {
            layers.Add(Curves.Oval(At(x, -2), 3, 3.4f), SKColors.White, 0.7f);
            layers.Tint(Curves.Oval(At(x - 1, -2), 1.4f, 1.7f), Ink);
        }

        layers.Pen((At(-4, 6.6f), At(0, 3), At(4, 6.6f), 1.6f));
        layers.Add(Curves.Closed(At(-12, -5), At(-11, -14), At(0, -17), At(11, -14), At(12, -5), At(5, -12), At(-5, -12)), Leather, 0.9f);
        // Two strips of plaster.
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Limb.Along((At(7 - side * 5, -13), 1.9f), (At(7 + side * 5, -6), 1.9f)), SKColor.Parse("F2CFA0"), 0.7f);
    }

    /// <summary>Sewn from all that he is owed.</summary>
    public static void AddQuilt(Layers layers)
    {
        const float Patch = 30;
        var paper = SKColor.Parse("F0DDB0");
        SKColor[] patches = [SKColor.Parse("4A78B8"), paper, SKColor.Parse("5A9A72"), paper, SKColor.Parse("C86A4A")];
        layers.Add(Curves.Closed(
            new(-140, Legs.Foot), new(-140, Legs.Foot), new(-120, 122), new(-70, 104), new(0, 99), new(70, 104), new(120, 122), new(140, Legs.Foot),
            new(140, Legs.Foot)), patches[0]);
        for (int row = 0; row < 4; row++)
        {
            for (int column = -4; column < 4; column++)
            {
                // His belly is below it.
                SKPoint At(float x, float y) =>
                    new((column + x) * Patch * (1 + row * 0.04f + y * 0.04f), 104 + (row + y) * Patch + (column + x) * (column + x) * 1.3f);
                int patch = (row * 2 + column + 8) % patches.Length;
                layers.Tint(Polygon.Of([At(0, 0), At(1, 0), At(1, 1), At(0, 1)]), patches[patch]);
                if (patches[patch] == paper)
                {
                    layers.Cut(((float[])[0.26f, 0.42f, 0.58f]).Select(y => Curves.Open(At(0.18f, y), At(y > 0.5f ? 0.5f : 0.82f, y))), 1.2f, Wood);
                    layers.Tint(Curves.Oval(At(0.72f, 0.72f), 3.6f, 3.6f), Red);
                }

                layers.Cut(Curves.Open(At(0, 0), At(1, 0), At(1, 0), At(1, 1)), 0.9f);
            }
        }

        layers.Trim(Curves.Open(new(-122, 126), new(-70, 110), new(0, 105), new(70, 110), new(122, 126)), 12, Linen.Mix(SKColors.White, 0.5f));
    }

    /// <summary>With a tassel that hangs down behind.</summary>
    /// <param name="back">How far the hair stands out there.</param>
    public static void AddNightcap(Layers layers, Head head, float back)
    {
        layers.Add(Curves.Closed(
            new(-24 - back, -12), new(-32 - back, -28), new(-50 - back, -30), new(-56 - back, -10), new(-56 - back, 8), new(-56 - back, 8),
            new(-66 - back, -12), new(-62 - back, -44), new(-34 - back, -62), new(2, -58), new(24, -42), new(27, -20), new(23, -10),
            head.On(0, -15)), Mantle.Night);
        foreach (var (from, over, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(12, -58), new(20, -36), new(18, -12)), (new(-14, -66), new(-8, -40), new(-6, -12)),
            (new(-40 - back, -64), new(-32 - back, -44), new(-28 - back, -22)), (new(-68 - back, -30), new(-56 - back, -26), new(-46 - back, -26)),
        ])
            layers.Trim(Curves.Open(from, over, to), 6, Gold);
        layers.Add(Curves.Closed(
            new(-26 - back, -5), new(-28 - back, -18), head.On(-12, -24), head.On(0, -24.5f), head.On(12, -24),
            new(27, -20), new(25.5f, -8), head.On(12, -13), head.On(0, -12), head.On(-12, -13)), Gold);
        layers.Add(Light.Star(new(-57 - back, 12), 9, 7, 11), Gold);
    }
}
