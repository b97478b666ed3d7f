using Artwork.Pictures.Beasts;
using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What goes with those who have learnt a trade: a cook, a doctor, a collector.</summary>
internal static class Callings
{
    private static readonly SKColor China = SKColor.Parse("F8F4FA"), Char = SKColor.Parse("4A3038"), Paper = SKColor.Parse("FAF4E6");

    /// <summary>One of her patients, who has left through the ceiling and looks back. Only a frame can hold it.</summary>
    public static void AddDischarged(Layers layers)
    {
        const float Edge = -44;
        if (!layers.IsFramed)
            return;
        var beam = Wood.Mix(Dusk, 0.2f);
        var hole = new SKPoint(-62, -82);
        using var level = layers.Straighten();
        using SKPath planks = Polygon.Of([new(-200, -190), new(200, -190), new(200, Edge), new(-200, Edge)]),
            splinters = HoleAt(hole, 1.4f), broken = HoleAt(hole, 1.3f), open = HoleAt(hole, 1.12f);
        layers.Add(HoleAt(hole, 1.2f), SKColor.Parse("1A1030"));
        layers.IsLoose = false;
        AddPatient(layers, hole);
        layers.IsLoose = true;
        layers.Add(splinters.Op(open, SKPathOp.Difference), Straw.Mix(Wood, 0.4f), 0.9f);
        layers.Add(planks.Op(broken, SKPathOp.Difference), beam);
        foreach (float y in (ReadOnlySpan<float>)[-64, -84, -104, -124])
            layers.Trim(Curves.Open(new(-200, y), new(200, y)), 0.8f, Ink);
        layers.Trim(Curves.Open(new(-200, Edge - 2), new(200, Edge - 2)), 6, beam.Mix(SKColors.White, 0.16f));
    }

    /// <summary>With splinters around it.</summary>
    private static SKPath HoleAt(SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        return Polygon.Of([
            At(-32, 16), At(-36, 0), At(-27, -8), At(-31, -24), At(-14, -23), At(0, -33), At(10, -24), At(28, -26), At(25, -8), At(36, 2),
            At(30, 19), At(14, 16), At(0, 23), At(-16, 17),
        ]);
    }

    /// <summary>In the best of health, but for a bandage. The planks hide him below the chest.</summary>
    private static void AddPatient(Layers layers, SKPoint hole)
    {
        using var moved = layers.Move(hole + new SKPoint(-2, 29), size: 2);
        new Guest(layers, default, 1, 4).Add();
        layers.Add(Limb.Along((new(-8, -22), 2.2f), (new(8, -24), 2.2f)), SKColors.White, 0.8f);
    }

