using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>What grows on heads.</summary>
internal static class Horns
{
    private static readonly SKColor Bone = SKColor.Parse("EADBB8"), Tip = SKColor.Parse("4A3440"), Antler = SKColor.Parse("C99E6A");

    /// <param name="at">Where a place beside the crown lies, outwards and downwards.</param>
    public static void Add(Layers layers, string kind, Func<float, float, SKPoint> at)
    {
        if (kind == "antlers")
        {
            layers.Add(Tail.Along((at(5, 4), 2.6f), (at(11, -12), 2.4f), (at(20, -24), 2.1f), (at(23, -38), 1.6f), (at(17, -50), 0.5f)), Antler);
            layers.Add(Tail.Along((at(8, -5), 2), (at(1, -17), 1.3f), (at(1, -23), 0.5f)), Antler, 0.8f);
            layers.Add(Tail.Along((at(17, -20), 2), (at(31, -27), 1.5f), (at(37, -37), 0.5f)), Antler, 0.8f);
            layers.Add(Tail.Along((at(22, -30), 1.8f), (at(12, -34), 1.3f), (at(8, -43), 0.5f)), Antler, 0.8f);
            return;
        }

        layers.Add(Curves.Closed(
            at(-2, 4), at(6, -4), at(20, -5), at(28, -14), at(25, -31), at(25, -31), at(38, -18), at(32, 4), at(14, 9), at(2, 12)), Bone);
        layers.Tint(Curves.Closed(at(22, -34), at(42, -34), at(40, -14), at(30, -13), at(24, -20)), Tip);
        foreach (float x in (ReadOnlySpan<float>)[7, 12, 17])
            layers.Cut(Curves.Open(at(x, -6), at(x + 2.5f, 2), at(x + 1, 9)), 0.6f);
    }

    /// <summary>A unicorn's.</summary>
    /// <param name="lean">In degrees to the right.</param>
    public static void AddOne(Layers layers, SKPoint root, float lean)
    {
        var turn = SKMatrix.CreateRotationDegrees(lean, root.X, root.Y);
        SKPoint P(float x, float y) => turn.MapPoint(root.X + x, root.Y + y);
        layers.Add(Curves.Closed(P(-5, 2), P(-5, 2), P(0, -48), P(0, -48), P(6, 2), P(6, 2)), SKColor.Parse("F0BC48"));
        for (int i = 0; i < 5; i++)
        {
            float y = -2 - i * 8, half = 4.8f - i * 0.9f;
            layers.Cut(Curves.Open(P(-half, y), P(half, y - 5)), 0.7f);
        }
    }
}
