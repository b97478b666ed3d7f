using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What a dog that works in an office brings: first the file, and now the clerk, who hangs from its teeth by his waistcoat.</summary>
internal static class Retriever
{
    public static readonly Errand Errand = new(106, null, AddBefore) { AddOnChest = AddTie, Core = (-68, 68) };

    private static readonly SKColor Waistcoat = SKColor.Parse("3F6EA8"), Trousers = SKColor.Parse("565E7C");

    /// <summary>Below the chin.</summary>
    private static void AddTie(Layers layers, Coat coat)
    {
        layers.Add(Polygon.Of([new(-6, 50), new(8, 50), new(5, 60), new(12, 104), new(1, 114), new(-10, 104), new(-3, 60)]), SKColor.Parse("2E7A6A"));
        foreach (float y in (ReadOnlySpan<float>)[74, 86, 98])
            layers.Tint(Curves.Oval(1 + y % 4, y, 2.4f, 2.4f), Linen);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddClerk(layers);
        foreach (float x in (ReadOnlySpan<float>)[0.6f, 15.4f])
            layers.Add(Curves.Closed(new(x - 2.6f, 26), new(x - 2.6f, 26), new(x + 2.6f, 26), new(x + 2.6f, 26), new(x + 1.4f, 34), new(x, 39),
                new(x, 39), new(x - 1.4f, 34)), SKColor.Parse("FFF6E0"), 0.8f);
        if (layers.IsFramed)
            AddFiles(layers);
    }

    /// <summary>Arms and legs hang down, and he hasn't let go of his pen.</summary>
    private static void AddClerk(Layers layers)
    {
        foreach (var (knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(56, 74), new(55, 94)), (new(46, 78), new(41, 99))])
        {
            layers.Add(Limb.Along((new(36, 62), 8), (knee, 6.4f), (foot, 5)), Trousers);
            layers.Add(Curves.Closed(new(foot.X - 5, foot.Y - 1), new(foot.X + 6, foot.Y - 1), new(foot.X + 7, foot.Y + 8),
                new(foot.X + 3, foot.Y + 17), new(foot.X - 5, foot.Y + 16)), Leather.Mix(Dusk, 0.4f));
        }

        layers.Add(Limb.Along((new(-20, 60), 5.4f), (new(-18, 80), 4.8f), (new(-22, 94), 4)), Linen);
        layers.Add(Tail.Along((new(10, 57), 10.4f), (new(26, 57), 10.6f), (new(38, 63), 9.6f)), Trousers);
        // The cloth gathers where the teeth are.
        layers.Add(Curves.Closed(
            new(-30, 60), new(-26, 48), new(-14, 44), new(-2, 38), new(1, 26), new(14, 26), new(16, 38), new(20, 46), new(20, 46), new(16, 67),
            new(16, 67), new(-4, 69), new(-22, 72)), Waistcoat);
        layers.Fold((new(4, 32), new(-4, 46), new(-20, 54), 5), (new(8, 34), new(6, 48), new(0, 64), 5),
            (new(12, 32), new(16, 44), new(18, 58), 4));
        layers.Trim(Curves.Open(new(20, 44), new(17, 56), new(15, 69)), 3.6f, Leather);
        layers.Add(Limb.Along((new(-27, 62), 5.6f), (new(-43, 80), 5), (new(-42, 96), 4)), Linen);
        layers.Add(Limb.Along((new(-31, 108), 1.4f), (new(-52, 94), 1.8f)), Gold, 0.8f);
        foreach (var hand in (ReadOnlySpan<SKPoint>)[new(-22, 99), new(-41, 101)])
            layers.Add(Curves.Oval(hand, 4.8f, 5.2f), Villagers.SkinOf(layers), 0.9f);
        Villagers.AddHead(layers, new(-40, 54), 1.4f, SKColor.Parse("9A94A8"), new(0.8f, -1.4f));
        AddSheet(layers, new(-62, 30), 18);
        AddSheet(layers, new(61, 36), -24);
    }

    private static void AddSheet(Layers layers, SKPoint middle, float turn)
    {
        using var moved = layers.Move(middle, turn);
        layers.Add(Curves.Closed(new(-8, -11), new(-8, -11), new(0, -9), new(8, -11), new(8, -11), new(6, 0), new(9, 11), new(9, 11), new(0, 12),
            new(-7, 10), new(-7, 10), new(-9, 0)), Linen);
        foreach (float y in (ReadOnlySpan<float>)[-5, -1, 3])
            layers.Cut(Curves.Open(new(-5, y), new(5, y - 0.6f)), 0.9f, Wood);
    }

    /// <summary>What he fetched before.</summary>
    private static void AddFiles(Layers layers)
    {
        foreach (var (y, x, colour) in (ReadOnlySpan<(float, float, string)>)[
            (150, 4, "5FAF8A"), (137, -5, "E8C070"), (124, 3, "D2606A"), (112, -3, "E8C070"),
        ])
        {
            var cover = SKColor.Parse(colour);
            layers.Add(Polygon.Of([new(x - 66, y + 2), new(x + 68, y + 2), new(x + 66, y + 10), new(x - 64, y + 10)]), Linen);
            foreach (float line in (ReadOnlySpan<float>)[4.6f, 7.2f])
                layers.Cut(Curves.Open(new(x - 60, y + line), new(x + 66, y + line)), 0.6f, Wood);
            layers.Add(Polygon.Of([new(x - 68, y + 8), new(x + 66, y + 8), new(x + 64, y + 14), new(x - 68, y + 14)]), cover);
            layers.Add(Polygon.Of([new(x - 68, y), new(x + 26, y), new(x + 30, y - 4), new(x + 54, y - 4), new(x + 58, y), new(x + 70, y),
                new(x + 68, y + 4), new(x - 68, y + 4)]), cover);
        }

        layers.Trim(Curves.Open(new(-40, 106), new(-40, 170)), 4, Red);
    }
}
