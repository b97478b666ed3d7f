using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What is worn by a wolf who was at work in his mill when the moon rose. He has brought the upper stone.</summary>
internal static class Miller
{
    public static readonly Errand Errand = new(182.9f, AddBody, AddBefore)
    {
        Belt = 104, Core = (-68, 68), Head = SKMatrix.CreateScale(1.3f, 1.3f, 0, 24),
    };

    private static readonly SKColor Nail = SKColor.Parse("3A3448"), Flour = SKColor.Parse("FFFBF2");
    private static readonly SKColor Stone = SKColor.Parse("B9AE9E"), Cloth = SKColor.Parse("4E74A8");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddStone(layers, new(2, -88));
        layers.Add(Tail.Along((new(-20, 96), 9), (new(-56, 112), 13), (new(-78, 100), 12), (new(-92, 76), 3)), coat.Own.Mix(Dusk, 0.22f));
        Hulk.AddLeg(layers, new(-24, 104), new(-46, 128), new(-40, 152), 19, coat.Own.Mix(Dusk, 0.2f), Nail);
        Hulk.AddLeg(layers, new(28, 104), new(52, 124), new(52, 154), 21, coat.Own.Mix(Dusk, 0.1f), Nail);
        layers.Add(Curves.Closed(
        [
            new(-18, -12), new(22, -14), new(50, -4), .. Fur.Tufts(new(66, 20), new(46, 76), 4, 7), .. Fur.Tufts(new(46, 80), new(48, 112), 2, 5),
            new(0, 128), .. Fur.Tufts(new(-44, 80), new(-46, 112), 2, -5).Reverse(), .. Fur.Tufts(new(-64, 20), new(-44, 76), 4, -7).Reverse(),
            new(-46, -4),
        ]), coat.Own);
        Fur.Lay(layers, coat.Seed + 1, 90, 11, chance => (new SKPoint(chance.NextSingle() * 110 - 54, chance.NextSingle() * 100), 90), 1.4f);
        AddApron(layers);
        foreach (float side in Sides)
        {
            var fur = coat.Own.Mix(side > 0 ? Dusk : SKColors.White, 0.06f);
            Hulk.AddFurryArm(layers, coat.Seed, fur, P(side, 54, 14), P(side, 96, -6), P(side, 74, -44));
            Fist.Add(layers, P(side, 73, -46), P(side, 70, -58), side > 0 ? -12 : 192, side > 0 ? -104 : -76, 2.1f, coat.Own.Mix(Flour, 0.5f));
            Hulk.AddCuff(layers, fur, P(side, 94, -8), P(side, 74, -46), 15);
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(
            [
                P(side, 20, -14), P(side, 44, -20), P(side, 66, -4), .. Fur.Tufts(P(side, 74, 12), P(side, 34, 36), 4, side * 8), P(side, 26, 12),
            ]), coat.Own.Mix(Flour, 0.25f), 0.9f);
    }

    /// <summary>His cap, and the flour that never quite leaves him.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-12, -24), new(-20, -36), new(-16, -53), new(-1, -51), new(9, -57), new(22, -49), new(24, -35), new(14, -24)), Linen);
        layers.Fold(
            (new(-4, -27), new(-9, -36), new(-7, -46), 3), (new(5, -27), new(6, -38), new(2, -46), 3),
            (new(11, -27), new(17, -36), new(13, -47), 3));
        layers.Add(Curves.Closed(new(-16, -30), new(0, -34), new(17, -30), new(18, -22), new(0, -26), new(-17, -22)), Cloth);
    }

    /// <summary>With the furrows that grind, as seen from below.</summary>
    private static void AddStone(Layers layers, SKPoint middle)
    {
        const float Wide = 84, High = 32, Thick = 26;
        using var moved = layers.Move(middle, 4);
        layers.Add(Polygon.Of([.. Enumerable.Range(0, 36).Select(i => At(i * 10, 1) - new SKPoint(0, i > 18 ? Thick : 0))]), Stone.Mix(Dusk, 0.12f));
        foreach (var (way, down) in (ReadOnlySpan<(float, float)>)[(215, 0.7f), (252, 0.4f), (300, 0.6f)])
            layers.Cut(Curves.Open(At(way, 1) - new SKPoint(0, Thick), At(way + 3, 1) - new SKPoint(0, Thick * down)), 1.4f, Stone.Mix(Dusk, 0.5f));
        layers.Add(Curves.Oval(0, 0, Wide, High), Stone.Mix(SKColors.White, 0.1f));
        for (int i = 0; i < 12; i++)
        {
            layers.Cut(Curves.Open(At(i * 30, 0.26f), At(i * 30 + 8, 0.6f), At(i * 30 + 20, 0.97f)), 2, Stone.Mix(Dusk, 0.45f));
            layers.Cut(Curves.Open(At(i * 30 + 13, 0.62f), At(i * 30 + 20, 0.8f), At(i * 30 + 30, 0.97f)), 1.3f, Stone.Mix(Dusk, 0.35f));
        }

        layers.Add(Curves.Oval(0, 0, 18, 7), Iron.Mix(Dusk, 0.5f));

        static SKPoint At(float way, float far) =>
            new(MathF.Cos(way * MathF.PI / 180) * Wide * far, MathF.Sin(way * MathF.PI / 180) * High * far);
    }

    private static void AddApron(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Along((P(side, 26, 6), 3.4f), (P(side, 24, 52), 3.4f)), Cloth.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-29, 46), new(-29, 46), new(0, 50), new(31, 46), new(31, 46), new(36, 78), new(50, 96), new(50, 128), new(36, 124), new(30, 138),
            new(14, 130), new(4, 142), new(-12, 130), new(-26, 138), new(-34, 124), new(-48, 130), new(-48, 96), new(-34, 78)), Cloth);
        layers.Fold(
            (new(-20, 84), new(-30, 104), new(-28, 128), 5), (new(2, 86), new(6, 108), new(2, 132), 5),
            (new(24, 84), new(36, 102), new(34, 122), 5));
        // Wiped on it, by day and by night.
        foreach (var (x, y, turn, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[(-14, 64, -20, Flour), (16, 108, 16, Red)])
        {
            SKPoint At(float way, float far) => Limb.From(new(x, y), way + turn - 90, far);
            layers.Tint([Curves.Oval(x, y, 6.4f, 5.4f), .. new[] { -52f, -18, 18, 52 }.Select(way =>
                Curves.Oval(At(way, 10), 2.7f, 3.1f))], colour.Fade(0.9f));
        }

        layers.Add(Curves.Closed(new(-38, 78), new(0, 84), new(38, 78), new(39, 86), new(0, 92), new(-39, 86)), Straw.Mix(Wood, 0.4f));
    }
}
