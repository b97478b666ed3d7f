using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// What is in their hands.
internal partial class BugBody
{
    /// <summary>A napkin, a fork, and the lamp that it took for the moon.</summary>
    private void AddSupper(Layers layers)
    {
        layers.Add(Curves.Closed(new(-12, 14), new(-12, 14), new(2, 18), new(16, 14), new(16, 14), new(14, 34), new(2, 52), new(-10, 34)), Linen);
        layers.Fold((new(-6, 18), new(-4, 30), new(1, 46), 3), (new(10, 18), new(8, 30), new(3, 46), 3));
        AddTable(layers);
        AddLamp(layers);
        layers.Add(Limb.Along((new(-38, 44), 2.4f), (new(-42, 0), 2.2f)), Steel, 1);
        layers.Add(Limb.Along((new(-50, -14), 2), (new(-49, -3), 2), (new(-42, 1), 2.4f), (new(-36, -4), 2), (new(-36, -15), 2)), Steel, 1);
        layers.Add(Limb.Along((new(-42, 0), 1.9f), (new(-43, -15), 1.9f)), Steel, 0.8f);
        AddArm(layers, P(-1, 16, 24), P(-1, 30, 38), P(-1, 41, 22));
        // Around the lamp.
        AddArm(layers, P(1, 15, 24), P(1, 26, 36), P(1, 48, 30));
    }

    private static void AddTable(Layers layers)
    {
        layers.Add(Curves.Closed(new(-62, 58), new(-62, 58), new(2, 62), new(72, 58), new(72, 58), new(78, 102), new(78, 102), new(58, 108),
            new(40, 103), new(20, 109), new(2, 104), new(-16, 109), new(-34, 103), new(-52, 108), new(-70, 102), new(-70, 102)), Linen);
        layers.Fold((new(-44, 64), new(-46, 84), new(-52, 104), 5), (new(-12, 66), new(-14, 86), new(-17, 105), 5),
            (new(24, 66), new(22, 86), new(20, 105), 5), (new(52, 64), new(55, 84), new(58, 104), 5));
        layers.Trim(Curves.Open(new(-76, 93), new(-34, 95), new(2, 96), new(40, 95), new(82, 93)), 3, Red);
        layers.Add(Curves.Oval(5, 58, 68, 8.6f), Linen.Mix(SKColors.White, 0.5f));
        layers.Add(Curves.Oval(-6, 57, 27, 6), Linen.Mix(SKColors.White, 0.7f));
        layers.Add(Curves.Closed(new(-25, 55), new(-25, 55), new(-20, 44), new(-6, 39), new(8, 44), new(13, 55), new(13, 55), new(-6, 59)),
            SKColor.Parse("D08A3C"));
        foreach (float x in (ReadOnlySpan<float>)[-15, -6, 3])
            layers.Cut(Curves.Open(new(x - 1, 45), new(x + 1, 50)), 1.6f);
    }

    private static void AddLamp(Layers layers)
    {
        var silk = SKColor.Parse("FFC84A");
        layers.Add(Curves.Closed(new(42, 12), new(52, 12), new(54, 28), new(60, 40), new(54, 54), new(40, 54), new(34, 40), new(40, 28)),
            SKColor.Parse("3F78C4"));
        layers.Add(Limb.Along((new(37, 56), 3), (new(57, 56), 3)), Gold);
        layers.Add(Curves.Closed(
            new(36, -26), new(36, -26), new(47, -28), new(58, -26), new(58, -26), new(73, 12), new(73, 12), new(47, 17), new(21, 12), new(21, 12)),
            silk);
        layers.Tint(Curves.Oval(47, -2, 13, 18), SKColor.Parse("FFF6C8"));
        layers.Trim(Curves.Open(new(20, 11), new(47, 16), new(74, 11)), 3.4f, Red, Gold);
        layers.AddGlow(new(47, -4), 62, SKColor.Parse("FFD870").Fade(0.8f));
    }

    /// <summary>The flower in question, as evidence.</summary>
    private void AddGrudge(Layers layers)
    {
        SKColor stem = SKColor.Parse("5A7A3A"), petal = SKColor.Parse("D87898");
        layers.Add(Tail.Along((new(41, 44), 1.7f), (new(42, 12), 1.7f), (new(47, -8), 1.6f), (new(58, -10), 1.5f), (new(64, 4), 1.4f)), stem, 0.8f);
        layers.Add(Curves.Closed(new(42, 20), new(42, 20), new(50, 20), new(54, 32), new(54, 32), new(46, 30)), stem, 0.8f);
        // Three petals are left on it.
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[
            (60, 10, 118), (68, 10, 64), (64, 12, 92), (52, 38, 30), (70, 44, 110), (60, 58, -20),
        ])
            layers.Add(Tail.Along((new(x, y), 1.6f), (Limb.From(new(x, y), turn, 7), 4.2f), (Limb.From(new(x, y), turn + 8, 12), 2.4f)), petal, 0.8f);
        layers.Add(Curves.Oval(64, 8, 6.4f, 5.4f), SKColor.Parse("C8963C"), 0.8f);
        AddArm(layers, P(1, 16, 26), P(1, 30, 38), P(1, 40, 24));
        AddArm(layers, P(-1, 16, 26), P(-1, 38, 34), P(-1, 20, 47));
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint hand)
    {
        var chitin = dark.Mix(SKColors.White, 0.12f);
        layers.Add(Tail.Along((shoulder, 3.2f), (elbow, 2.9f), (hand, 2.8f)), chitin, 0.9f);
        layers.Add(Curves.Oval(hand, 4.6f, 4.4f), chitin, 0.9f);
    }
}
