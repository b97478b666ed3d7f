using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Somebody before a mirror, in boots that have been everywhere, and their reflection, which steps out in new shoes.</summary>
internal sealed class MirrorBody(Beast beast, SKColor frame) : IBeastBody
{
    private const float Floor = 96;

    private static readonly SKColor Ruby = SKColor.Parse("B02838"), Patent = SKColor.Parse("2E78D8"), Shirt = SKColor.Parse("5FA066"),
        Hair = SKColor.Parse("C8642E"), Boot = SKColor.Parse("8A6A50");

    private readonly SKColor gold = beast.ColourOf("pale", Gold), glass = frame.Mix(SKColor.Parse("9AD0F0"), 0.5f);

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        using (layers.Move(new(10, -24)))
        {
            AddMirror(layers);
            AddReflection(layers);
        }

        AddSomebody(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
    }

    private void AddMirror(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Along((P(side, 34, 40), 4), (P(side, 50, Floor + 20), 4)), gold.Mix(Dusk, 0.25f));
        layers.Add(Curves.Oval(1, -12, 52, 70), gold);
        for (int i = 0; i < 12; i++)
        {
            float way = i * MathF.Tau / 12;
            layers.Add(Curves.Oval(1 + MathF.Cos(way) * 47.6f, -12 + MathF.Sin(way) * 65.6f, 4.8f, 4.8f),
                i % 3 == 0 ? Ruby : gold.Mix(SKColors.White, 0.3f), 0.8f);
        }

