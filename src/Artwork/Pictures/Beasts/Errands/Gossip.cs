using SkiaSharp;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A paw beside the mouth, and in a hedge somebody who will tell it to everyone.</summary>
internal static class Gossip
{
    public static readonly Errand Errand = new(62, null, AddBefore) { Core = (-34, 34), Lean = 9, Depth = 34 };

    private static readonly SKColor Leaves = SKColor.Parse("3F8A3C");

    private static void AddBefore(Layers layers, Coat coat)
    {
        var fur = coat.Own.Mix(SKColors.White, 0.08f);
        layers.Add(Tail.Along((new(-42, 92), 11), (new(-41, 60), 10), (new(-33, 38), 9), (new(-26, 26), 9.4f)), fur);
        // The toes lie side by side, between the mouth and all who needn't know.
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-34, 19, -100), (-28, 16, -84), (-21, 17, -66), (-16, 22, -44)])
            layers.Add(Limb.Along((new(x, y), 4.6f), (Limb.From(new(x, y), turn, 8), 4)), fur, 0.9f);
        layers.Add(Curves.Oval(-25, 25, 9.4f, 8), fur, 0);
        if (!layers.IsFramed)
            return;
        Foliage.AddHedge(layers, 66, Leaves);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-58, 74), (-14, 80), (14, 72), (62, 82)])
            Countryside.AddBlossom(layers, new(x, y), 3.4f, SKColor.Parse("F6E4EC"));
        foreach (float x in (ReadOnlySpan<float>)[44, 49])
            layers.Add(Limb.Along((new(x, 54), 1.1f), (new(x - 1, 65), 1.1f)), SKColor.Parse("C87830"), 0.7f);
        using var moved = layers.Move(new(46, 46), 24);
        Countryside.AddBird(layers, new(0, 0), 1, SKColor.Parse("4A86C8"));
    }
}
