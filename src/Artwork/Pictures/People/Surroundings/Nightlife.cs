using Artwork.Pictures.Beasts;
using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What goes with those who get up when it is dark.</summary>
internal static class Nightlife
{
    private static readonly SKColor Mist = SKColor.Parse("BFE4F0"), Coffin = SKColor.Parse("6A3A34"), Velvet = SKColor.Parse("A02848"),
        China = SKColor.Parse("F8F4FA"), Dream = SKColor.Parse("4A3A7A");

    /// <summary>Two who weren't satisfied with how they died, and have put it in writing.</summary>
    public static void AddComplainants(Layers layers)
    {
        layers.IsLoose = false;
        AddComplainant(layers, new(-54, 4), 1.15f, 1);
        AddComplainant(layers, new(60, 34), 1, -1);
    }

    /// <param name="side">Where it looks: 1 to the right.</param>
    private static void AddComplainant(Layers layers, SKPoint face, float size, float side)
    {
        using var moved = layers.Transform(SKMatrix.CreateTranslation(face.X, face.Y).PreConcat(SKMatrix.CreateScale(size * side, size)));
        layers.Add(Curves.Closed(
            new(-17, 0), new(-14, -20), new(2, -26), new(18, -20), new(20, 0), new(22, 30), new(30, 70), new(30, 70), new(18, 62), new(8, 76),
            new(8, 76), new(-4, 62), new(-14, 74), new(-14, 74), new(-20, 40)), Mist);
        layers.Fold((new(-6, 24), new(-8, 44), new(-6, 62), 4), (new(10, 24), new(14, 44), new(14, 62), 4));
        foreach (float x in (ReadOnlySpan<float>)[-2, 11])
        {
            layers.Tint(Curves.Oval(x, -4, 4, 5), Ink);
            layers.Tint(Curves.Oval(x + 1.4f, -4, 1.4f, 1.7f), SKColors.White);
        }

        layers.Pen((new(-9, -15), new(-2, -12), new(3, -8), 3), (new(19, -15), new(12, -12), new(7, -8), 3));
        layers.Pen((new(-1, 10), new(5, 5), new(11, 10), 2.4f));
        layers.Add(Tail.Along((new(-16, 22), 5), (new(-16, 36), 4.6f), (new(-6, 36), 4)), Mist.Mix(SKColors.White, 0.25f), joint: new(-16, 20));
        Foreground.AddEnvelope(layers, new(2, 27), -10);
    }

