using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Trunk and limbs of those who are larger than all else and stand on their own feet.</summary>
internal static class Hulk
{
    /// <summary>From the shoulders to the hips, with chest and belly.</summary>
    /// <param name="neck">Between the shoulders.</param>
    /// <param name="size">Half the width of the shoulders.</param>
    public static void AddTrunk(Layers layers, SKPoint neck, float size, SKColor skin)
    {
        SKPoint At(float x, float y) => new(neck.X + x * size, neck.Y + y * size);
        layers.Add(Curves.Closed(
            At(-0.35f, -0.24f), At(0.35f, -0.24f), At(0.8f, -0.1f), At(1.04f, 0.2f), At(0.94f, 0.62f), At(0.66f, 1.1f), At(0.62f, 1.6f),
            At(-0.62f, 1.6f), At(-0.66f, 1.1f), At(-0.94f, 0.62f), At(-1.04f, 0.2f), At(-0.8f, -0.1f)), skin);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Closed(
                At(side * 0.05f, 0.78f), At(side * 0.4f, 0.84f), At(side * 0.86f, 0.56f), At(side * 0.9f, 0.8f), At(side * 0.6f, 1.06f),
                At(side * 0.3f, 0.96f), At(side * 0.05f, 0.92f)), Dusk.Fade(0.3f));
            layers.Fold(
                (At(side * 0.04f, 0.72f), At(side * 0.4f, 0.9f), At(side * 0.84f, 0.5f), size * 0.09f),
                (At(side * 0.08f, 1.08f), At(side * 0.24f, 1.13f), At(side * 0.42f, 1.04f), size * 0.05f),
                (At(side * 0.08f, 1.32f), At(side * 0.22f, 1.37f), At(side * 0.38f, 1.3f), size * 0.05f));
        }

        layers.Dent(Curves.Closed(At(-0.02f, 0.2f), At(0.02f, 0.2f), At(0.035f, 1.5f), At(-0.035f, 1.5f)), 0.6f);
    }

    /// <summary>It swells above the elbow and below it.</summary>
    /// <param name="size">Half its width at the shoulder.</param>
    public static void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float size, SKColor skin)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, size, size * 0.92f, size * 0.7f, size * 0.8f, size * 0.54f), skin, joint: shoulder);
        var above = Limb.Towards(shoulder, elbow, 0.5f);
        float down = Limb.Direction(shoulder, elbow), ahead = Limb.Direction(elbow, wrist);
        layers.Fold(
            (Limb.From(Limb.Towards(shoulder, elbow, 0.22f), down + 90, size * 0.75f), above, Limb.From(Limb.Towards(shoulder, elbow, 0.3f),
                down - 90, size * 0.8f), size * 0.2f),
            (elbow, Limb.From(Limb.Towards(elbow, wrist, 0.45f), ahead + 90, size * 0.2f), Limb.Towards(elbow, wrist, 0.85f), size * 0.16f));
    }

    /// <summary>One that is covered by fur.</summary>
    public static void AddFurryArm(Layers layers, int seed, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 18, 17, 14, 13, 10), coat);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(shoulder, elbow), (elbow, wrist)])
            Fur.Lay(layers, seed + 2, 26, 9, chance => (Limb.Towards(from, to, chance.NextSingle())
                + new SKPoint(chance.NextSingle() * 20 - 10, chance.NextSingle() * 20 - 10), Limb.Direction(from, to)), 1.3f);
    }

    /// <summary>A shaggy one, which ends in a hoof.</summary>
    public static void AddHindLeg(Layers layers, int seed, SKPoint hip, SKPoint knee, SKPoint hock, float size, SKColor fur, SKColor hoof)
    {
        SKPoint At(float x, float y) => new(hock.X + x * size, hock.Y + y * size);
        float aside = hock.X > hip.X ? 1 : -1;
        foreach (float toe in Sides)
            layers.Add(Curves.Closed(
                At(toe * 0.04f, 0.3f), At(toe * 0.5f, 0.3f), At(toe * 0.74f, 1), At(toe * 0.74f, 1), At(toe * 0.04f, 1), At(toe * 0.04f, 1)), hoof);
        layers.Add(Limb.Along((knee, size * 0.66f), (hock, size * 0.5f)), fur.Mix(Dusk, 0.1f));
        layers.Add(Curves.Closed(
        [
            At(-0.5f, -0.5f), At(0.5f, -0.5f), .. Fur.Tufts(At(0.72f, 0.2f), At(0, 0.5f), 3, size * 0.22f),
            .. Fur.Tufts(At(-0.72f, 0.2f), At(0, 0.5f), 3, size * -0.22f).Reverse(),
        ]), fur.Mix(Dusk, 0.18f), 0.8f);
        layers.Add(Tail.Along((hip, size), (Limb.Towards(hip, knee, 0.5f) + new SKPoint(aside * size * 0.2f, 0), size * 1.06f), (knee, size * 0.74f)),
            fur,
            joint: hip);
        Fur.Lay(layers, seed, 40, size * 0.6f, chance => (Limb.Towards(hip, knee, chance.NextSingle()) +
            new SKPoint((chance.NextSingle() - 0.5f) * size * 1.7f, 0), Limb.Direction(hip, knee)), 1.4f);
    }

    /// <summary>From the front, with a foot that points outwards, as the leg does.</summary>
    /// <param name="thick">Half its width at the hip.</param>
    public static void AddLeg(Layers layers, SKPoint hip, SKPoint knee, SKPoint heel, float thick, SKColor skin, SKColor nail, int toes = 3)
    {
        float side = MathF.Sign(heel.X - hip.X), size = thick / 16;
        layers.Add(Tail.Along((hip, thick), (knee, thick * 0.82f), (heel, thick * 0.66f)), skin);
        SKPoint At(float x, float y) => heel + new SKPoint(side * x * size, y * size);
        layers.Add(Curves.Closed(At(-11, -6), At(11, -6), At(22, 8), At(22, 17), At(-15, 17), At(-15, 6)), skin);
        layers.Add(Limb.Along((Limb.Towards(knee, heel, 0.4f), thick * 0.6f), (heel, thick * 0.6f)), skin, 0);
        for (int i = 0; i < toes; i++)
        {
            float x = -10 + i * 28f / (toes - 1), wide = 17f / toes;
            layers.Add(Limb.Along((At(x, 9), wide * size), (At(x + 1, 14), wide * size)), skin, 0.9f);
            layers.Add(Curves.Closed(
                At(x - wide * 0.55f, 13), At(x + wide * 0.75f, 13), At(x + wide * 0.7f, 17), At(x + 1, 22), At(x + 1, 22), At(x - wide * 0.4f, 17)),
                nail, 0.8f);
        }
    }

    /// <summary>Fur that hangs from the forearm over the hand.</summary>
    public static void AddCuff(Layers layers, SKColor coat, SKPoint elbow, SKPoint wrist, float half)
    {
        float way = Limb.Direction(elbow, wrist);
        var from = Limb.Towards(elbow, wrist, 0.3f);
        layers.Add(Curves.Closed(
        [
            Limb.From(from, way - 90, half * 0.9f),
            .. Fur.Tufts(Limb.From(wrist, way - 90, half), Limb.From(wrist, way + 90, half), 4, half * 0.6f), Limb.From(from, way + 90, half * 0.9f),
        ]), coat, 0.8f);
    }

    /// <summary>A band around the wrist.</summary>
    public static void AddBand(Layers layers, SKPoint elbow, SKPoint wrist, float half, float wide, SKColor colour, SKColor stud)
    {
        float way = Limb.Direction(elbow, wrist);
        SKPoint At(float along, float across) => Limb.From(Limb.From(wrist, way, along), way + 90, across);
        layers.Add(Curves.Closed(
            At(-wide, -half * 1.06f), At(-wide, -half * 1.06f), At(-wide * 0.7f, 0), At(-wide, half * 1.06f), At(-wide, half * 1.06f),
            At(wide, half), At(wide, half), At(wide * 1.3f, 0), At(wide, -half), At(wide, -half)), colour);
        foreach (float across in (ReadOnlySpan<float>)[-0.6f, 0, 0.6f])
            layers.Add(Curves.Oval(At(wide * 0.2f, across * half), wide * 0.3f, wide * 0.3f), stud, 0.7f);
    }

    /// <summary>An open hand that is about to take hold of somebody.</summary>
    /// <param name="way">In degrees, where it reaches.</param>
    /// <param name="curl">By how many degrees its fingers bend.</param>
    public static void AddReach(Layers layers, SKPoint wrist, float way, float size, SKColor skin, SKColor nail, float curl = 40)
    {
        var palm = Limb.From(wrist, way, 10 * size);
        float thumb = curl > 0 ? 1 : -1;
        AddFinger(way + thumb * 74, 5, 15, 3.9f, -curl * 1.3f);
        foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-46, 20), (-17, 24), (12, 24), (38, 20)])
            AddFinger(way + turn * thumb, 6.5f, length, 3.7f, curl);
        layers.Add(Limb.Along((wrist, 6.4f * size), (palm, 9.4f * size)), skin, 0.9f);
        layers.Add(Limb.Along((Limb.From(wrist, way, -8 * size), 6 * size), (wrist, 6 * size)), skin, 0);
        foreach (float turn in (ReadOnlySpan<float>)[-30, 2, 34])
            layers.Cut(Curves.Open(Limb.From(palm, way + turn, 5 * size), Limb.From(palm, way + turn, 9 * size)), 0.8f, skin.Mix(Dusk, 0.5f));

        void AddFinger(float ahead, float from, float length, float thick, float bend)
        {
            SKPoint root = Limb.From(palm, ahead, from * size), joint = Limb.From(root, ahead, length * 0.52f * size);
            SKPoint tip = Limb.From(joint, ahead + bend, length * 0.48f * size), point = Limb.From(tip, ahead + bend * 1.6f, 11 * size);
            float across = ahead + bend * 1.2f + 90, half = thick * 0.8f * size;
            SKPoint left = Limb.From(tip, across, -half), right = Limb.From(tip, across, half);
            layers.Add(Curves.Closed(left, left, point, point, right, right), nail, 0.8f);
            layers.Add(Tail.Along((root, thick * 1.1f * size), (joint, thick * size), (tip, thick * 0.86f * size)), skin, 0.9f);
        }
    }
}
