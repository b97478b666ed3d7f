using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// What is in their hands, and on a head that looked for the moon.
internal sealed partial class BugBody
{
    /// <summary>A napkin, a fork and a knife.</summary>
    private void AddSupper(Layers layers)
    {
        layers.Add(Curves.Closed(new(-17, 14), new(2, 19), new(21, 14), new(25, 30), new(16, 48), new(2, 54), new(-13, 48), new(-21, 30)), Linen);
        foreach (float x in (ReadOnlySpan<float>)[-11, 2, 15])
            layers.Trim(Curves.Open(new(x, 10), new(x, 56)), 1.6f, Red);
        foreach (float y in (ReadOnlySpan<float>)[26, 38])
            layers.Trim(Curves.Open(new(-24, y), new(28, y)), 1.6f, Red);
        layers.Add(Limb.Along((new(-37, 36), 2), (new(-40, -2), 1.8f)), Steel, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-5, 0, 5])
            layers.Add(Limb.Along((new(-40 + x * 0.6f, -4), 1.5f), (new(-41 + x, -19), 1.1f)), Steel, 0.8f);
        layers.Add(Limb.Along((new(40, 36), 2.2f), (new(42, 8), 2)), Wood, 0.9f);
        layers.Add(Curves.Closed(new(39, 8), new(39, 8), new(40, -20), new(46, -22), new(49, -8), new(47, 8), new(47, 8)), Steel, 0.9f);
        foreach (float side in Sides)
            AddArm(layers, P(side, 18, 24), P(side, 32, 36), P(side, 39, 24));
    }

    /// <summary>The flower that you know of, as evidence.</summary>
    private void AddGrudge(Layers layers)
    {
        var stem = SKColor.Parse("4A8A3A");
        layers.Add(Tail.Along((new(41, 40), 1.6f), (new(42, 10), 1.6f), (new(44, -12), 1.5f)), stem, 0.8f);
        layers.Add(Tail.Along((new(44, -12), 1.5f), (new(53, -8), 1.4f), (new(57, 4), 1.3f)), stem, 0.8f);
        Countryside.AddBlossom(layers, new(58, 13), 9.6f, SKColor.Parse("FF8CB4"));
        AddArm(layers, P(1, 16, 26), P(1, 30, 38), P(1, 40, 24));
        AddArm(layers, P(-1, 16, 26), P(-1, 38, 34), P(-1, 20, 47));
    }

    private void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint hand)
    {
        var chitin = dark.Mix(SKColors.White, 0.12f);
        layers.Add(Tail.Along((shoulder, 3.2f), (elbow, 2.9f), (hand, 2.8f)), chitin, 0.9f);
        layers.Add(Curves.Oval(hand.X, hand.Y, 4.6f, 4.4f), chitin, 0.9f);
    }

    /// <summary>Of the lamp that it flew into. It still shines.</summary>
    private static void AddShade(Layers layers)
    {
        var silk = SKColor.Parse("F6B84A");
        layers.Add(Curves.Closed(
            new(-13, -56), new(-13, -56), new(2, -60), new(17, -56), new(17, -56), new(31, -24), new(31, -24), new(2, -16), new(-28, -24),
            new(-28, -24)), silk);
        foreach (float x in (ReadOnlySpan<float>)[-0.5f, 0, 0.5f])
            layers.Cut(Curves.Open(new(2 + x * 15, -58), new(2 + x * 30, -20)), 0.8f, silk.Mix(Red, 0.5f));
        layers.Trim(Curves.Open(new(-28, -25), new(2, -18), new(31, -25)), 3.4f, Red, Gold);
        layers.AddGlow(new(2, -30), 34, SKColor.Parse("FFD870").Fade(0.5f));
    }
}
