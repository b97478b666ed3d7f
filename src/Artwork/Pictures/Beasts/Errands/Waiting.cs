using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A tree that was asked to hold somebody's suitcase for a minute.</summary>
internal static class Waiting
{
    /// <summary>From the face down to the roots.</summary>
    public static readonly (float X, float Y)[] Trunk = [(24, 30), (29, 70), (34, 130), (58, 172), (58, 172)];

    private static readonly SKColor Hide = SKColor.Parse("B0643C"), Moss = SKColor.Parse("7AA040");

    public static void AddBefore(Layers layers, SKColor bark)
    {
        AddDays(layers, bark);
        AddCase(layers, new(-52, 74));
        AddBranch(layers, bark, new(-22, 54), new(-50, 30), new(-52, 45));
        AddBranch(layers, bark, new(22, 60), new(52, 58), new(44, 20));
        Belongings.AddWatch(layers, new(43, 4), 15, -30);
    }

    /// <summary>It has counted them, for a while.</summary>
    private static void AddDays(Layers layers, SKColor bark)
    {
        for (int i = 0; i < 9; i++)
        {
            float x = -22 + i % 3 * 17, y = 84 + i / 3 * 22;
            layers.Cut(Enumerable.Range(0, 4).Select(day => Curves.Open(new(x + day * 3.4f, y), new(x + day * 3.4f - 0.6f, y + 13))), 1.5f,
                bark.Mix(SKColor.Parse("FFE8B0"), 0.7f));
            layers.Cut(Curves.Open(new(x - 2.4f, y + 11), new(x + 12.4f, y + 2)), 1.5f, bark.Mix(SKColor.Parse("FFE8B0"), 0.7f));
        }
    }

    /// <summary>Twigs for fingers, closed around a handle.</summary>
    private static void AddBranch(Layers layers, SKColor bark, SKPoint from, SKPoint over, SKPoint hand)
    {
        layers.Add(Tail.Along((from, 8), (over, 7), (hand, 5.4f)), bark, joint: from);
        foreach (float x in (ReadOnlySpan<float>)[-6, -1, 4])
            layers.Add(Limb.Along((new(hand.X + x, hand.Y - 2), 2.6f), (new(hand.X + x + 0.6f, hand.Y + 6), 2.2f)), bark.Mix(SKColors.White, 0.08f),
                0.9f);
    }

    private static void AddCase(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Limb.Along((At(-14, -10), 2.4f), (At(-12, -26), 2.4f), (At(12, -26), 2.4f), (At(14, -10), 2.4f)), Leather, 0.9f);
        layers.Add(Polygon.Of([At(-26, -12), At(26, -12), At(26, 22), At(-26, 22)]), Hide);
        foreach (float x in (ReadOnlySpan<float>)[-15, 15])
        {
            layers.Add(Polygon.Of([At(x - 3, -13), At(x + 3, -13), At(x + 3, 23), At(x - 3, 23)]), Leather, 0.9f);
            layers.Add(Polygon.Of([At(x - 4, -4), At(x + 4, -4), At(x + 4, 3), At(x - 4, 3)]), Gold, 0.8f);
        }

        layers.Add(Curves.Closed([At(-28, -14), At(-6, -15), .. Fur.Tufts(At(-4, -9), At(-29, -2), 4, 5)]), Moss, 0.9f);
        // Somebody lives there by now.
        foreach (float way in (ReadOnlySpan<float>)[184, 206, 230, 254])
            layers.Cut(Curves.Open(At(26, 22), Limb.From(At(26, 22), way, 19)), 0.7f, SKColors.White);
        foreach (float far in (ReadOnlySpan<float>)[8, 14])
            layers.Cut(Curves.Open(
                Limb.From(At(26, 22), 184, far), Limb.From(At(26, 22), 206, far * 0.86f), Limb.From(At(26, 22), 230, far * 0.86f),
                Limb.From(At(26, 22), 254, far)), 0.7f, SKColors.White);
    }
}
