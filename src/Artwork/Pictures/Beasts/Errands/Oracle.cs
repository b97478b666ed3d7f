using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A skull that bends over a ball of glass, in which it sees the future. It rains there, so the skull has brought its umbrella.</summary>
internal static class Oracle
{
    public static readonly Errand Errand = new(124, AddBody, AddBefore) { Core = IBeastBody.Uncut, HidesTeeth = true };

    private static readonly SKColor Silk = SKColor.Parse("6A3A8C"), Weed = SKColor.Parse("3E7A4A");
    private static readonly SKPoint Ball = new(4, 62);

    private static void AddBody(Layers layers, Coat coat)
    {
        SKColor skin = coat.Dark, pale = skin.Mix(SKColor.Parse("FFE8D0"), 0.6f), far = skin.Mix(Dusk, 0.2f);
        AddUmbrella(layers);
        Tentacle.Add(layers, far, pale, -1, (new(-16, 50), 13), (new(-50, 58), 12), (new(-72, 36), 10), (new(-66, 8), 8), (new(-52, -4), 6),
            (new(-46, 6), 3.4f), (new(-54, 10), 1));
        Tentacle.Add(layers, skin, pale, -1, (new(-14, 60), 13), (new(-44, 88), 12), (new(-76, 86), 9), (new(-90, 66), 6), (new(-80, 54), 3),
            (new(-72, 60), 1));
        layers.Add(Curves.Closed(new(-22, 20), new(24, 20), new(36, 60), new(40, 130), new(-38, 130), new(-34, 60)), skin.Mix(Dusk, 0.1f));
        // Hair, or what grows there now.
        foreach (float side in Halves.Sides)
            for (int i = 0; i < 4; i++)
                layers.Add(Tail.Along(
                    (new(side * (20 + i * 4), -40), 5), (new(side * (36 + i * 3), -10 + i * 2), 5), (new(side * (33 + i * 4), 24 - i * 4), 4.4f),
                    (new(side * (40 + i * 3), 52 - i * 8), 0.8f)), Weed.Mix(Dusk, i * 0.08f), 0.9f);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        SKColor skin = coat.Dark, pale = skin.Mix(SKColor.Parse("FFE8D0"), 0.6f);
        AddBall(layers);
        foreach (float side in Halves.Sides)
            Tentacle.Add(layers, skin.Mix(Dusk, 0.1f), pale, side, (Ball + new SKSize(side * 30, 90), 13), (Ball + new SKSize(side * 74, 50), 12),
                (Ball + new SKSize(side * 76, 4), 10), (Ball + new SKSize(side * 50, -12), 7), (Ball + new SKSize(side * 30, 0), 4),
                (Ball + new SKSize(side * 32, 12), 1));
    }

    private static void AddUmbrella(Layers layers)
    {
        layers.Add(Limb.Along((new(-58, 34), 2.6f), (new(-24, -96), 2.4f)), Wood);
        using var moved = layers.Move(new(-22, -100), 10);
        layers.Add(Limb.Along((new(0, -26), 2.4f), (new(0, -12), 2.4f)), Gold);
        ReadOnlySpan<float> ribs = [-74, -44, 0, 44, 74];
        for (int i = 0; i < 4; i++)
        {
            float from = ribs[i], to = ribs[i + 1];
            SKPoint low = new((from + to) / 2, 24);
            layers.Add(Curves.Closed(
                new(0, -18), new(0, -18), new(to * 0.66f, -12), new(to, 34), new(to, 34), low, new(from, 34), new(from, 34), new(from * 0.66f, -12)),
                i % 2 == 0 ? Silk : Silk.Mix(SKColors.White, 0.16f));
        }
    }

    /// <summary>Somebody under a cloud.</summary>
    private static void AddBall(Layers layers)
    {
        const float Radius = 50;
        SKPoint At(float x, float y) => new(Ball.X + x * Radius, Ball.Y + y * Radius);
        layers.Add(Curves.Oval(Ball, Radius, Radius), SKColor.Parse("A8D8F0"));
        layers.Tint(Curves.Closed(At(-1.1f, 0.4f), At(0, 0.5f), At(1.1f, 0.4f), At(1, 1.3f), At(-1, 1.3f)), SKColor.Parse("3F78B4"));
        layers.Tint(Curves.Closed(At(-0.9f, -0.1f), At(-0.72f, -0.6f), At(-0.3f, -0.92f), At(-0.62f, -0.5f)), SKColors.White.Fade(0.8f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[
            (-0.7f, -0.16f), (-0.46f, -0.3f), (-0.52f, 0.12f), (0.46f, -0.3f), (0.72f, -0.14f), (0.5f, 0.08f), (0.78f, 0.2f), (-0.8f, 0.2f),
        ])
            layers.Tint(Limb.Along((At(x, y), 1.3f), (At(x - 0.06f, y + 0.2f), 2.2f)), SKColors.White);
        new Guest(layers, At(0, 0.6f), 1.7f, 10).Add(isLost: true);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.42f, -0.52f, 0.2f), (0.4f, -0.52f, 0.21f), (0, -0.64f, 0.27f)])
            layers.Add(Curves.Oval(At(x, y), size * Radius * 1.3f, size * Radius), SKColor.Parse("5A6284"), 0.8f);
        layers.AddGlow(Ball, Radius * 1.4f, SKColor.Parse("90D8FF").Fade(0.3f));
    }
}
