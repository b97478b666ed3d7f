using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wizard's hat on a hat stand. It has the wand, which still glows, and knows whom to blame.</summary>
internal sealed class HatBody(Beast beast, SKColor felt) : IBeastBody
{
    private const float Floor = 125;

    private static readonly SKColor Beech = SKColor.Parse("F0CE98"), Robe = SKColor.Parse("6A6A9A"), Slime = SKColor.Parse("A6E048");

    public float Foot => Floor;

    public (float Left, float Right) Core => (-118, 76);

    public void Add(Layers layers)
    {
        AddStand(layers);
        AddHat(layers);
        AddWizard(layers);
        AddHands(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
    }

    /// <summary>Turned from beech, with a painted smile: nobody has ever asked it for a spell.</summary>
    private static void AddStand(Layers layers)
    {
        layers.Add(Limb.Along((new(4, 70), 7), (new(4, Floor - 8), 6)), Beech.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(new(-34, Floor), new(-34, Floor), new(-24, Floor - 12), new(32, Floor - 12), new(42, Floor), new(42, Floor)), Beech);
        layers.Add(Curves.Oval(4, 88, 13, 5.4f), Beech);
        layers.Add(Curves.Closed(new(-30, 8), new(38, 8), new(41, 34), new(32, 62), new(6, 76), new(-20, 62), new(-33, 34)), Beech);
        foreach (float side in Sides)
        {
            layers.Bloom(new(12 + side * 19, 50), 7, 5, Red.Fade(0.5f));
            layers.Pen((new(12 + side * 13 - 7, 38), new(12 + side * 13, 45), new(12 + side * 13 + 7, 38), 2.6f));
        }

        layers.Pen((new(3, 56), new(16, 64), new(26, 53), 2.4f));
    }

    private void AddHat(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-33, 12), new(-30, -20), new(-20, -48), new(-2, -72), new(26, -86), new(54, -80),
            new(54, -80), new(38, -70), new(34, -50), new(38, -20), new(36, 12)), felt);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-22, -42), new(-4, -38), new(10, -46)), (new(34, -52), new(20, -44), new(12, -32)),
            (new(-26, -24), new(-14, -18), new(-4, -22)), (new(2, -70), new(16, -66), new(28, -72)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.2f, felt.Mix(Dusk, 0.55f));
        layers.Add(Curves.Closed(new(-34, -4), new(0, 4), new(37, -4), new(38, 9), new(0, 17), new(-36, 9)), Gold);
        layers.Add(Polygon.Of([new(-9, -1), new(11, -1), new(11, 16), new(-9, 16)]), Gold.Mix(SKColors.White, 0.25f));
        layers.Add(Polygon.Of([new(-4, 4), new(6, 4), new(6, 11), new(-4, 11)]), felt.Mix(Dusk, 0.2f), 0.8f);
        layers.Add(Curves.Closed(
            new(-74, 22), new(-74, 22), new(-56, 6), new(-34, 4), new(0, 14), new(36, 4), new(60, 4), new(78, 16),
            new(78, 16), new(60, 24), new(34, 22), new(0, 27), new(-36, 23), new(-58, 26)), felt.Mix(SKColors.White, 0.08f));
    }

    /// <summary>Of beech, too. One points out who did it.</summary>
    private void AddHands(Layers layers)
    {
        AddArm(layers, new(50, 104), new(64, 82));
        var palm = new SKPoint(60, 68);
        if (beast.Held is { } wand)
        {
            using var moved = layers.Move(palm, size: 0.64f);
            Thing.Add(layers, wand, default, -70, default, Tone.Find("gold")!);
        }

        Fist.Add(layers, new(66, 78), palm, -70, -130, 1.4f, Beech);
        layers.Add(Limb.Along((new(75, 28), 4), (new(82, 36), 2.4f), (new(82, 48), 4)), Slime, 0.9f);
        layers.AddGlow(new(73, 32), 22, Slime);
        AddArm(layers, new(-16, 108), new(-28, 84));
        Fist.AddPointing(layers, new(-36, 74), 196, 1.1f, Beech);
    }

    private static void AddArm(Layers layers, SKPoint elbow, SKPoint wrist)
    {
        layers.Add(Limb.Along((new(4, 88), 4), (elbow, 3.6f), (wrist, 3.4f)), Beech.Mix(Dusk, 0.08f));
        foreach (var joint in (ReadOnlySpan<SKPoint>)[elbow, wrist])
            layers.Add(Curves.Oval(joint, 5, 5), Beech, 0.9f);
    }

    /// <summary>An old man without a hat, with a mop and with all that came out of the wand.</summary>
    private static void AddWizard(Layers layers)
    {
        using var moved = layers.Move(new(-80, 0));
        var skin = Villagers.SkinOf(layers);
        layers.Add(Curves.Closed(
            new(-8, 62), new(8, 62), new(25, 76), new(29, Floor), new(29, Floor), new(-29, Floor), new(-29, Floor), new(-25, 76)), Robe);
        layers.Fold((new(14, 84), new(16, 104), new(20, 122), 5));
        AddMop(layers, -27);
        layers.Add(Limb.Arm(new(-14, 76), new(-18, 100), new(-26, 92), 8, 7.4f, 7, 7, 6), Robe.Mix(SKColors.White, 0.1f));
        Fist.Add(layers, new(-26, 92), new(-27, 85), -90, -90, 0.8f, skin);
        Villagers.AddHead(layers, new(0, 52), 1.7f, null, new(1.2f, -1.4f), isAwake: true);
        layers.Add(Curves.Closed(new(-17, 61), new(-7, 69), new(7, 69), new(17, 61), new(13, 84), new(0, 102), new(0, 102), new(-13, 82)),
            Linen.Mix(SKColors.White, 0.5f), 0.9f);
        layers.Add(Curves.Closed(
            new(-19, 40), new(-20, 26), new(-8, 27), new(0, 19), new(9, 26), new(20, 24), new(20, 40), new(21, 74), new(23, 84), new(14, 84),
            new(16, 70), new(14, 45), new(8, 43), new(1, 42), new(-3, 46), new(-8, 43), new(-13, 44), new(-12, 62), new(-10, 72), new(-19, 72),
            new(-17, 60)), Slime, 0.9f);
        layers.Tint(Curves.Closed(new(-14, 36), new(-9, 30), new(0, 28), new(-6, 34)), SKColors.White.Fade(0.8f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(3, 74, 4.4f), (18, 84, 5), (22, 104, 6.4f), (-2, 112, 5)])
            layers.Add(Limb.Along((new(x, y), size * 0.6f), (new(x + 1, y + size * 1.4f), size)), Slime, 0.8f);
    }

    /// <summary>He has begun.</summary>
    private static void AddMop(Layers layers, float x)
    {
        layers.Add(Limb.Along((new(x, 34), 2), (new(x, Floor - 4), 2)), Wood);
        foreach (int i in (ReadOnlySpan<int>)[-4, 4, -3, 3, -2, 2, -1, 1, 0])
        {
            SKPoint top = new(x + i * 1.6f, 28), end = new(x + i * 3.4f, 62 - i * i + i % 2 * 2);
            layers.Add(Tail.Along((top, 1.5f), (new(x + i * 3.6f, 38), 1.9f), (end, 2)), Linen, 0.7f);
            layers.Tint(Curves.Oval(end, 5, 9), Slime);
        }

        layers.Add(Limb.Along((new(x - 6, 28), 3.4f), (new(x + 6, 28), 3.4f)), Red);
    }
}
