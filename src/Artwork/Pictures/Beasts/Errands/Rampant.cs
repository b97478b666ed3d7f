using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>The lion's half of a griffin, which still stands as on a coat of arms. The coat of arms has a hole now.</summary>
internal static class Rampant
{
    public static readonly Errand Errand = new(176, AddBody, AddBefore) { AddOnChest = AddBelly, Bust = 60 };

    private static readonly SKColor Claw = SKColor.Parse("F0B040");

    private static void AddBody(Layers layers, Coat coat)
    {
        var fur = coat.Own.Mix(SKColors.White, 0.08f);
        Wings.AddFeathers(layers, new(-11, 46), 1.2f, coat.Dark, coat.Tips);
        AddTail(layers, fur.Mix(Dusk, 0.1f), coat.Dark);
        AddShield(layers);
        AddHindLeg(layers, new(4, 102), new(42, 116), new(28, 142), new(46, 160), fur.Mix(Dusk, 0.2f));
        AddForeleg(layers, new(10, 50), new(48, 62), new(76, 44), -24, coat.Own.Mix(Dusk, 0.26f));
    }

    /// <summary>It swings up behind the shield, and ends in a tuft.</summary>
    private static void AddTail(Layers layers, SKColor fur, SKColor tuft)
    {
        layers.Add(Curves.Closed(
            new(-116, 34), new(-128, 18), new(-124, 0), new(-124, 0), new(-114, 8), new(-110, -12), new(-110, -12), new(-100, 4), new(-90, -2),
            new(-90, -2), new(-92, 20), new(-104, 36)), tuft);
        layers.Add(Tail.Along(
            (new(-16, 104), 6), (new(-38, 74), 5.6f), (new(-62, 48), 5), (new(-94, 50), 4.6f), (new(-110, 42), 4.2f), (new(-109, 28), 3.6f)), fur);
    }

    /// <summary>From here on it is a lion.</summary>
    private static void AddBelly(Layers layers, Coat coat)
    {
        var fur = coat.Own.Mix(SKColors.White, 0.08f);
        layers.Add(Curves.Closed(
            new(-36, 44), new(24, 44), new(30, 70), new(22, 92), new(16, 112), new(-6, 122), new(-34, 116), new(-44, 90)), fur);
        Fur.Lay(layers, coat.Seed + 3, 70, 12, chance => (new SKPoint(-38 + chance.NextSingle() * 60, 70 + chance.NextSingle() * 46), 96), 1.3f);
        AddHindLeg(layers, new(-18, 108), new(8, 130), new(-26, 148), new(-8, 166), fur);
    }

    private static void AddBefore(Layers layers, Coat coat) =>
        AddForeleg(layers, new(2, 40), new(42, 42), new(68, 10), -58, coat.Own.Mix(Dusk, 0.04f));

    /// <summary>An eagle's, which grasps.</summary>
    private static void AddForeleg(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float way, SKColor feathers)
    {
        layers.Add(Limb.Along((Limb.Towards(elbow, wrist, 0.2f), 5.4f), (wrist, 5)), Claw);
        layers.Add(
            Tail.Along((shoulder, 16), (Limb.Towards(shoulder, elbow, 0.6f), 13), (elbow, 9), (Limb.Towards(elbow, wrist, 0.35f), 7)), feathers,
            joint: shoulder);
        Fur.Lay(layers, 9, 44, 10, chance =>
            (Limb.Towards(shoulder, elbow, chance.NextSingle()) + new SKPoint(0, chance.NextSingle() * 20 - 10),
                Limb.Direction(shoulder, elbow)), 1.5f);
        Reborn.AddTalons(layers, wrist, way, 1.5f);
    }

    /// <summary>A lion's, which stands.</summary>
    private static void AddHindLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint hock, SKPoint foot, SKColor fur)
    {
        layers.Add(Tail.Along((knee, 12), (hock, 7.4f), (Limb.Towards(hock, foot, 0.6f), 7)), fur);
        Paw.Add(layers, foot, 12, 1.35f, fur);
        layers.Add(Tail.Along((hip, 21), (Limb.Towards(hip, knee, 0.5f), 19), (knee, 12)), fur, joint: hip);
        Fur.Lay(layers, 4, 50, 10, chance =>
            (Limb.Towards(hip, knee, chance.NextSingle()) + new SKPoint(0, chance.NextSingle() * 28 - 14), Limb.Direction(hip, knee) + 20), 1.4f);
    }

    private static void AddShield(Layers layers)
    {
        using var moved = layers.Move(new(-84, 113), -10, 1.1f);
        layers.Add(Shield(1.14f), Gold);
        layers.Polish(0.5f);
        layers.Add(Shield(1), SKColor.Parse("3F78C4"));
        // The hole in which it stood, and how thick the wood is there.
        foreach (var (edge, colour) in (ReadOnlySpan<(float, SKColor)>)[(1.6f, Straw), (0, Ink)])
            layers.Tint(Glyphs.Fit("griffin-symbol", SKRect.Create(-33 - edge, -38 + edge, 66, 70)), colour);

        static SKPath Shield(float size) => Curves.Closed(
            new(-38 * size, -44 * size), new(-38 * size, -44 * size), new(0, -40 * size), new(38 * size, -44 * size), new(38 * size, -44 * size),
            new(39 * size, 4 * size), new(24 * size, 34 * size), new(0, 52 * size), new(0, 52 * size), new(-24 * size, 34 * size),
            new(-39 * size, 4 * size));
    }
}