    /// <summary>Where he has just got up, with the lid open behind him.</summary>
    public static void AddCoffin(Layers layers)
    {
        layers.IsLoose = false;
        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, Coffin), (0.87f, Velvet)])
            layers.Add(Polygon.Of([
                new(-30 * size, -58 * size), new(30 * size, -58 * size), new(62 * size, 6), new(46 * size, Legs.Foot), new(-46 * size, Legs.Foot),
                new(-62 * size, 6),
            ]), colour);
        layers.IsLoose = true;
        for (int row = 0; row < 10; row++)
        {
            for (int i = -1; i <= 1; i++)
                layers.Add(Curves.Oval(i * 26 + row % 2 * 13 - 6, -36 + row * 24, 2.2f, 2.2f), Gold, 0.8f);
        }
    }

    /// <summary>On a bed, with an egg, toast and a red drink.</summary>
    public static void AddTray(Layers layers)
    {
        layers.Add(Curves.Closed(new(-130, 150), new(-60, 140), new(0, 146), new(60, 140), new(130, 150), new(130, Legs.Foot),
            new(-130, Legs.Foot)), SKColor.Parse("5A3A7A"));
        layers.Add(Polygon.Of([new(-58, 132), new(72, 132), new(78, 150), new(-64, 150)]), Steel);
        layers.Polish(0.6f);
        layers.Add(Curves.Closed(new(-40, 108), new(-32, 98), new(-24, 108), new(-22, 120), new(-42, 120)), SKColor.Parse("F4D8B8"));
        layers.Add(Curves.Closed(new(-46, 118), new(-46, 118), new(-18, 118), new(-18, 118), new(-24, 132), new(-20, 140), new(-44, 140),
            new(-40, 132)), China);
        foreach (float x in (ReadOnlySpan<float>)[4, 14, 24])
            layers.Add(Curves.Closed(new(x - 8, 140), new(x - 8, 140), new(x - 8, 122), new(x - 6, 114), new(x + 12, 114), new(x + 14, 122),
                new(x + 14, 140), new(x + 14, 140)), SKColor.Parse("D8944A"));
        layers.Add(Curves.Closed(new(44, 124), new(44, 124), new(62, 124), new(62, 124), new(64, 136), new(58, 142), new(48, 142), new(42, 136)),
            Red);
        layers.Add(Polygon.Of([new(42, 118), new(64, 118), new(64, 125), new(42, 125)]), Linen);
    }

    /// <summary>Boiled for four minutes, at dusk. It stands on the hand.</summary>
    public static void AddEgg(Layers layers)
    {
        layers.Add(Curves.Closed(new(-9, -24), new(-9, -38), new(0, -45), new(9, -38), new(9, -24)), SKColor.Parse("F4D8B8"));
        layers.Add(Curves.Closed(
            new(-13, -26), new(-13, -26), new(13, -26), new(13, -26), new(9, -13), new(3, -9), new(9, -2), new(9, -2), new(-9, -2), new(-9, -2),
            new(-3, -9), new(-9, -13)), China);
        layers.Trim(Curves.Open(new(-14, -22), new(0, -20), new(14, -22)), 3, Red);
    }

    /// <summary>It is on a lead, and would like to run.</summary>
    public static void AddDream(Layers layers)
    {
        var middle = new SKPoint(34, -66);
        layers.Add(Tail.Along(
            (new(-7, 20), 1.6f), (new(-2, 8), 1.6f), (new(2, -10), 1.6f), (new(20, -22), 1.6f), (middle + new SKPoint(-4, 18), 1.6f)), Red, 0.8f);
        foreach (var (hip, paw) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-14, 12), new(-27, 20)), (new(-7, 16), new(-15, 29)), (new(9, 16), new(20, 27)), (new(15, 12), new(30, 14)),
        ])
            layers.Add(Limb.Along((middle + hip, 4.6f), (middle + paw, 4)), Dream);
        AddDream(layers, middle, Dream, new(1.4f, 0));
        layers.Trim(Curves.Open(middle + new SKPoint(-24, 12), middle + new SKPoint(0, 22), middle + new SKPoint(24, 12)), 4, Red, Gold);
    }

    /// <summary>On the wall behind him, for those who have to stay in tonight.</summary>
    public static void AddCellWindow(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        using var level = layers.Straighten();
        using var moved = layers.Move(new(-58, -16));
        SKPath Arch(float half, float top) => Curves.Closed(
            new(-half, 34), new(-half, 34), new(-half, top + 16), new(-half * 0.7f, top), new(half * 0.7f, top), new(half, top + 16), new(half, 34),
            new(half, 34));
        layers.Add(Arch(31, -46), SKColor.Parse("8A86A0"));
        layers.Add(Arch(24, -38), SKColor.Parse("1E1430"));
        AddDream(layers, new(0, 6), SKColor.Parse("3A7A6A"), new(1.4f, 0), 0.86f);
        foreach (float x in (ReadOnlySpan<float>)[-15, 0, 15])
            layers.Add(Limb.Along((new(x, -36), 2), (new(x, 34), 2)), Iron, 0.9f);
        layers.Add(Limb.Along((new(-33, 35), 4), (new(33, 35), 4)), SKColor.Parse("A8A4BC"));
    }

    /// <summary>Bad dreams behind bars, who wait for their turn.</summary>
    public static void AddCells(Layers layers)
    {
        SKColor stone = SKColor.Parse("8A86A0"), dark = SKColor.Parse("1E1430");
        layers.Add(Polygon.Of([new(-130, 120), new(130, 120), new(130, Legs.Foot), new(-130, Legs.Foot)]), stone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-88, 132), (-24, 130), (26, 131), (-22, 158), (28, 160), (90, 150)])
            layers.Cut(Curves.Open(new(x - 9, y), new(x + 9, y), new(x + 9, y), new(x + 9, y + 7)), 1, stone.Mix(Dusk, 0.4f));
        foreach (var (x, colour) in (ReadOnlySpan<(float, string)>)[(-54, "8A3A5A"), (2, ""), (58, "3A7A6A")])
        {
            layers.Add(Curves.Closed(new(x - 20, 180), new(x - 20, 180), new(x - 20, 138), new(x, 126), new(x + 20, 138), new(x + 20, 180),
                new(x + 20, 180)), dark);
            if (colour.Length > 0)
                AddDream(layers, new(x, 156), SKColor.Parse(colour), new(0, -2), 0.7f);
            // One door is open.
            float hinge = colour.Length > 0 ? x : x + 28;
            foreach (float bar in (ReadOnlySpan<float>)[-13, -4.4f, 4.4f, 13])
                layers.Add(Limb.Along((new(hinge + bar * (hinge - x > 0 ? 0.5f : 1), 130), 1.6f),
                    (new(hinge + bar * (hinge - x > 0 ? 0.5f : 1), 182), 1.6f)), Iron, 0.8f);
        }

        layers.Trim(Curves.Open(new(-130, 122), new(130, 122)), 5, stone.Mix(SKColors.White, 0.3f));
    }

    /// <summary>All cloud and teeth, and quite young.</summary>
    private static void AddDream(Layers layers, SKPoint middle, SKColor colour, SKPoint look, float scale = 1)
    {
        using var moved = layers.Move(middle, size: scale);
        SKPoint At(float x, float y) => new(x, y);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(At(side * 10, -8), At(side * 22, -12), At(side * 20, -26), At(side * 20, -26), At(side * 10, -20)), Horn);
        using (var cloud = new SKPathBuilder())
        {
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
                (-14, 6, 12), (14, 6, 12), (-12, -6, 12), (12, -6, 12), (0, -12, 12), (0, 8, 14), (0, -2, 16),
            ])
                cloud.AddCircle(At(x, 0).X, At(0, y).Y, size);
            layers.Add(cloud.Detach(), colour);
        }

        foreach (float x in (ReadOnlySpan<float>)[-8, 8])
        {
            layers.Add(Curves.Oval(At(x, -5), 6, 7), SKColor.Parse("FFE890"), 0.8f);
            layers.Tint(Curves.Oval(At(x + look.X, -5 + look.Y), 2.6f, 3.8f), Ink);
        }

        layers.Add(Curves.Closed(At(-12, 6), At(-12, 6), At(0, 9), At(12, 6), At(12, 6), At(7, 16), At(-7, 16)), Ink, 0.8f);
        layers.Tint(Curves.Oval(At(1, 15), 5, 3.4f), SKColor.Parse("E8708A"));
        foreach (float x in (ReadOnlySpan<float>)[-8, 6])
            layers.Add(Polygon.Of([At(x, 7), At(x + 4, 7.4f), At(x + 2, 12)]), SKColors.White, 0.6f);
    }
}
