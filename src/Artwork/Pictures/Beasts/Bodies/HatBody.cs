using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wizard's hat on a hat stand. It has the wand, which still glows, and knows whom to blame.</summary>
internal sealed class HatBody(Beast beast, SKColor felt) : IBeastBody
{
    private const float Floor = 125;

    private static readonly SKColor Beech = SKColor.Parse("F0CE98"), Glove = SKColor.Parse("F4EEE8"), Spell = SKColor.Parse("8FE0C8");

    public float Foot => Floor;

    public (float Left, float Right) Core => (-108, 76);

    public void Add(Layers layers)
    {
        AddStand(layers);
        AddHat(layers);
        AddGloves(layers);
        AddWizard(layers);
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
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-8, -30, 6), (18, -56, 5), (20, -24, 7), (-18, -8, 4)])
            layers.Tint(Light.Star(new(x, y), size, size * 0.42f, 5), Gold);
        layers.Add(Curves.Closed(new(-34, -4), new(0, 4), new(37, -4), new(38, 9), new(0, 17), new(-36, 9)), Gold);
        layers.Add(Polygon.Of([new(-9, -1), new(11, -1), new(11, 16), new(-9, 16)]), Gold.Mix(SKColors.White, 0.25f));
        layers.Add(Polygon.Of([new(-4, 4), new(6, 4), new(6, 11), new(-4, 11)]), felt.Mix(Dusk, 0.2f), 0.8f);
        layers.Add(Curves.Closed(
            new(-74, 22), new(-74, 22), new(-56, 6), new(-34, 4), new(0, 14), new(36, 4), new(60, 4), new(78, 16),
            new(78, 16), new(60, 24), new(34, 22), new(0, 27), new(-36, 23), new(-58, 26)), felt.Mix(SKColors.White, 0.08f));
    }

    /// <summary>They belong to nobody either.</summary>
    private void AddGloves(Layers layers)
    {
        SKPoint palm = new(60, 68);
        if (beast.Held is { } wand)
        {
            using var moved = layers.Move(palm, size: 0.64f);
            Thing.Add(layers, wand, default, -70, default, Tone.Find("gold")!);
        }

        Fist.Add(layers, new(66, 78), palm, -70, -130, 1.4f, Glove);
        layers.AddGlow(new(73, 32), 22, Spell);
        // That was him.
        Fist.AddPointing(layers, new(-82, -10), 90, 1.4f, Glove);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-89, -26), new(-75, -26)), (new(60, 84), new(74, 80))])
            layers.Add(Limb.Along((from, 3.6f), (to, 3.6f)), Glove);
    }

    /// <summary>An old man without a hat. He gets the blame.</summary>
    private static void AddWizard(Layers layers)
    {
        const float Middle = -78, Board = 80;
        layers.Add(Limb.Along((new(Middle, Board), 6), (new(Middle, Floor - 6), 6)), Wood.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([new(Middle - 38, Board - 9), new(Middle + 38, Board - 9), new(Middle + 38, Board + 9), new(Middle - 38, Board + 9)]),
            Wood);
        layers.Cut(Curves.Open(new(Middle - 38, Board), new(Middle + 38, Board)), 1.4f);
        foreach (float side in Sides)
        {
            float x = Middle + side * 28;
            layers.Add(Curves.Oval(x, Board, 6, 6), Ink, 0);
            new PaintedHand(layers, new(x, Board + 2), new(x, Board - 1), 90 - side * 14, 0.8f, Villagers.SkinOf(layers), null).Add(Hand.Open, 90);
        }

        Villagers.AddHead(layers, new(Middle, 59), 1.6f, null, new(1.2f, -1.4f));
        layers.Add(Curves.Closed(new(Middle - 17, 66), new(Middle - 6, 70), new(Middle + 6, 70), new(Middle + 17, 66), new(Middle + 13, 86),
            new(Middle, 104), new(Middle, 104), new(Middle - 13, 86)), Linen.Mix(SKColors.White, 0.5f), 0.9f);
    }
}
