using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What somebody has found, or somebody else has lost.</summary>
internal static class Loot
{
    private static readonly SKColor Blue = SKColor.Parse("3F78C4");

    /// <summary>Under a kerchief, where nobody looks for it.</summary>
    /// <param name="back">How far the hair stands out behind.</param>
    public static void AddKeptCrown(Layers layers, float back) => Belongings.AddCrown(layers, new(-3 - back * 0.7f, -20), 1.6f);

    /// <summary>With a crown in it: not all that is swept up is dust.</summary>
    public static void AddDustpan(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 16), 3.4f), (new(0, -12), 3)), Wood);
        layers.Add(Polygon.Of([new(-8, -8), new(8, -8), new(28, -30), new(30, -44), new(-30, -44), new(-28, -30)]), Red);
        foreach (float x in (ReadOnlySpan<float>)[-1, 0, 1])
            layers.Cut(Curves.Open(new(x * 4, -13), new(x * 11, -27)), 1.2f);
        layers.Trim(Curves.Open(new(-32, -43), new(32, -43)), 3.4f, Steel);
        Belongings.AddCrown(layers, new(0, -34), 1.2f);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-20, 8), (20, 7.4f), (-7, 6), (8, 7)])
            layers.Add(Curves.Oval(x, -32, size, size * 0.8f), SKColor.Parse("A8A0B4"), 0.8f);
    }

    /// <summary>A heap of dust, as palaces have them after a feast: with a goblet, a ring and a sceptre.</summary>
    public static void AddSweepings(Layers layers)
    {
        var dust = SKColor.Parse("9A90A8");
        layers.Add(Limb.Along((new(20, 172), 2.6f), (new(58, 122), 2.6f)), Gold);
        layers.Add(Curves.Oval(60, 119, 7, 7), Blue);
        layers.Add(Curves.Closed(new(78, 122), new(78, 122), new(81, 138), new(70, 144), new(59, 138), new(60, 124), new(60, 124)), Gold);
        layers.Add(Curves.Closed([
            new(128, Legs.Foot), new(128, Legs.Foot), .. Fur.Tufts(new(120, 156), new(84, 142), 4, 7), .. Fur.Tufts(new(76, 140), new(30, 144), 5, 7),
            .. Fur.Tufts(new(22, 148), new(-2, 170), 4, 7), new(-8, Legs.Foot), new(-8, Legs.Foot),
        ]), dust);
        Fur.Lay(layers, 3, 90, 12,
            chance => (new SKPoint(2 + chance.NextSingle() * 116, 146 + chance.NextSingle() * 40), chance.NextSingle() * 360), 1.6f);
        layers.Add(Curves.Oval(46, 154, 7, 7), Gold, 0.9f);
        layers.Add(Curves.Oval(46, 154, 3.6f, 3.6f), dust.Mix(Dusk, 0.3f), 0.7f);
    }

    /// <summary>Over a shoulder, with the best silver.</summary>
    public static void AddSack(Layers layers)
    {
        using var moved = layers.Move(new(14, 0));
        var cloth = SKColor.Parse("8A7A9A");
        layers.Add(Limb.Along((new(-58, 20), 2.6f), (new(-64, -34), 2.2f)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[-80, -64, -48])
        {
            layers.Add(Limb.Along((new(-64, -20), 2), (new(x, -22), 2), (new(x, -32), 2)), Steel, 0.9f);
            layers.Add(Polygon.Of([new(x - 3, -33), new(x + 3, -33), new(x + 3, -48), new(x - 3, -48)]), Linen, 0.9f);
            layers.Add(Curves.Oval(x, -32, 5, 2.4f), Steel, 0.9f);
        }

        layers.Add(Curves.Closed(
            new(-84, 12), new(-62, 4), new(-38, 10), new(-24, 28), new(-20, 70), new(-30, 108), new(-64, 118), new(-98, 104), new(-106, 66),
            new(-98, 30)), cloth);
        layers.Fold((new(-40, 14), new(-60, 40), new(-64, 84), 6), (new(-50, 10), new(-80, 36), new(-88, 74), 6));
        layers.Trim(Curves.Open(new(-96, 30), new(-64, 18), new(-28, 30)), 4, Leather);
    }

    /// <summary>A silver teapot, which was worth a second prize. It stays where it was, and has been polished.</summary>
    public static void AddSecondBest(Layers layers)
    {
        layers.Add(Polygon.Of([new(-140, 150), new(140, 150), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        layers.Add(Tail.Along((new(-26, 128), 2.6f), (new(-46, 126), 2.6f), (new(-46, 142), 2.6f), (new(-28, 146), 2.6f)), Steel);
        layers.Add(Curves.Closed(new(-30, 150), new(-34, 132), new(-14, 120), new(14, 120), new(34, 132), new(30, 150)), Steel);
        layers.Polish(0.8f);
        layers.Add(Tail.Along((new(30, 144), 4), (new(44, 138), 3.4f), (new(50, 124), 2.6f)), Steel);
        layers.Add(Curves.Oval(0, 117, 5, 5), Steel);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Polygon.Of([new(side, 144), new(side * 9, 142), new(side * 12, 164), new(side * 6, 160), new(side, 163)]), Blue, 0.8f);
        layers.Add(Light.Star(new(0, 138), 12, 10, 12), Blue);
        layers.Add(Curves.Oval(0, 138, 8, 8), Linen, 0.8f);
        layers.Cut(Curves.Open(new(-3, 135), new(-1, 132), new(3, 133), new(2, 138), new(-3, 142), new(-3, 142), new(4, 142)), 1.8f);
    }
}
