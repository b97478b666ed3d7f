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
        AddChild(layers, new(-62, -84), 4, far, coat.Pale, (new(-16, 18), 12), (new(-50, 6), 11), (new(-82, -30), 9.6f));
        // This one is for whoever comes next.
        Tentacle.Add(layers, far, coat.Pale, 1,
            (new(16, 16), 12), (new(48, 0), 12), (new(62, -34), 10.4f), (new(54, -76), 8.4f), (new(64, -108), 6.4f), (new(86, -112), 4.6f),
            (new(92, -94), 3), (new(80, -90), 1));
        AddChild(layers, new(-80, 4), 2, near, coat.Pale, (new(-14, 28), 12), (new(-50, 52), 12), (new(-88, 50), 10));
        AddChild(layers, new(80, -14), 7, near, coat.Pale, (new(14, 28), 12), (new(50, 48), 12), (new(88, 36), 10));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddCap(layers);
        Tentacle.Add(layers, coat.Own, coat.Pale, -1, (new(-8, 38), 11), (new(-26, 66), 11), (new(-52, 84), 9), (new(-80, 84), 7),
            (new(-94, 70), 4), (new(-86, 62), 1));
        Tentacle.Add(layers, coat.Own, coat.Pale, 1, (new(10, 38), 11), (new(26, 68), 11), (new(54, 86), 9), (new(80, 82), 7), (new(92, 66), 4),
            (new(84, 60), 1));
        layers.Add(Tail.Along((new(-4, 44), 13), (new(-4, 68), 12), (new(6, 82), 8), (new(20, 80), 4), (new(20, 71), 0.8f)), coat.Own);
        AddBow(layers);
    }

    /// <summary>Somebody in a helmet and a bib, held tight.</summary>
    /// <param name="arm">Up to where it bends around them.</param>
    private static void AddChild(
        Layers layers, SKPoint belt, int number, SKColor skin, SKColor pale, params ReadOnlySpan<(SKPoint Place, float Radius)> arm)
    {
        const float Size = 1.5f;
        var guest = new Guest(layers, belt, Size, number);
        guest.AddLegs();
        guest.Add(isLost: true, hasHelmet: true);
        SKPoint At(float x, float y) => new(belt.X + x * Size, belt.Y + y * Size);
        layers.Add(Curves.Closed(At(-6, -11), At(6, -11), At(7, -3), At(0, 1), At(-7, -3)), SKColors.White, 0.8f);
        layers.Trim(Curves.Open(At(-7, -10), At(-6, -3), At(0, 0), At(6, -3), At(7, -10)), 2, Ribbon);
        float side = MathF.Sign(belt.X);
        Tentacle.Add(layers, skin, pale, side, [.. arm, (At(side * 16, 12), 8.4f), (At(side * 12, 2), 7.4f), (At(0, 2), 6.4f),
            (At(-side * 11, 0), 4.8f), (At(-side * 14, -8), 2.6f), (At(-side * 9, -10), 0.8f)]);
    }

    /// <summary>With a frill, and tied below the chin.</summary>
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
    }

    private static void AddBow(Layers layers)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Add(Tail.Along((new(side * 39, -20), 2.6f), (new(side * 32, 12), 2.6f), (new(side * 4, 38), 2.6f)), Ribbon, 0.9f);
            layers.Add(Curves.Closed(new(0, 38), new(side * 14, 24), new(side * 25, 30), new(side * 23, 48), new(side * 10, 46)), Ribbon);
        }

        layers.Add(Curves.Oval(0, 38, 5, 5), Ribbon.Mix(Dusk, 0.1f));
    }
}
