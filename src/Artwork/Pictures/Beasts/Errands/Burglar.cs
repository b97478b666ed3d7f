using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Somebody in a mask who goes from house to house at night, and leaves snow.</summary>
internal static class Burglar
{
    public static readonly Errand Errand = new(104, AddBody, AddBefore) { Core = (-80, 76), Lean = -6 };

    private const float Low = 190;

    private static readonly SKColor Snow = SKColor.Parse("F4FAFF"), Wool = SKColor.Parse("2E3A5C"), Sack = SKColor.Parse("B08A5C");

    private static void AddBody(Layers layers, Coat coat)
    {
        AddSack(layers);
        layers.Add(Curves.Closed(
            new(-16, 14), new(18, 14), new(34, 30), new(44, 62), new(48, Low), new(48, Low), new(-46, Low), new(-46, Low), new(-42, 62),
            new(-32, 30)),
            Wool);
        for (int i = 0; i < 9; i++)
            layers.Tint(Curves.Closed(
                new(-60, 40 + i * 16), new(0, 46 + i * 16), new(60, 40 + i * 16), new(60, 48 + i * 16), new(0, 54 + i * 16), new(-60, 48 + i * 16)),
                Linen);
        layers.Add(Curves.Closed([
            new(-20, 16), new(22, 16), .. Fur.Tufts(new(24, 22), new(2, 44), 3, 5), .. Fur.Tufts(new(-22, 22), new(0, 44), 3, -5).Reverse(),
        ]), coat.Pale, 0.9f);
        coat.AddHeadShadow(layers, coat.Pale);
    }

    /// <summary>Over the shoulder, and too full to be closed.</summary>
    private static void AddSack(Layers layers)
    {
        layers.Add(Curves.Closed(new(36, 16), new(32, -2), new(40, -12), new(54, -12), new(60, 0), new(54, 18)), Snow);
        layers.Add(Curves.Closed(
            new(34, 6), new(34, 6), new(46, 10), new(58, 4), new(58, 4), new(56, 18), new(76, 28), new(88, 52), new(80, 78), new(56, 84),
            new(38, 66), new(38, 20)),
            Sack);
        layers.Fold((new(48, 20), new(62, 34), new(74, 62), 5), (new(44, 22), new(50, 40), new(54, 70), 5));
        AddFlake(layers, new(66, 50), 12);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        using (layers.Transform(Errand.Leaning))
        {
            layers.Add(Curves.Closed(
                new(-27, -10), new(-12, -10), new(1, -5), new(14, -10), new(28, -10), new(25, 4), new(12, 8), new(2, 3), new(-8, 8), new(-22, 4)),
                Wool.Mix(Ink, 0.5f));
            layers.Add(Curves.Closed(new(-14, -20), new(-13, -34), new(2, -42), new(16, -35), new(17, -21), new(2, -25)), Wool);
            layers.Add(Tail.Along((new(-15, -19), 3.4f), (new(2, -25), 3.6f), (new(18, -20), 3.4f)), Wool.Mix(SKColors.White, 0.2f));
            layers.Add(Curves.Oval(3, -43, 5, 4.6f), Linen);
        }

        // A pinch of it for each roof.
        layers.Add(Tail.Along((new(-30, 44), 12), (new(-50, 42), 11), (new(-57, 22), 9), (new(-54, 4), 7.4f)), Wool, joint: new(-30, 44));
        layers.Fold((new(-38, 46), new(-48, 44), new(-56, 34), 3));
        Paw.Add(layers, new(-60, -3), 135, 1.15f, coat.Own);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-71, 16, 7), (-62, 34, 6), (-76, 42, 8), (-63, 58, 7)])
            AddFlake(layers, new(x, y), size);
        layers.Add(Tail.Along((new(22, 52), 9), (new(44, 54), 9), (new(46, 32), 7)), Wool, joint: new(22, 52));
        Paw.Add(layers, new(45, 23), -100, 1, coat.Own);
        if (!layers.IsFramed)
            return;
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-52, 112, 2), (50, 118, 2.1f), (-2, 140, 2.4f)])
            Countryside.AddCottage(layers, new(x, y), size, isSnowy: true);
        layers.Add(Curves.Closed(
            new(-120, 120), new(-70, 112), new(-30, 130), new(10, 142), new(50, 124), new(120, 116), new(130, Low), new(130, Low), new(-130, Low),
            new(-130, Low)), Snow);
    }

    /// <summary>With six arms, each of them forked.</summary>
    private static void AddFlake(Layers layers, SKPoint middle, float size)
    {
        using var arms = new SKPathBuilder();
        for (int way = 30; way < 390; way += 60)
        {
            AddTwig(middle, way, size);
            foreach (float turn in (ReadOnlySpan<float>)[-50, 50])
                AddTwig(Limb.From(middle, way, size * 0.55f), way + turn, size * 0.4f);
        }

        layers.Add(arms.Detach(), Snow, 0.8f);

        void AddTwig(SKPoint from, float way, float length)
        {
            using var twig = Limb.Along((from, size * 0.12f), (Limb.From(from, way, length), size * 0.12f));
            arms.AddPath(twig);
        }
    }
}
