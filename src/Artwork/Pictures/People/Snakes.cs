using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Hair that looks back.</summary>
internal static class Snakes
{
    private static readonly SKColor Eye = SKColor.Parse("FFD84A");

    /// <summary>From the root to the tip of the nose.</summary>
    private static readonly SKPoint[][] Behind =
    [
        [new(24, 8), new(35, 14), new(30, 26), new(37, 34), new(46, 29)],
        [new(-26, 8), new(-43, 14), new(-40, 26), new(-52, 32), new(-62, 26)],
        [new(22, -6), new(34, -4), new(40, -13), new(46, -8)],
        [new(-24, -6), new(-46, -2), new(-56, -14), new(-69, -6), new(-75, 4)],
        [new(18, -18), new(32, -22), new(36, -33), new(44, -31)],
        [new(-20, -18), new(-42, -24), new(-48, -40), new(-62, -42), new(-71, -35)],
        [new(10, -26), new(27, -42), new(24, -58), new(35, -67), new(45, -65)],
        [new(-12, -26), new(-30, -44), new(-27, -60), new(-39, -69), new(-49, -66)],
        [new(0, -28), new(7, -46), new(-4, -60), new(4, -74), new(13, -78)],
    ];

    private static readonly SKPoint[][] Before =
    [
        [new(-20, 8), new(-27, -12), new(-16, -30), new(2, -33), new(16, -26), new(26, -32)],
        [new(21, 6), new(25, -12), new(14, -24), new(0, -24), new(-8, -17), new(-14, -20)],
        [new(10, -32), new(-6, -38), new(-24, -28), new(-31, -8), new(-27, 10), new(-34, 20)],
    ];

    public static void AddBehind(Layers layers, SKColor skin)
    {
        for (int i = 0; i < Behind.Length; i++)
            AddSnake(layers, Behind[i], skin.Mix(Dusk, i % 3 * 0.12f));
    }

    public static void AddBefore(Layers layers, SKColor skin, Head head)
    {
        layers.Add(Curves.Closed(
            new(-21, 5), new(-28, -4), new(-29, -20), new(-18, -37), new(2, -41), new(20, -36), new(27, -18), new(23, 0),
            head.On(18.4f, -6), head.On(13, -16), head.On(0, -20), head.On(-12, -17), head.On(-17.4f, -6)), skin.Mix(Dusk, 0.25f));
        for (int i = 0; i < Before.Length; i++)
            AddSnake(layers, Before[i], skin.Mix(SKColors.White, i * 0.08f));
    }

    private static void AddSnake(Layers layers, SKPoint[] way, SKColor skin)
    {
        SKPoint neck = way[^2], nose = way[^1];
        float ahead = Limb.Direction(neck, nose);
        var joints = way[..^1].Select((place, i) => (place, 5.2f - i * 0.6f)).ToArray();
        layers.Add(Tail.Along(joints), skin, 0.9f);
        layers.Add(Limb.Along((neck, 3.4f), (Limb.Towards(neck, nose, 0.45f), 5), (nose, 2.6f)), skin.Mix(SKColors.White, 0.1f), 0.9f);
        using var eyes = new SKPathBuilder();
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            var eye = Limb.From(Limb.Towards(neck, nose, 0.55f), ahead + side * 90, 2.6f);
            eyes.AddCircle(eye.X, eye.Y, 1.6f);
        }

        layers.Tint(eyes.Detach(), Eye);
    }
}
