using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What follows travellers through a swamp, all arms and knees. It lifts its hat when they turn round.</summary>
internal static class Creeper
{
    public static readonly Errand Errand = new(135.2f, AddBody, AddBefore) { Belt = 74, Core = (-92, 66) };

    private static readonly SKColor Nail = SKColor.Parse("E8E0B0"), Weed = SKColor.Parse("5C7A3A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
        {
            var leg = coat.Own.Mix(Dusk, side > 0 ? 0.14f : 0.24f);
            var heel = P(side, 42, 124);
            for (int i = -1; i <= 1; i++)
                layers.Add(Tail.Along(
                    (heel, 5), (heel + new SKPoint(side * 6 + i * 9, 5), 3.4f), (heel + new SKPoint(side * 9 + i * 15, 10), 1.2f)), leg, 0.9f);
            layers.Add(Tail.Along((P(side, 12, 78), 13), (P(side, 44, 62), 11), (P(side, 62, 48), 8)), leg);
            layers.Add(Tail.Along((P(side, 63, 48), 8.6f), (P(side, 58, 78), 7), (P(side, 42, 122), 5)), leg.Mix(SKColors.White, 0.06f));
        }

        layers.Add(Curves.Closed([.. Mirror((10, -6), (30, 8), (30, 36), (22, 64), (26, 84), (8, 94))]), coat.Own.Mix(Dusk, 0.06f));
        layers.Tint(Curves.Closed([.. Mirror((12, 6), (17, 36), (10, 64), (14, 96))]), coat.Pale);
        foreach (float y in (ReadOnlySpan<float>)[38, 48, 58])
            layers.Cut(Curves.Open(P(-1, 22, y - 4), P(1, 0, y + 3), P(1, 22, y - 4)), 1, coat.Own.Mix(Dusk, 0.5f));
        AddArm(layers, coat.Own, new(26, 18), new(76, 2), new(84, 54));
        Hulk.AddReach(layers, new(84, 56), 80, 1.6f, coat.Own.Mix(SKColors.White, 0.06f), Nail);
        Hulk.AddBand(layers, new(76, 2), new(84, 52), 9, 6, Linen, Gold);
        AddArm(layers, coat.Own.Mix(SKColors.White, 0.08f), new(-24, 18), new(-82, 14), new(-74, -36));
        Villagers.AddTopHat(layers, new(-50, -72), 2.9f, -24);
        Fist.Add(layers, new(-74, -40), new(-74, -52), -24, -84, 1.7f, coat.Own.Mix(SKColors.White, 0.1f));
        Hulk.AddBand(layers, new(-82, 14), new(-75, -32), 9, 6, Linen, Gold);
        AddSpikes(layers);
    }

    /// <summary>What one wears for such an occasion.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 2, 22), P(side, 22, 11), P(side, 25, 16), P(side, 24, 32), P(side, 21, 35), P(side, 2, 26)), Red);
        layers.Add(Curves.Oval(1, 23.5f, 5, 5.4f), Red.Mix(SKColors.White, 0.12f));
    }

    /// <summary>What was under the hat.</summary>
    private static void AddSpikes(Layers layers)
    {
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[
            (0, -28, 0), (14, -25, 13), (-14, -25, -13), (28, -14, 28), (-28, -14, -28), (40, 0, 44), (-40, 0, -44),
        ])
        {
            SKPoint root = new(x, y + 8), tip = Limb.From(new(x, y), turn - 90, 27);
            SKPoint left = Limb.From(root, turn, -7), right = Limb.From(root, turn, 7);
            layers.Add(Curves.Closed(right, right, tip, tip, left, left), Horn);
        }
    }

    private static void AddArm(Layers layers, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        // Weeds hang from it.
        foreach (var (share, length) in (ReadOnlySpan<(float, float)>)[(0.35f, 26), (0.55f, 38), (0.8f, 30)])
        {
            var from = Limb.Towards(shoulder, elbow, share);
            layers.Add(Tail.Along((from, 3), (from + new SKPoint(3, length * 0.5f), 2.4f), (from + new SKPoint(-2, length), 0.6f)), Weed, 0.8f);
        }

        layers.Add(Tail.Along((shoulder, 11), (Limb.Towards(shoulder, elbow, 0.6f), 8), (elbow, 8.4f)), coat);
        layers.Add(Tail.Along((elbow, 8.6f), (Limb.Towards(elbow, wrist, 0.4f), 8), (wrist, 5.6f)), coat);
    }
}
