using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody who has knocked at a gate, and has worn it ever since. The knocker is as good as new.</summary>
internal static class Knocking
{
    /// <summary>The head is larger than that of those who lean on their fists, and lower between the shoulders.</summary>
    public static readonly Errand Errand = new(162, AddBody, AddBefore)
    {
        Bust = 94, Core = IBeastBody.Uncut, Head = SKMatrix.CreateScale(1.2f, 1.2f, 1, 12),
    };

    private static readonly SKColor Oak = SKColor.Parse("9A6238");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
        {
            SKPoint hip = new(side * 26, 108), knee = new(side * 44, 130), ankle = new(side * 40, 151);
            layers.Add(Limb.Along((hip, 20), (knee, 17), (ankle, 12)), coat.Own.Mix(Dusk, 0.2f));
            Fur.Lay(layers, coat.Seed, 40, 9, chance =>
                (Limb.Towards(knee, ankle, chance.NextSingle()) + new SKPoint(chance.NextSingle() * 24 - 12, 0), 90), 1.3f);
            layers.Add(Limb.Along((new(side * 34, 154), 8), (new(side * 52, 155), 7)), coat.Dark.Mix(SKColors.White, 0.06f));
            for (int i = 0; i < 4; i++)
                layers.Add(Curves.Oval(side * (36 + i * 6.4f), 158, 4, 3.8f), coat.Dark.Mix(SKColors.White, 0.12f), 0.8f);
        }

        layers.Add(Curves.Closed(
        [
            new(-16, -34), new(18, -34), new(48, -26), new(68, 0), .. Fur.Tufts(new(66, 20), new(54, 80), 4, 6), new(44, 116), new(-42, 116),
            .. Fur.Tufts(new(-64, 20), new(-52, 80), 4, -6).Reverse(), new(-66, 0), new(-46, -26),
        ]), coat.Own.Mix(Dusk, 0.06f));
        Fur.Lay(layers, coat.Seed + 1, 90, 12, chance => (new SKPoint(chance.NextSingle() * 110 - 55, -24 + chance.NextSingle() * 120), 90), 1.3f);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(
                new(1, 28), new(1 + side * 8, 20), new(1 + side * 38, 18), new(1 + side * 46, 36), new(1 + side * 30, 54), new(1 + side * 2, 50)),
                coat.Dark.Mix(SKColors.White, 0.12f), 0.8f);
        layers.Tint(Curves.Closed(new(-40, 10), new(42, 10), new(36, 32), new(1, 42), new(-34, 32)), Dusk.Fade(0.4f));
        AddGate(layers);
    }

    /// <summary>One fist on the ground, the other about to ask for the next gate.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddArm(layers, coat.Seed + 2, new(-56, 2), new(-88, 56), new(-78, 112), coat.Own.Mix(SKColors.White, 0.08f));
        AddKnuckles(layers, new(-78, 126), 1.06f, coat.Dark);
        AddArm(layers, coat.Seed + 3, new(54, 0), new(88, 16), new(80, -34), coat.Own);
        Fist.Add(layers, new(80, -38), new(81, -58), 0, -90, 3.2f, coat.Dark.Mix(SKColors.White, 0.1f));
    }

    private static void AddArm(Layers layers, int seed, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor coat)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 25, 24, 20, 21, 15), coat, joint: shoulder);
        Fur.Lay(layers, seed, 60, 12, chance => (Limb.Towards(shoulder, elbow, chance.NextSingle()) +
            new SKPoint(chance.NextSingle() * 40 - 20, chance.NextSingle() * 20 - 10), Limb.Direction(shoulder, elbow)), 1.4f);
        Fur.Lay(layers, seed, 50, 11, chance => (Limb.Towards(wrist, elbow, chance.NextSingle()) + new SKPoint(chance.NextSingle() * 32 - 16, 0),
            Limb.Direction(wrist, elbow)), 1.4f);
    }

    private static void AddKnuckles(Layers layers, SKPoint middle, float size, SKColor skin)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Curves.Closed(At(-17, -12), At(0, -18), At(17, -12), At(21, 6), At(14, 22), At(-14, 22), At(-21, 6)), skin);
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((At(-14.4f + i * 9.6f, 8), 5.4f * size), (At(-14 + i * 9.4f, 24), 5 * size)), skin.Mix(SKColors.White, 0.14f),
                0.8f);
    }

    /// <summary>What is left of it hangs around the hips.</summary>
    private static void AddGate(Layers layers)
    {
        ReadOnlySpan<(float Left, float Top, float Cut)> boards =
            [(-70, 54, 62), (-50, 66, 52), (-30, 62, 80), (-10, 84, 70), (10, 68, 84), (30, 78, 60), (50, 56, 68)];
        for (int i = 0; i < boards.Length; i++)
        {
            var (left, top, cut) = boards[i];
            float right = left + 20;
            layers.Add(Polygon.Of(
                [new(left, top), new(left + 6, top - 11), new(left + 10, top + 4), new(right - 5, cut - 5), new(right, cut), new(right, 130),
                new(left, 130)]),
                Oak.Mix(i % 2 == 0 ? SKColors.White : Dusk, 0.08f));
            layers.Pen((new(left + 7, top + 14), new(left + 9, top + 26), new(left + 6, 118), 1.4f));
        }

        foreach (float y in (ReadOnlySpan<float>)[88, 116])
        {
            layers.Add(Polygon.Of([new(-75, y - 5), new(56, y - 5), new(62, y - 10), new(66, y - 2), new(74, y), new(66, y + 2), new(62, y + 10),
                new(56, y + 5), new(-75, y + 5)]), Iron);
            foreach (float x in (ReadOnlySpan<float>)[-64, -43, -22, 24, 44])
                layers.Add(Curves.Oval(x, y, 2.4f, 2.4f), Steel, 0.8f);
        }

        // A lion with a ring, polished.
        for (int i = 0; i < 10; i++)
            layers.Add(Curves.Oval(1 + 13 * MathF.Cos(i * 0.63f), 92 + 13 * MathF.Sin(i * 0.63f), 6, 6), Gold.Mix(Wood, 0.35f), 0.8f);
        layers.Add(Curves.Oval(1, 92, 13, 13), Gold);
        layers.Polish(0.5f);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(new(1 + side * 2, 90), new(1 + side * 5, 86), new(1 + side * 10, 86), new(1 + side * 7, 91)), Ink, 0);
        layers.Add(Curves.Closed(new(-4, 92), new(6, 92), new(8, 100), new(1, 103), new(-6, 100)), Gold.Mix(SKColors.White, 0.3f), 0.8f);
        layers.Add(Tail.Ring(new(1, 112), 13, 2.6f), Gold.Mix(SKColors.White, 0.2f));
    }
}
