using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A skull that shows a ball of glass, in which it sees the future. It rains there, so the skull has brought its umbrella.</summary>
internal static class Oracle
{
    public static readonly Errand Errand = new(124, AddBody, AddBefore) { Core = IBeastBody.Uncut };

    private static readonly SKColor Silk = SKColor.Parse("6A3A8C"), Weed = SKColor.Parse("3E7A4A");
    private static readonly SKPoint Ball = new(-92, 12);

    private static void AddBody(Layers layers, Coat coat)
    {
        SKColor skin = coat.Dark, pale = skin.Mix(SKColor.Parse("FFE8D0"), 0.6f), far = skin.Mix(Dusk, 0.2f);
        Tentacle.Add(layers, far, pale, 1, (new(16, 76), 13), (new(60, 90), 12), (new(98, 70), 10), (new(102, 40), 8.4f), (new(84, 26), 7));
        AddUmbrella(layers);
        // The end of that arm, around the stick.
        layers.Add(Tail.Along((new(88, 28), 7), (new(72, 30), 6.6f), (new(62, 18), 5.6f), (new(76, 10), 5), (new(90, 8), 3.4f),
            (new(94, -2), 1)), far);
        layers.Add(Curves.Closed(new(22, 20), new(-24, 20), new(-36, 60), new(-38, 118), new(36, 118), new(34, 60)), skin.Mix(Dusk, 0.1f));
        // Hair, or what grows there now.
        foreach (float side in Halves.Sides)
        {
            for (int i = 0; i < 4; i++)
                layers.Add(Tail.Along(
                    (new(side * (20 + i * 4), -40), 5), (new(side * (36 + i * 3), -10 + i * 2), 5), (new(side * (33 + i * 4), 24 - i * 4), 4.4f),
                    (new(side * (40 + i * 3), 52 - i * 8), 0.8f)), Weed.Mix(Dusk, i * 0.08f), 0.9f);
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        SKColor skin = coat.Dark, pale = skin.Mix(SKColor.Parse("FFE8D0"), 0.6f);
        AddBall(layers);
        Tentacle.Add(layers, skin.Mix(Dusk, 0.06f), pale, -1, (new(-10, 76), 14), (new(-46, 98), 13), (Ball + new SKSize(-4, 66), 12),
            (Ball + new SKSize(-42, 44), 9.6f), (Ball + new SKSize(-59, 8), 6.4f), (Ball + new SKSize(-48, -12), 3.4f),
            (Ball + new SKSize(-40, -2), 1));
        Tentacle.Add(layers, skin, pale, 1, (new(8, 76), 14), (new(34, 100), 13), (new(66, 96), 10), (new(82, 74), 7), (new(68, 64), 3.6f),
            (new(62, 74), 1));
    }

    private static void AddUmbrella(Layers layers)
    {
        layers.Add(Limb.Along((new(80, 56), 3), (new(10, -92), 2.8f)), Wood);
        using var moved = layers.Move(new(4, -102), -20, 1.1f);
        layers.Add(Limb.Along((new(0, -26), 2.4f), (new(0, -12), 2.4f)), Gold);
        ReadOnlySpan<float> ribs = [-74, -44, 0, 44, 74];
        for (int i = 0; i < 4; i++)
        {
            float from = ribs[i], to = ribs[i + 1];
            var low = new SKPoint((from + to) / 2, 24);
            layers.Add(Curves.Closed(
                new(0, -18), new(0, -18), new(to * 0.66f, -12), new(to, 34), new(to, 34), low, new(from, 34), new(from, 34), new(from * 0.66f, -12)),
                i % 2 == 0 ? Silk : Silk.Mix(SKColors.White, 0.16f));
        }
    }

    /// <summary>Somebody who stands in a puddle below a cloud, with a dripping beard.</summary>
    private static void AddBall(Layers layers)
    {
        const float Radius = 56, Size = 1.4f;
        SKPoint At(float x, float y) => new(Ball.X + x * Radius, Ball.Y + y * Radius);
        layers.Add(Curves.Oval(Ball, Radius, Radius), SKColor.Parse("A8D8F0"));
        layers.Tint(Curves.Oval(At(0, 0.72f), 0.7f * Radius, 0.16f * Radius), SKColor.Parse("3F78B4"));
        layers.Tint(
            from row in Enumerable.Range(0, 5)
            from column in Enumerable.Range(-4, 9)
            let drop = At(column * 0.23f + row % 2 * 0.11f, row * 0.27f - 0.5f)
            select Limb.Along((drop, 1), (drop + new SKSize(-2, 8), 1.4f)), SKColor.Parse("3F78B4"));
        var soaked = new Guest(layers, At(0, 0.4f), Size, 2);
        soaked.AddLegs();
        soaked.Add(isLost: true);
        using (layers.Move(At(0, 0.4f), -4, Size))
            layers.Add(Curves.Closed(
                new(-9, -20), new(-6, -11), new(0, -9), new(6, -11), new(9, -20), new(10, -9), new(3, -1), new(0, 6), new(-3, -1), new(-10, -9)),
                SKColor.Parse("D8783A"), 0.8f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.42f, -0.64f, 0.13f), (0.4f, -0.64f, 0.14f), (0, -0.7f, 0.18f)])
            layers.Add(Curves.Oval(At(x, y), size * Radius * 1.9f, size * Radius), SKColor.Parse("7C88AC"), 0.8f);
        layers.AddGlow(Ball, Radius * 1.4f, SKColor.Parse("90D8FF").Fade(0.3f));
    }
}
