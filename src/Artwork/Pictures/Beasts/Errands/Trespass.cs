using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A mare on her way over a fence. She still wears the last one.</summary>
internal static class Trespass
{
    public const float Foot = 196;

    /// <summary>Where the next fence hides the rest of her.</summary>
    public const float Belt = 176;

    /// <summary>From the withers to the haunches and up to the chest.</summary>
    public static readonly SKPoint[] Trunk =
    [
        new(-66, 68), new(-92, 80), new(-114, 98), new(-122, 124), new(-110, 146), new(-84, 146), new(-54, 130), new(-14, 124), new(14, 108),
        new(26, 84),
    ];

    private static readonly SKColor Paint = SKColor.Parse("F2EEF4");

    public static void AddBehind(Layers layers, SKColor coat, SKColor hair)
    {
        Flames.AddTongue(layers, new(-110, 98), new(-130, 92), new(-146, 112), new(-156, 146), 11, hair);
        AddHindLeg(layers, new(-90, 124), coat.Mix(Dusk, 0.28f));
        AddHindLeg(layers, new(-102, 122), coat);
        Rearing.AddLeg(layers, new(12, 88), new(56, 72), new(66, 100), coat.Mix(Dusk, 0.22f), hair);
    }

    public static void AddBefore(Layers layers, SKColor coat, SKColor hair)
    {
        Rearing.AddLeg(layers, new(0, 98), new(44, 90), new(46, 120), coat, hair);
        if (layers.IsFramed)
            layers.AddPlace(AddFence);
    }

    /// <summary>She has just kicked off with it.</summary>
    private static void AddHindLeg(Layers layers, SKPoint hip, SKColor coat)
    {
        SKPoint At(float x, float y) => hip + new SKPoint(x, y);
        layers.Add(Polygon.Of([At(-30, 64), At(-20, 62), At(-14, 74), At(-34, 74)]), Horn.Mix(Leather, 0.45f));
        layers.Add(Tail.Along((hip, 22), (At(8, 22), 15), (At(-12, 42), 8), (At(-24, 62), 5.6f)), coat);
    }

    public static void AddCollar(Layers layers)
    {
        layers.Add(Tail.Along((new(-58, 42), 3.6f), (new(-24, 56), 3.8f), (new(16, 50), 3.6f)), Paint.Mix(Dusk, 0.16f));
        layers.Add(Tail.Along((new(-60, 62), 3.6f), (new(-22, 76), 3.8f), (new(26, 68), 3.6f)), Paint.Mix(Dusk, 0.16f));
        foreach (var (x, y, turn, high) in (ReadOnlySpan<(float, float, float, float)>)[
            (-50, 58, 10, 46), (-31, 66, 5, 48), (-10, 69, -2, 30), (10, 64, -8, 44),
        ])
            AddPicket(layers, new(x, y), turn, high);
    }

    private static void AddFence(Layers layers)
    {
        const float Top = 120;
        layers.IsLoose = true;
        foreach (float y in (ReadOnlySpan<float>)[Top + 20, Top + 52])
            layers.Add(Limb.Along((new(-260, y), 4.4f), (new(200, y), 4.4f)), Paint.Mix(Dusk, 0.16f));
        for (int i = 0; i < 19; i++)
            AddPicket(layers, new(-240 + i * 23, Top + 50), i % 3 - 1, 100);
        layers.IsLoose = false;
    }

    private static void AddPicket(Layers layers, SKPoint middle, float turn, float high)
    {
        using var moved = layers.Move(middle, turn);
        float half = high / 2;
        layers.Add(high > 40
            ? Polygon.Of([new(-5.4f, half), new(-5.4f, -half + 6), new(0, -half), new(5.4f, -half + 6), new(5.4f, half)])
            : Polygon.Of([new(-5.4f, half), new(-5.4f, -half + 4), new(-2, -half + 9), new(0, -half), new(3, -half + 7), new(5.4f, -half + 2),
                new(5.4f, half)]),
            Paint);
        foreach (float y in (ReadOnlySpan<float>)[-0.18f, 0.24f])
            layers.Tint(Curves.Oval(0, y * high, 1.1f, 1.1f), Iron);
    }
}
