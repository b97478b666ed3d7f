using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>How one reads a contract to somebody: the large words for all to see, the small ones for no one to hear.</summary>
internal static class SmallPrint
{
    public static readonly Errand Errand = new(122, null, AddBefore) { AddOnChest = AddGown, Core = (-74, 78), Lean = -8 };

    private static readonly SKColor Vellum = SKColor.Parse("F3E2B8"), Brass = SKColor.Parse("D89A3A"), Gown = SKColor.Parse("3A3058");

    /// <summary>With the two white bands that attorneys wear at the neck.</summary>
    private static void AddGown(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-20, 28), new(22, 28), new(42, 38), new(52, 56), new(48, 190), new(48, 190), new(-48, 190), new(-48, 190), new(-52, 56),
            new(-40, 38)), Gown);
        foreach (float side in Sides)
            layers.Add(Polygon.Of([new(1, 40), new(1 + side * 9, 40), new(1 + side * 15, 72), new(1 + side * 3, 72)]),
                Linen.Mix(SKColors.White, 0.5f));
        layers.Add(Curves.Closed(new(-22, 30), new(0, 38), new(24, 30), new(24, 38), new(1, 48), new(-22, 38)), Linen.Mix(SKColors.White, 0.5f));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        Regalia.AddSleeve(layers, Gown, new(44, 52), new(76, 90), new(74, 66), Linen);
        using (layers.Move(new(0, 4), size: 0.9f))
            AddContract(layers);
        Regalia.AddSleeve(layers, Gown, new(-42, 52), new(-32, 92), new(0, 66), Linen);
        foreach (var (palm, way) in (ReadOnlySpan<(SKPoint, float)>)[(new(6, 61), -40), (new(72, 58), -110)])
            Paw.Add(layers, palm, way, 1.2f, coat.Dark.Mix(SKColors.White, 0.16f));
        AddListener(layers);
    }

    private static void AddContract(Layers layers)
    {
        layers.Add(Curves.Closed(new(8, 44), new(8, 44), new(74, 40), new(74, 40), new(72, 80), new(80, 154), new(80, 154), new(2, 156), new(2, 156),
            new(10, 86)), Vellum);
        layers.Add(Limb.Along((new(6, 45), 4.6f), (new(76, 40), 4.6f)), Vellum.Mix(Wood, 0.18f));
        // What it is all about, as far as anybody can see.
        foreach (float side in Sides)
            layers.Add(Polygon.Of([new(42, 62), new(42 + side * 9, 62), new(42 + side * 14, 82), new(42 + side * 9, 80), new(42 + side * 5, 84)]),
                Red, 0.9f);
        layers.Add(Light.Star(new(42, 61), 15, 12.4f, 14), Gold, 0.9f);
        layers.Add(Curves.Oval(42, 61, 9.4f, 9.4f), Gold.Mix(SKColors.White, 0.3f), 0.8f);
        layers.Tint(Curves.Closed(
            new(42, 67), new(42, 67), new(36.6f, 60.6f), new(38.6f, 56.4f), new(42, 58.6f), new(42, 58.6f), new(45.4f, 56.4f), new(47.4f, 60.6f)),
            Red);
        for (int row = 0; row < 18; row++)
            layers.Cut(Curves.Open(new(16, 88 + row * 3), new(40, 89 + row * 3), new(70 - row % 3 * 6, 87 + row * 3)), 1.1f - row * 0.04f, Wood);
    }

    /// <summary>He hears better with it, but not that well.</summary>
    private static void AddListener(Layers layers)
    {
        var head = new SKPoint(-52, 58);
        var coat = SKColor.Parse("6A8A5A");
        foreach (float x in (ReadOnlySpan<float>)[-64, -38])
            layers.Add(Limb.Along((new(x, 130), 10), (new(x, 190), 9)), Leather);
        layers.Add(Curves.Closed(new(-64, 76), new(-42, 76), new(-26, 92), new(-20, 138), new(-20, 138), new(-51, 143), new(-82, 138), new(-82, 138),
            new(-78, 92)), coat);
        layers.Add(Polygon.Of([new(-60, 78), new(-46, 78), new(-49, 90), new(-53, 94), new(-57, 90)]), Linen, 0.9f);
        Villagers.AddHead(layers, head, 1.7f, null, new(1.6f, -1.4f));
        layers.Add(Tail.Along((new(-34, 60), 3), (new(-24, 60), 3.6f), (new(-20, 50), 5), (new(-24, 38), 8)), Brass);
        layers.Add(Curves.Closed(new(-40, 32), new(-40, 32), new(-26, 22), new(-8, 30), new(-8, 30), new(-14, 40), new(-24, 46)), Brass);
        layers.Add(Curves.Oval(-24, 29, 17, 6), Brass.Mix(Dusk, 0.4f));
        layers.Add(Limb.Arm(new(-35, 88), new(-14, 102), new(-19, 70), 8, 7.4f, 6.6f, 6.4f, 5.4f), coat, joint: new(-40, 86));
        Fist.Add(layers, new(-19, 66), new(-20, 59), -110, -94, 0.72f, Villagers.SkinOf(layers));
    }
}
