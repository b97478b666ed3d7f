using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A bird of ill omen with a list of bad news, who has brought his own chair and something to nibble.</summary>
internal static class Herald
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore) { Bust = 100, Core = IBeastBody.Uncut };

    private const float Foot = 174;

    private static readonly SKColor Robe = SKColor.Parse("8A2A3C"), Paper = SKColor.Parse("F0DDB0"), Corn = SKColor.Parse("FFF0C0");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        Wings.AddFeathers(layers, new(-2, 66), 1.26f, coat.Own, coat.Dark, spread: 4);
        AddChair(layers);
        layers.Add(Curves.Closed(
            new(-22, 34), new(24, 34), new(52, 46), new(60, 76), new(52, 124), new(52, 124), new(-50, 124), new(-50, 124), new(-58, 76),
            new(-50, 46)), Robe);
        // The coat of arms of the night.
        layers.Add(Polygon.Of([new(-22, 52), new(24, 52), new(28, 126), new(-26, 126)]), Gold.Mix(Dusk, 0.1f));
        layers.Add(Polygon.Of([new(-18, 52), new(20, 52), new(24, 126), new(-22, 126)]), SKColor.Parse("3A2850"), 0.8f);
        layers.Add(Curves.Closed(new(6, 62), new(-12, 66), new(-13, 88), new(6, 92), new(6, 92), new(-3, 84), new(-3, 70), new(6, 62)), Gold, 0.8f);
        foreach (float side in Halves.Sides)
            AddLeg(layers, side);
    }

    /// <summary>News in one hand, corn in the other.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        using (layers.Move(new(17, 8)))
            AddScroll(layers);
        layers.Add(Limb.Arm(new(48, 62), new(88, 94), new(100, 28), 17, 16, 14, 14, 13), Robe.Mix(SKColors.White, 0.06f), joint: new(46, 56));
        layers.Trim(Curves.Open(new(85, 27), new(115, 30)), 4, Gold);
        Fist.Add(layers, new(101, 20), new(101, -5), 0, -90, 1.9f, coat.Own.Mix(SKColors.White, 0.1f));
        layers.Add(Limb.Arm(new(-48, 58), new(-82, 92), new(-58, 110), 17, 16, 14, 15, 14, drop: 4), Robe.Mix(SKColors.White, 0.1f),
            joint: new(-44, 56));
        layers.Trim(Curves.Open(new(-70, 126), new(-48, 96)), 4, Gold);
        AddCorn(layers);
        Fist.Add(layers, new(-54, 111), new(-42, 114), -90, 10, 1.7f, coat.Own);
    }

    private static void AddLeg(Layers layers, float side)
    {
        layers.Add(Limb.Along((new(1 + side * 20, 118), 17), (new(1 + side * 36, 128), 17)), Robe.Mix(SKColors.White, 0.08f));
        layers.Add(Limb.Along((new(1 + side * 37, 132), 14), (new(1 + side * 37, 160), 11)), Robe.Mix(Dusk, 0.1f));
        layers.Add(Curves.Closed(
            new(1 + side * 26, 150), new(1 + side * 48, 150), new(1 + side * 50, 160), new(1 + side * 64, 164), new(1 + side * 66, Foot),
            new(1 + side * 66, Foot), new(1 + side * 24, Foot), new(1 + side * 24, Foot)), Leather.Mix(Dusk, 0.3f));
        layers.Trim(Curves.Open(new(1 + side * 24, 154), new(1 + side * 50, 154)), 3.4f, Gold);
    }

    /// <summary>One that folds.</summary>
    private static void AddChair(Layers layers)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Add(Limb.Along((new(1 + side * 68, 52), 3.4f), (new(1 + side * 64, 128), 3.4f)), Wood);
            layers.Add(Limb.Along((new(1 - side * 58, 126), 3.6f), (new(1 + side * 70, 170), 3.6f)), Wood.Mix(Dusk, side > 0 ? 0.2f : 0));
            layers.Add(Limb.Along((new(1 + side * 48, 108), 3.8f), (new(1 + side * 84, 108), 3.8f)), Wood.Mix(SKColors.White, 0.1f));
        }

        layers.Add(Curves.Closed(new(-70, 56), new(-70, 56), new(1, 62), new(72, 56), new(72, 56), new(70, 88), new(70, 88), new(1, 94), new(-68, 88),
            new(-68, 88)), Red);
        layers.Add(Polygon.Of([new(-64, 122), new(66, 122), new(66, 132), new(-64, 132)]), Red);
    }

    /// <summary>It is long enough already, and not all of it has been rolled out.</summary>
    private static void AddScroll(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(92, -14), new(92, -14), new(138, -14), new(138, -14), new(140, 20), new(136, 50), new(141, 80), new(141, 80), new(95, 84),
            new(95, 84), new(92, 50), new(94, 20)), Paper);
        for (int i = 0; i < 7; i++)
            layers.Cut(Curves.Open(new(102, 4 + i * 10), new(116, 3 + i * 10), new(i % 3 == 2 ? 120 : 131, 4 + i * 10)), 1.8f, Wood.Mix(Ink, 0.5f));
        layers.Add(Curves.Oval(125, 74, 7, 7), Red, 0.9f);
        layers.Add(Limb.Along((new(64, -14), 4.4f), (new(142, -14), 4.4f)), Paper.Mix(SKColors.White, 0.2f));
        layers.Add(Limb.Along((new(91, 85), 6), (new(145, 81), 6)), Paper.Mix(Dusk, 0.1f));
    }

    private static void AddCorn(Layers layers)
    {
        var chance = new Random(3);
        for (int i = 0; i < 15; i++)
        {
            float x = -41 + (i % 5 - 2) * 7.4f, y = 80 - i / 5 * 6 + chance.NextSingle() * 3;
            using var puff = new SKPathBuilder();
            foreach (var (aside, down) in (ReadOnlySpan<(float, float)>)[(-2.4f, 0), (2.4f, -0.6f), (0, -2.8f), (0.4f, 1.8f)])
                puff.AddCircle(x + aside, y + down, 3.2f);
            layers.Add(puff.Detach(), i % 4 == 0 ? Corn.Mix(Straw, 0.5f) : Corn, 0.8f);
        }

        layers.Add(Polygon.Of([new(-62, 80), new(-20, 80), new(-26, 128), new(-56, 128)]), Linen.Mix(SKColors.White, 0.5f));
        for (int i = 0; i < 3; i++)
            layers.Tint(Polygon.Of([new(-62 + i * 14 + 4, 78), new(-62 + i * 14 + 11, 78), new(-56 + i * 10 + 8, 130), new(-56 + i * 10 + 3, 130)]),
                Red);
    }
}
