using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>What is left of people, and gets on with it.</summary>
internal static class Bones
{
    public static readonly SKColor Colour = SKColor.Parse("F2E8CE");

    /// <summary>A skull, 22 wide.</summary>
    /// <param name="look">Where its lights look, sideways and downwards.</param>
    /// <param name="gape">How far its jaw hangs.</param>
    public static void AddSkull(Layers layers, SKPoint middle, float size, SKColor eyes, SKPoint look = default, float gape = 0)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        layers.Add(Curves.Closed(At(-7, 6), At(7, 6), At(7.6f, 12 + gape), At(4, 16 + gape), At(-4, 16 + gape), At(-7.6f, 12 + gape)),
            Colour.Mix(Dusk, 0.14f), 0.9f);
        layers.Tint(Curves.Closed(At(-6, 6), At(6, 6), At(5.4f, 10.6f + gape), At(-5.4f, 10.6f + gape)), Ink);
        layers.Add(Curves.Closed(
            At(-10, -9), At(0, -14), At(10, -9), At(12, 0), At(9, 6), At(6, 8), At(6, 11), At(-6, 11), At(-6, 8), At(-9, 6), At(-12, 0)), Colour,
            0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-3, 0, 3])
            layers.Cut(Curves.Open(At(x, 7.6f), At(x, 10.6f)), 0.8f);
        layers.Tint(Curves.Closed(At(0, 2), At(0, 2), At(1.8f, 5.4f), At(-1.8f, 5.4f)), Ink);
        foreach (float side in Sides)
        {
            layers.Tint(Spot(side * 4.8f, -0.6f, 3.5f, 3.9f), Ink);
            layers.Tint(Spot(side * 4.8f + look.X, -0.6f + look.Y, 1.5f, 1.5f), eyes);
        }
    }

    /// <summary>Two bones with their joints.</summary>
    public static void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float size)
    {
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(shoulder, elbow), (elbow, wrist)])
            layers.Add(Limb.Along(
                (from, 3 * size), (Limb.Towards(from, to, 0.2f), 1.7f * size), (Limb.Towards(from, to, 0.8f), 1.7f * size), (to, 3 * size)), Colour,
                0.9f);
    }

    /// <param name="way">In degrees, where its fingers point.</param>
    /// <param name="fingers">How many are stretched out, beginning beside the thumb.</param>
    /// <param name="side">-1 with the thumb on the other side.</param>
    /// <param name="isThumbIn">Whether it lies on the other fingers.</param>
    public static void AddHand(Layers layers, SKPoint wrist, float way, float size, int fingers = 4, float side = 1, bool isThumbIn = false)
    {
        var palm = Limb.From(wrist, way, 5 * size);
        for (int i = 0; i < 4; i++)
        {
            float turn = way + side * (i - 1.5f) * 17;
            SKPoint knuckle = Limb.From(palm, turn, 4 * size), joint = Limb.From(knuckle, turn, 6 * size);
            layers.Add(i < fingers
                ? Limb.Along((knuckle, 1.7f * size), (joint, 1.5f * size), (Limb.From(joint, turn + side * 6, 5 * size), 1.2f * size))
                : Limb.Along((knuckle, 1.7f * size), (Limb.From(knuckle, turn - side * 100, 4 * size), 1.7f * size)), Colour, 0.8f);
        }

        var thumb = Limb.From(palm, way - side * 80, 3 * size);
        if (!isThumbIn)
            layers.Add(Limb.Along((thumb, 1.7f * size), (Limb.From(thumb, way - side * 50, 8 * size), 1.3f * size)), Colour, 0.8f);
        layers.Add(Curves.Oval(palm, 4.6f * size, 4.4f * size), Colour, 0.8f);
        if (isThumbIn)
            layers.Add(Limb.Along((thumb, 1.7f * size), (Limb.From(palm, way + side * 50, 3.4f * size), 1.5f * size)), Colour, 0.8f);
    }

    /// <summary>A spine with ribs, from the neck down.</summary>
    public static void AddChest(Layers layers, SKPoint neck, float size, int ribs = 5)
    {
        SKPoint At(float x, float y) => new(neck.X + x * size, neck.Y + y * size);
        layers.Add(Limb.Along((At(0, -2), 2.6f * size), (At(0, 8 + ribs * 7), 2.6f * size)), Colour.Mix(Dusk, 0.2f));
        for (int i = ribs - 1; i >= 0; i--)
        {
            foreach (float side in Sides)
            {
                float reach = 17 - MathF.Abs(i - 1.6f) * 2.2f, y = 6 + i * 6.6f;
                layers.Add(Tail.Along((At(0, y), 2 * size), (At(side * reach * 0.7f, y - 2), 2 * size), (At(side * reach, y + 4), 1.9f * size),
                    (At(side * reach * 0.5f, y + 9), 1.5f * size)), Colour, 0.9f);
            }
        }

        layers.Add(Limb.Along((At(-17, 2), 2.2f * size), (At(0, 4), 2.4f * size), (At(17, 2), 2.2f * size)), Colour, 0.9f);
    }

    /// <summary>One bone, with a knob at each end.</summary>
    public static void AddBone(Layers layers, SKPoint from, SKPoint to, float size, SKColor colour)
    {
        float way = Limb.Direction(from, to);
        using var all = new SKPathBuilder();
        using (var shaft = Limb.Along((from, size * 0.8f), (Limb.Towards(from, to, 0.5f), size * 0.62f), (to, size * 0.8f)))
            all.AddPath(shaft);
        foreach (float side in Sides)
        {
            AddKnob(from, way + side * 90);
            AddKnob(to, way + side * 90);
        }

        layers.Add(all.Detach(), colour);

        void AddKnob(SKPoint end, float aside)
        {
            var knob = Limb.From(end, aside, size * 0.55f);
            all.AddCircle(knob.X, knob.Y, size * 0.82f);
        }
    }

    /// <summary>The chest of a giant, and what glows in it.</summary>
    /// <param name="neck">Where the topmost rib is.</param>
    public static void AddGiantChest(Layers layers, SKPoint neck, float size, SKColor colour, SKColor glow)
    {
        SKPoint At(float x, float y) => new(neck.X + x * size, neck.Y + y * size);
        layers.Add(Curves.Closed(
            At(-0.5f, -0.1f), At(0.5f, -0.1f), At(0.86f, 0.3f), At(0.8f, 0.9f), At(0.4f, 1.24f), At(-0.4f, 1.24f), At(-0.8f, 0.9f), At(-0.86f, 0.3f)),
            Ink);
        layers.Bloom(At(0, 0.6f), size * 0.86f, size * 0.8f, glow);
        layers.Add(Limb.Along((At(0, -0.3f), size * 0.1f), (At(0, 1.7f), size * 0.11f)), colour.Mix(Dusk, 0.2f));
        for (float y = 1.3f; y < 1.7f; y += 0.17f)
            layers.Add(Curves.Oval(At(0, y), size * 0.17f, size * 0.075f), colour.Mix(Dusk, 0.1f), 0.9f);
        for (int i = 4; i >= 0; i--)
        {
            foreach (float side in Sides)
            {
                float y = i * 0.24f, reach = 0.78f + 0.14f * MathF.Sin(i * 0.9f) - (i == 4 ? 0.14f : 0);
                layers.Add(Tail.Along(
                    (At(side * 0.04f, y + 0.1f), size * 0.075f), (At(side * reach * 0.6f, y - 0.06f), size * 0.085f),
                    (At(side * reach, y + 0.12f), size * 0.085f), (At(side * reach * 0.8f, y + 0.32f), size * 0.06f)), colour, 0.9f);
            }
        }

        layers.Add(Limb.Along((At(0, 0), size * 0.12f), (At(0, 0.86f), size * 0.09f)), colour.Mix(SKColors.White, 0.08f), 0.9f);
    }

    /// <summary>A hand that closes around something.</summary>
    /// <param name="axis">In degrees, the direction of what it holds.</param>
    public static void AddFist(Layers layers, SKPoint palm, float axis, float ahead, float size, SKColor colour)
    {
        layers.Add(Limb.Along((Limb.From(palm, ahead + 180, size * 0.9f), size * 0.6f), (palm, size * 0.8f)), colour.Mix(Dusk, 0.2f));
        for (int i = 0; i < 4; i++)
        {
            var knuckle = Limb.From(palm, axis, size * (0.86f - i * 0.56f));
            layers.Add(Limb.Along((Limb.From(knuckle, ahead, size * 0.75f), size * 0.3f),
                (Limb.From(knuckle, ahead + 180, size * 0.15f), size * 0.24f),
                (Limb.From(knuckle, ahead + 180, size * 0.6f), size * 0.28f)), colour, 0.8f);
        }
    }
}
