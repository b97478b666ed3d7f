using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A paw beside the mouth, and in a hedge somebody who will tell it to everyone.</summary>
internal static class Gossip
{
    public const float Foot = 62;

    private static readonly SKColor Leaves = SKColor.Parse("3F8A3C");

    public static void Add(Layers layers, SKColor coat)
    {
        var fur = coat.Mix(SKColors.White, 0.08f);
        layers.Add(Tail.Along((new(-40, 84), 9), (new(-47, 60), 8.4f), (new(-39, 38), 6.8f), (new(-30, 28), 6.4f)), fur);
        // The paw leans towards the mouth, its toes side by side.
        layers.Add(Curves.Closed(new(-38, 32), new(-39, 20), new(-32, 8), new(-22, 3), new(-13, 7), new(-13, 18), new(-19, 30), new(-29, 35)), fur);
        layers.Cut(Curves.Open(new(-25, 4), new(-26, 10), new(-28, 15)));
        layers.Cut(Curves.Open(new(-18, 5), new(-19, 11), new(-21, 16)));
        if (!layers.IsFramed)
            return;
        for (int i = 0; i < 7; i++)
            Foliage.AddClump(layers, i, -74 + i * 24, 65 + i % 2 * 3, 18, Leaves.Mix(Dusk, 0.16f));
        Countryside.AddBird(layers, new(44, 38), 1.2f, SKColor.Parse("4A86C8"));
        for (int i = 0; i < 6; i++)
            Foliage.AddClump(layers, i, -72 + i * 29, 86 + i % 2 * 3, 24, Leaves.Mix(SKColors.White, 0.06f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-56, 64), (-14, 68), (20, 60), (70, 66)])
            Countryside.AddBlossom(layers, new(x, y), 3.4f, SKColor.Parse("F6E4EC"));
    }
}
