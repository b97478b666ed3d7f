using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>An octopus that mothers whole armies: it has an arm for each soldier, and one left.</summary>
internal static class Motherly
{
    public static readonly Errand Errand = new(92, AddBody, AddBefore) { Core = IBeastBody.Uncut };

    private static readonly SKColor Ribbon = SKColor.Parse("F08AB0");

    private static void AddBody(Layers layers, Coat coat)
    {
        SKColor far = coat.Own.Mix(Dusk, 0.2f), near = coat.Own.Mix(Dusk, 0.06f);
        AddChild(layers, new(-62, -84), 4, far, coat.Pale, (new(-16, 18), 12), (new(-50, 2), 11), (new(-72, -32), 9.6f), (new(-64, -70), 8));
        // This one is for whoever comes next.
        Tentacle.Add(layers, far, coat.Pale, 1,
            (new(16, 16), 12), (new(48, 0), 12), (new(62, -34), 10.4f), (new(54, -76), 8.4f), (new(64, -108), 6.4f), (new(86, -112), 4.6f),
            (new(92, -94), 3), (new(80, -90), 1));
        AddChild(layers, new(-84, 6), 2, near, coat.Pale, (new(-14, 28), 12), (new(-50, 48), 12), (new(-80, 42), 9.6f), (new(-88, 22), 8));
        AddChild(layers, new(84, -14), 7, near, coat.Pale, (new(14, 28), 12), (new(50, 44), 12), (new(80, 30), 9.6f), (new(88, 4), 8));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddCap(layers);
        Tentacle.Add(layers, coat.Own, coat.Pale, -1, (new(-8, 38), 11), (new(-26, 66), 11), (new(-52, 84), 9), (new(-80, 84), 7),
            (new(-94, 70), 4), (new(-86, 62), 1));
        Tentacle.Add(layers, coat.Own, coat.Pale, 1, (new(10, 38), 11), (new(26, 68), 11), (new(54, 86), 9), (new(80, 82), 7), (new(92, 66), 4),
            (new(84, 60), 1));
        layers.Add(Limb.Along((new(-4, 44), 12), (new(-2, 110), 15)), coat.Own);
    }

    /// <summary>Somebody in a helmet and a bib, held tight.</summary>
    private static void AddChild(
        Layers layers, SKPoint belt, int number, SKColor skin, SKColor pale, params ReadOnlySpan<(SKPoint Place, float Radius)> arm)
    {
        const float Size = 1.5f;
        Tentacle.Add(layers, skin, pale, belt.X > 0 ? 1 : -1, arm);
        var guest = new Guest(layers, belt, Size, number);
        guest.AddLegs();
        guest.Add(isLost: true, hasHelmet: true);
        SKPoint At(float x, float y) => new(belt.X + x * Size, belt.Y + y * Size);
        layers.Add(Curves.Closed(At(-6, -11), At(6, -11), At(7, -3), At(0, 1), At(-7, -3)), SKColors.White, 0.8f);
        layers.Tint(Curves.Oval(At(0, -6), 2, 2), Ribbon);
        float side = MathF.Sign(belt.X);
        layers.Add(Tail.Along((At(side * 11, 8), 6.4f), (At(side * 2, 3), 6), (At(-side * 9, 1), 4.6f), (At(-side * 13, -7), 2.4f),
            (At(-side * 9, -10), 0.8f)), skin);
    }

    /// <summary>With a frill and a bow.</summary>
    private static void AddCap(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-14, -78), new(16, -78), new(42, -58), new(46, -32), new(30, -26), new(0, -34), new(-28, -26), new(-45, -32), new(-41, -58)), Linen);
        layers.Fold((new(-16, -34), new(-20, -52), new(-10, -68), 5), (new(18, -34), new(22, -52), new(12, -68), 5),
            (new(0, -36), new(1, -50), new(0, -64), 4));
        for (int i = 0; i < 9; i++)
        {
            float across = (i - 4) / 4f;
            layers.Add(Curves.Oval(1 + across * 45, -35 + across * across * 12, 8, 8.6f), SKColors.White, 0.9f);
        }

        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(new(0, -46), new(side * 12, -58), new(side * 20, -52), new(side * 18, -40), new(side * 8, -42)), Ribbon);
        layers.Add(Curves.Oval(0, -47, 4.6f, 4.6f), Ribbon.Mix(Dusk, 0.1f));
    }
}