    /// <summary>A roast that has had time to think.</summary>
    public static void AddSorryRoast(Layers layers)
    {
        SKColor crust = SKColor.Parse("F2B040"), light = SKColor.Parse("FFD478");
        layers.Add(Curves.Closed(new(-42, -9), new(42, -9), new(32, 1), new(-32, 1)), Steel);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-33, -11), (-24, -9), (25, -9), (34, -11)])
            layers.Add(Curves.Oval(x, y, 7, 5), SKColor.Parse("7CB84A"), 0.8f);
        // On its back, with its legs up.
        foreach (float side in Halves.Sides)
        {
            layers.Add(Limb.Along((new(side * 24, -36), 3), (new(side * 29, -49), 3)), China, 0.8f);
            layers.Add(Curves.Oval(side * 27, -51, 3.6f, 3.4f), China, 0.8f);
            layers.Add(Curves.Oval(side * 32, -50, 3.6f, 3.4f), China, 0.8f);
            layers.Add(Limb.Along((new(side * 15, -21), 10), (new(side * 25, -39), 4.4f)), crust.Mix(light, 0.3f));
        }

        layers.Add(Curves.Closed(new(-30, -9), new(-32, -22), new(-20, -37), new(0, -41), new(20, -37), new(32, -22), new(30, -9), new(0, -5)),
            crust);
        layers.Tint(Curves.Closed(new(-22, -24), new(-14, -35), new(0, -38), new(12, -36), new(0, -33), new(-14, -28)), light);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(new(side * 20, -26), new(side * 34, -20), new(side * 37, -10), new(side * 25, -12)),
                crust.Mix(light, 0.2f), 0.9f);
        AddRegret(layers, new(0, -23), 0.86f);
    }

    /// <summary>Two eyes that would undo it all, and a tear.</summary>
    private static void AddRegret(Layers layers, SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Oval(At(side * 7, -2), 5.4f * size, 6 * size), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(At(side * 7 - 1, 0.4f), 2.8f * size, 3.4f * size), Ink);
            layers.Tint(Curves.Oval(At(side * 7 - 2, -1.4f), 1.1f * size, 1.2f * size), SKColors.White);
            layers.Pen((At(side * 3, -12), At(side * 8, -10), At(side * 13, -6), 1.8f * size));
        }

        layers.Pen((At(-4, 10), At(0, 6), At(4, 10), 1.8f * size));
        layers.Add(Curves.Closed(At(13, 3), At(13, 3), At(16, 9), At(13, 13), At(10, 9)), SKColor.Parse("7CC4F0"), 0.7f * size);
    }

    /// <summary>Held by its knob, so that all may see.</summary>
    public static void AddCloche(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 2), 3.4f), (new(0, 21), 4.4f)), Gold);
        layers.Add(Curves.Closed(
            new(-9, 20), new(9, 20), new(24, 27), new(29, 45), new(29, 45), new(-29, 45), new(-29, 45), new(-24, 27)), Steel);
        layers.Polish(0.8f);
        layers.Add(Limb.Along((new(-30, 45), 2.6f), (new(30, 45), 2.6f)), Steel.Mix(SKColors.White, 0.3f), 0.9f);
    }

    /// <summary>The other courses. None of them is proud of it.</summary>
    public static void AddRegrets(Layers layers)
    {
        layers.Add(Polygon.Of([new(-140, 152), new(140, 152), new(140, Legs.Foot), new(-140, Legs.Foot)]), China.Mix(Dusk, 0.08f));
        layers.Trim(Curves.Open(new(-140, 166), new(140, 166)), 4, Red);
        // A fish, a pudding, and what was to be a soup.
        layers.Add(Curves.Oval(-48, 152, 34, 6), Steel);
        layers.Add(Polygon.Of([new(-24, 142), new(-8, 130), new(-10, 152)]), SKColor.Parse("6A88B0"));
        layers.Add(Curves.Closed(new(-84, 142), new(-68, 124), new(-42, 124), new(-20, 142), new(-42, 155), new(-68, 155)), SKColor.Parse("7A9AC0"));
        AddRegret(layers, new(-58, 140), 0.9f);
        layers.Add(Curves.Oval(46, 152, 32, 6), Steel);
        layers.Add(Curves.Closed(new(24, 153), new(24, 153), new(28, 128), new(36, 120), new(56, 120), new(64, 128), new(68, 153), new(68, 153)),
            SKColor.Parse("E88AA8"));
        layers.Tint(Curves.Closed(new(20, 128), new(30, 136), new(38, 130), new(46, 140), new(54, 130), new(64, 136), new(72, 126), new(60, 112),
            new(32, 112)), Char);
        AddRegret(layers, new(46, 146), 0.8f);
    }

    /// <summary>A star that keeps accounts. A long strip comes out of it.</summary>
    public static void AddStarTill(Layers layers)
    {
        AddStrip(layers, new(1, -10), 13);
        AddFallingStar(layers, new(0, -24), 1.2f);
        layers.Add(Limb.Along((new(-8, -13), 2), (new(9, -13), 2)), Ink, 0.6f);
    }

    /// <summary>It has come down from the upper right, and still trails its light.</summary>
    private static void AddFallingStar(Layers layers, SKPoint middle, float size)
    {
        SKColor ice = SKColor.Parse("CDEBFF"), trail = SKColor.Parse("6AA8F0");
        bool isLoose = layers.IsLoose;
        layers.IsLoose = true;
        using (layers.Move(middle, 28, size))
        {
            layers.Add(Curves.Closed(
                new(-15, 2), new(-14, -18), new(-11, -50), new(-11, -50), new(-5, -38), new(0, -76), new(0, -76), new(5, -40), new(12, -58),
                new(12, -58), new(14, -18), new(15, 2)), trail, 0.9f);
            layers.Tint(Curves.Closed(new(-8, 0), new(-6, -26), new(0, -62), new(0, -62), new(6, -26), new(8, 0)), ice);
        }

        layers.IsLoose = isLoose;
        layers.Add(Light.Star(middle, 25 * size, 14 * size, 5), ice.Mix(SKColors.White, 0.5f));
        AddClerk(layers, middle);
    }

    /// <summary>The eyes of a star that works late, below an eyeshade.</summary>
    private static void AddClerk(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Oval(At(side * 5.6f, 0), 4.4f, 4.4f), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(At(side * 5.6f - 0.8f, 1.6f), 1.8f, 2), Ink);
        }

        layers.Add(Curves.Closed(At(-13, -10), At(0, -15), At(13, -10), At(18, -4), At(0, -6), At(-18, -4)), SKColor.Parse("3E8A5A"), 0.9f);
    }

    /// <summary>With a price in every line, and torn off where the day ended.</summary>
    private static void AddStrip(Layers layers, SKPoint top, int rows)
    {
        const float Row = 7.4f, Half = 9;
        SKPoint At(float row, float across) => new(top.X + MathF.Sin(row * 0.62f) * 6 + across, top.Y + row * Row);
        layers.Add(Polygon.Of([
            .. Enumerable.Range(0, rows * 2 + 1).Select(i => At(i * 0.5f, -Half)),
            .. Enumerable.Range(0, 6).Select(i => At(rows + (i % 2 == 0 ? 0.55f : 0), -Half + (i + 1) * Half / 3.5f)),
            .. Enumerable.Range(0, rows * 2 + 1).Reverse().Select(i => At(i * 0.5f, Half)),
        ]), Paper, 0.9f);
        for (int row = 1; row < rows; row++)
        {
            layers.Cut(Curves.Open(At(row + 0.4f, -6), At(row + 0.4f, row % 3 - 1)), 1.2f, Wood);
            layers.Cut(Curves.Open(At(row + 0.4f, 3.4f), At(row + 0.4f, 6.4f)), 1.5f, Red);
        }
    }

    /// <summary>Two more of those that keep accounts, on both sides of her head.</summary>
    public static void AddStars(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        using var level = layers.Straighten();
        foreach (var (x, y, size, rows) in (ReadOnlySpan<(float, float, float, int)>)[(-42, -42, 0.58f, 6), (68, -44, 0.6f, 7)])
        {
            using var moved = layers.Move(new(x, y), size: size);
            AddStrip(layers, new(0, 0), rows);
            AddFallingStar(layers, default, 1);
        }
    }

    /// <summary>What was wished for, as far as anybody has paid for it: a house, a crown, a ship.</summary>
    public static void AddReceipts(Layers layers)
    {
        layers.Add(Curves.Closed(new(-150, 130), new(-150, 130), new(-80, 120), new(-20, 132), new(40, 122), new(150, 132), new(150, 132),
            new(150, Legs.Foot), new(-150, Legs.Foot)), Paper);
        layers.Fold((new(-26, 130), new(-18, 148), new(-26, 168), 6), (new(24, 128), new(32, 146), new(24, 164), 6));
        layers.Trim(Curves.Open(new(-150, 133), new(-80, 123), new(-20, 135), new(40, 125), new(150, 135)), 1.4f, Red);
        layers.Add(Polygon.Of([new(-33, 153), new(-33, 142), new(-15, 142), new(-15, 153)]), Linen, 0.9f);
        layers.Add(Polygon.Of([new(-37, 143), new(-24, 132), new(-11, 143)]), SKColor.Parse("C8583C"), 0.9f);
        layers.Add(Polygon.Of([new(-27, 153), new(-27, 146), new(-21, 146), new(-21, 153)]), Wood, 0.8f);
        layers.Add(Polygon.Of([new(15, 154), new(12, 138), new(19, 145), new(24, 135), new(29, 145), new(36, 138), new(33, 154)]), Gold, 0.9f);
        layers.Add(Curves.Closed(new(60, 146), new(60, 146), new(86, 146), new(86, 146), new(81, 154), new(65, 154)), Wood, 0.9f);
        layers.Add(Polygon.Of([new(73, 144), new(73, 130), new(84, 143)]), SKColor.Parse("5A9AD8"), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-24, 73])
        {
            layers.Cut(Curves.Open(new(x - 13, 133), new(x + 13, 154)), 2.6f, Red.Fade(0.85f));
            layers.Cut(Curves.Open(new(x + 13, 133), new(x - 13, 154)), 2.6f, Red.Fade(0.85f));
        }
    }
}