        layers.Add(Curves.Closed(P(-1, 18, -78), P(-1, 12, -92), P(1, 0, -98), P(1, 12, -92), P(1, 18, -78)), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(1, -87, 4.4f, 5.4f), Ruby, 0.8f);
        layers.Add(Curves.Oval(1, -12, 41.5f, 59), glass.Mix(Dusk, 0.3f), 0.9f);
        foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-24, 7), (-10, 3), (18, 8)])
            layers.Tint(Polygon.Of([new(x + 30, -76), new(x + 30 + wide, -76), new(x - 30 + wide, 56), new(x - 30, 56)]),
                SKColors.White.Fade(0.3f));
    }

    /// <summary>Of the same glass, with a hand on the frame. Everybody may look at the shoe.</summary>
    private void AddReflection(Layers layers)
    {
        var cloth = glass.Mix(SKColors.White, 0.1f);
        SKColor skin = glass.Mix(SKColors.White, 0.5f), trousers = glass.Mix(Dusk, 0.08f);
        // The other leg is seen down to the edge of the glass.
        layers.Add(Polygon.Of([new(-16, 20), new(-16, 41.8f), new(-8, 45.6f), new(1, 47), new(8, 46), new(10, 20)]), trousers);
        var ankle = new SKPoint(40, 50);
        layers.Add(Tail.Along((new(5, 33), 10), (new(18, 29), 10.4f), (new(30, 37), 9), (ankle, 7.6f)), trousers, joint: new(2, 34));
        layers.Polish(0.7f);
        layers.Add(Curves.Closed(
            new(-7, -14), new(9, -14), new(25, -6), new(19, 12), new(19, 27), new(19, 27), new(-17, 27), new(-17, 27), new(-17, 12), new(-23, -6)),
            cloth);
        layers.Polish(0.7f);
        AddHead(layers, new(1, -32), glass.Mix(SKColors.White, 0.55f), glass.Mix(Dusk, 0.14f), isSmug: true);
        layers.Add(Limb.Along((new(-17, 23), 4), (new(-11, 26), 4.4f)), skin, 0.9f);
        layers.Add(Limb.Arm(new(-16, 0), new(-28, 14), new(-18, 22), 7, 6, 5.6f, 5, 4.4f), cloth, joint: new(-13, -2));
        layers.Add(Limb.Arm(new(18, 0), new(28, 15), new(36, -5), 7, 6, 5.6f, 5, 4.4f), cloth, joint: new(15, -2));
        layers.Add(Curves.Closed(new(32, -4), new(31, -14), new(37, -24), new(42, -22), new(42, -2), new(39, -2)), skin, 0.9f);
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((new(40, -21 + i * 5.8f), 3), (new(56, -22 + i * 6), 2.7f)), skin, 0.8f);
        using var moved = layers.Move(ankle, -36, 1.05f);
        layers.Add(Curves.Closed(
            new(-10, -8), new(10, -8), new(12, 2), new(26, 4), new(40, 10), new(44, 18), new(40, 20), new(40, 20), new(14, 20), new(6, 14),
            new(1, 14), new(1, 22), new(1, 22), new(-9, 22), new(-9, 22), new(-11, 6)), Patent);
        layers.Polish(0.7f);
        layers.Add(Polygon.Of([new(12, -1), new(26, 2), new(23, 13), new(9, 10)]), Gold);
        layers.Add(Polygon.Of([new(15, 3), new(21, 4.4f), new(20, 9), new(14, 7.6f)]), Patent, 0.8f);
        layers.AddGlow(new(32, 10), 9, SKColors.White.Fade(0.8f));
    }

    private static void AddSomebody(Layers layers)
    {
        using var moved = layers.Move(new(-42, 12));
        var skin = Villagers.SkinOf(layers);
        foreach (float x in (ReadOnlySpan<float>)[13, -9])
        {
            layers.Add(Limb.Along((new(x - 2, 52), 9), (new(x - 2, 66), 8)), SKColor.Parse("4A4468"));
            AddBoot(layers, new(x, 85), skin);
        }

        layers.Add(Curves.Closed(new(-8, 18), new(8, 18), new(24, 26), new(23, 57), new(23, 57), new(-23, 57), new(-23, 57), new(-24, 26)), Shirt);
        AddHead(layers, default, skin, Hair, isSmug: false);
        layers.Add(Limb.Arm(new(18, 32), new(32, 54), new(47, 45), 8, 7, 6.6f, 6, 5), Shirt.Mix(SKColors.White, 0.1f));
        AddPointingHand(layers, new(55, 41), skin);
        layers.Add(Limb.Arm(new(-19, 32), new(-33, 46), new(-23, 24), 8, 7, 6.6f, 6, 5), Shirt.Mix(SKColors.White, 0.1f));
        Fist.Add(layers, new(-22, 22), new(-18, 14), -50, -70, 0.8f, skin);
    }

    /// <summary>Small and plump, pointing up at the shoe.</summary>
    private static void AddPointingHand(Layers layers, SKPoint palm, SKColor skin)
    {
        using var moved = layers.Move(palm, -24);
        // It is in the shade of them both, where skin looks like wood.
        layers.AddGlow(new(8, -2), 16, skin.Fade(0.6f));
        skin = skin.Mix(SKColors.White, 0.3f);
        layers.Add(Limb.Along((new(-8, 0), 5), (new(0, 0), 7.4f)), skin, 0.9f);
        layers.Add(Limb.Along((new(3, -4), 3.2f), (new(12, -4.6f), 3)), skin, 0.9f);
        foreach (float y in (ReadOnlySpan<float>)[6.4f, 2.6f, -0.8f])
            layers.Add(Limb.Along((new(1, y), 2.5f), (new(6.4f, y), 2.6f)), skin, 0.8f);
        layers.Add(Limb.Along((new(-4, -3), 2.8f), (new(2.4f, 0), 2.6f)), skin, 0.8f);
    }

    /// <summary>The same one twice.</summary>
    private static void AddHead(Layers layers, SKPoint middle, SKColor skin, SKColor hair, bool isSmug)
    {
        using var moved = layers.Move(middle);
        layers.Add(Curves.Oval(0, -26, 9, 8), hair);
        layers.Add(Curves.Closed(new(-20, 8), new(-23, -12), new(0, -28), new(23, -12), new(20, 8), new(0, 14)), hair);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(side * 17, 2, 4, 5), skin, 0.8f);
        layers.Add(Curves.Closed(new(-17, -12), new(0, -18), new(17, -12), new(18, 6), new(9, 20), new(-9, 20), new(-18, 6)), skin);
        foreach (float side in Sides)
            layers.Tint(
                [Curves.Oval(side * 8, 7, 0.9f, 0.9f), Curves.Oval(side * 12, 6, 0.9f, 0.9f), Curves.Oval(side * 10, 10, 0.9f, 0.9f)],
                hair.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-19, -4), new(-18, -17), new(0, -23), new(18, -17), new(19, -4), new(10, -9), new(0, -15), new(-10, -9)), hair, 0.9f);
        layers.Add(Curves.Oval(0.4f, 5, 3.6f, 3), skin.Mix(Red, 0.14f), 0.7f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(side * 7.4f, -1.6f, 4.6f, 5.4f), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(side * 7.4f + (isSmug ? -1.6f : 1.8f), -0.6f, 2.2f, 2.7f), Ink);
            if (isSmug)
                layers.Tint(Polygon.Of(new SKRect(side * 7.4f - 6, -9, side * 7.4f + 6, -2.4f)), skin.Mix(Dusk, 0.2f));
        }

        if (isSmug)
            layers.Pen((new(-8, 11), new(1, 17), new(10, 9), 2.6f));
        else
            layers.Add(Curves.Oval(0, 13, 3.2f, 3.6f), Shade, 0.7f);
    }

    /// <summary>A toe would like to know what is going on.</summary>
    private static void AddBoot(Layers layers, SKPoint heel, SKColor skin)
    {
        using var moved = layers.Move(heel);
        layers.Add(Curves.Oval(14, -6, 5, 4), skin, 0.9f);
        layers.Add(Curves.Closed(
            new(-11, 0), new(-11, 0), new(-10, -23), new(-10, -23), new(6, -23), new(6, -14), new(14, -12), new(12, -6), new(15, 0), new(15, 0)),
            Boot);
        layers.Add(Limb.Along((new(-11, -1), 2), (new(17, -1), 2)), Leather.Mix(Dusk, 0.3f), 0.8f);
        layers.Add(Polygon.Of([new(-7, -18), new(0, -17), new(-1, -10), new(-7, -10)]), SKColor.Parse("5A7A8A"), 0.8f);
    }
}
