using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A stag who hunts hunters, and may: he has a licence. The last one hangs on a board, and all the hats hang on his antlers.</summary>
internal static class OtherHunt
{
    public static readonly Errand Errand = new(170, AddBody, AddBefore)
    {
        Belt = 96, Bust = 76, Core = (-70, 70), Head = SKMatrix.CreateScale(1.3f, 1.3f, 0, 24),
    };

    private static readonly SKColor Loden = SKColor.Parse("4E7048"), Hoof = SKColor.Parse("4A3A48"), Paper = SKColor.Parse("F4E6C0");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        Hulk.AddHindLeg(layers, coat.Seed, new(-22, 108), new(-38, 130), new(-34, 151), 17, coat.Own.Mix(Dusk, 0.2f), Hoof);
        Hulk.AddHindLeg(layers, coat.Seed + 1, new(24, 108), new(44, 128), new(46, 151), 17, coat.Own.Mix(Dusk, 0.1f), Hoof);
        layers.Add(Curves.Closed(
        [
            new(-16, -8), new(18, -8), new(44, 2), .. Fur.Tufts(new(60, 18), new(42, 76), 4, 5), .. Fur.Tufts(new(42, 82), new(42, 112), 2, 4),
            new(1, 124), .. Fur.Tufts(new(-40, 82), new(-40, 112), 2, -4).Reverse(), .. Fur.Tufts(new(-58, 18), new(-40, 76), 4, -5).Reverse(),
            new(-42, 2),
        ]), coat.Own);
        Fur.Lay(layers, coat.Seed + 2, 80, 10, chance => (new SKPoint(chance.NextSingle() * 96 - 47, chance.NextSingle() * 112), 90), 1.3f);
        AddWaistcoat(layers);
        layers.Add(Curves.Closed(
        [
            new(-18, -6), new(20, -6), new(34, 8), .. Fur.Tufts(new(36, 18), new(1, 60), 4, 7),
            .. Fur.Tufts(new(-34, 18), new(1, 60), 4, -7).Reverse(), new(-32, 8),
        ]), coat.Pale, 0.9f);
        Fur.Lay(layers, coat.Seed + 3, 50, 10, chance => (new SKPoint(chance.NextSingle() * 52 - 25, 10 + chance.NextSingle() * 36), 90));
        coat.AddHeadShadow(layers, coat.Pale);
    }

    private static void AddWaistcoat(Layers layers)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Closed(
                Halves.P(side, 22, 2), Halves.P(side, 40, 4), Halves.P(side, 47, 34), Halves.P(side, 42, 70), Halves.P(side, 44, 108),
                Halves.P(side, 44, 108), Halves.P(side, 14, 118), Halves.P(side, 0, 106), Halves.P(side, 0, 106), Halves.P(side, 0, 52),
                Halves.P(side, 0, 52)), Loden);
            layers.Fold(
                (Halves.P(side, 38, 44), Halves.P(side, 26, 58), Halves.P(side, 8, 60), 4),
                (Halves.P(side, 40, 74), Halves.P(side, 24, 84), Halves.P(side, 6, 82), 4));
            layers.Trim(Curves.Open(Halves.P(side, 46, 107), Halves.P(side, 14, 117), Halves.P(side, -2, 104)), 3, Loden.Mix(SKColors.White, 0.35f));
            layers.Add(Curves.Closed(
                Halves.P(side, 16, 88), Halves.P(side, 16, 88), Halves.P(side, 36, 85), Halves.P(side, 36, 85), Halves.P(side, 36, 94),
                Halves.P(side, 26, 98), Halves.P(side, 16, 96)), Loden.Mix(Dusk, 0.25f), 0.8f);
        }

        foreach (float y in (ReadOnlySpan<float>)[66, 80, 94])
            layers.Add(Curves.Oval(1, y, 3.4f, 3.4f), Horn, 0.9f);
    }

    /// <summary>What he holds, and the hats.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        using (layers.Transform(Errand.Leaning))
        {
            foreach (var (x, y, turn, colour, feather) in (ReadOnlySpan<(float, float, float, SKColor, SKColor)>)[
                (-48, -50, -24, SKColor.Parse("6A8A4A"), Red), (-21, -68, 10, SKColor.Parse("8A6040"), Linen),
                (25, -70, -12, SKColor.Parse("5A7A58"), SKColor.Parse("4A90D8")), (50, -52, 22, SKColor.Parse("A07848"), Red),
            ])
                AddHat(layers, new(x, y), turn, colour, feather);
        }

        AddTrophy(layers, new(-94, -12));
        AddArm(layers, coat, new(-48, 20), new(-84, 58), new(-92, 34), new(-93, 22));
        AddLicence(layers, new(90, -34));
        AddArm(layers, coat, new(50, 20), new(88, 36), new(86, 4), new(86, -9));
    }

    private static void AddArm(Layers layers, Coat coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKPoint palm)
    {
        Hulk.AddFurryArm(layers, coat.Seed, coat.Own, shoulder, elbow, wrist);
        Hulk.AddCuff(layers, coat.Own.Mix(SKColors.White, 0.1f), elbow, wrist, 13);
        Fist.Add(layers, wrist - new SKPoint(0, 2), palm, palm.X < 0 ? 184 : -8, -92, 1.9f, coat.Dark.Mix(coat.Own, 0.4f));
    }

    /// <summary>Of felt, with a feather, as hunters wear them.</summary>
    private static void AddHat(Layers layers, SKPoint brim, float turn, SKColor felt, SKColor feather)
    {
        using var moved = layers.Move(brim, turn, 0.92f);
        layers.Add(Tail.Along((new(7, -5), 1.6f), (new(14, -16), 3), (new(16, -27), 0.8f)), feather, 0.8f);
        layers.Add(Curves.Closed(
            new(-10, 1), new(-10, 1), new(-10, -11), new(-5, -16), new(0, -12.6f), new(5, -16), new(10, -11), new(10, 1), new(10, 1)), felt, 0.9f);
        layers.Trim(Curves.Open(new(-11, -3), new(0, -1.4f), new(11, -3)), 3, felt.Mix(Dusk, 0.6f));
        layers.Add(Curves.Closed(new(-18, -2), new(-8, 1), new(8, 1), new(18, -3), new(14, 4), new(0, 6), new(-14, 4)), felt, 0.9f);
    }

    /// <summary>Mounted, and still surprised.</summary>
    private static void AddTrophy(Layers layers, SKPoint middle)
    {
        using var moved = layers.Move(middle, -6);
        layers.Add(Curves.Closed(
            new(-30, -44), new(-30, -44), new(0, -50), new(30, -44), new(30, -44), new(33, -4), new(24, 26), new(0, 44), new(-24, 26), new(-33, -4)),
            Wood.Mix(Dusk, 0.1f));
        layers.Trim(Curves.Open(
            new(-27, -40), new(0, -45), new(27, -40), new(29, -4), new(21, 23), new(0, 38), new(-21, 23), new(-29, -4), new(-27, -40)),
            2, Wood.Mix(SKColors.White, 0.35f));
        layers.Add(Curves.Closed(
            new(-15, 24), new(-15, 24), new(-11, 8), new(11, 8), new(15, 24), new(15, 24), new(0, 29)), Loden.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-6, 10), new(0, 18), new(6, 10)]), Linen, 0.8f);
        Villagers.AddHead(layers, new(0, -6), 1.42f, hair: null, isAwake: true);
        AddHat(layers, new(0, -16), 4, SKColor.Parse("6A8A4A"), Red);
        layers.Add(Polygon.Of([new(-10, 31), new(10, 31), new(9, 37), new(-9, 37)]), Gold, 0.8f);
    }

    /// <summary>Signed and sealed, with a picture of what it is good for: a hat.</summary>
    private static void AddLicence(Layers layers, SKPoint middle)
    {
        using var moved = layers.Move(middle, 7);
        layers.Add(Curves.Closed(
            new(-25, -34), new(-25, -34), new(0, -31), new(25, -34), new(25, -34), new(27, 0), new(25, 32), new(25, 32), new(0, 29), new(-25, 32),
            new(-25, 32), new(-23, 0)), Paper);
        using (layers.Move(new(0, -9), size: 0.9f))
        {
            layers.Tint(Curves.Closed(
                new(-10, 1), new(-10, 1), new(-10, -10), new(-4, -14), new(0, -11), new(4, -14), new(10, -10), new(10, 1), new(10, 1)),
                Ink.Fade(0.85f));
            layers.Tint(Curves.Oval(0, 2, 18, 3.4f), Ink.Fade(0.85f));
        }

        layers.Cut(Curves.Oval(0, -12, 17, 16), 1.6f, Red);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-22, -12), new(-12, -12)), (new(12, -12), new(22, -12)), (new(0, -32), new(0, -22)), (new(0, -2), new(0, 7)),
        ])
            layers.Cut(Curves.Open(from, to), 1.6f, Red);
        foreach (float y in (ReadOnlySpan<float>)[14, 20])
            layers.Cut(Curves.Open(new(-18, y), new(4, y + 0.6f)), 1.3f, Ink.Fade(0.7f));
        layers.Add(Curves.Oval(14, 19, 6.4f, 6), Red, 0.9f);
    }
}
