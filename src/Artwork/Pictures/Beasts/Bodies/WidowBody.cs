using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// A spider in her veil that rears up, with a ring on each leg, her late husbands on one side and a ring for the next one on the other.
/// </summary>
internal sealed class WidowBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Veil = SKColor.Parse("E6DDF0"), Silk = SKColor.Parse("DCD4E6"), Rose = SKColor.Parse("F4F0FF");

    /// <summary>From behind to the front; the first two are raised.</summary>
    private static readonly SKPoint[][] Legs =
    [
        [new(10, 0), new(50, -40), new(70, -84), new(50, -136)],
        [new(14, 8), new(64, -14), new(98, -30), new(100, -70)],
        [new(14, 18), new(62, 4), new(84, 40), new(90, 104)],
        [new(14, 26), new(50, 24), new(62, 58), new(54, 106)],
    ];

    /// <summary>The one on which she keeps her husbands.</summary>
    private static readonly SKPoint[] Rack = [new(14, 8), new(58, -20), new(78, -62), new(130, -78)];

    private static readonly SKMatrix Head = SKMatrix.CreateScale(1.26f, 1.26f, 1, 10);

    private readonly SKColor joint = coat.Mix(SKColors.White, 0.16f);

    public float Foot => 107;

    public float Bust => 72;

    public void Add(Layers layers)
    {
        // The veil falls behind her.
        layers.Add(Curves.Closed(
            [.. Mirror((12, -78), (36, -72), (48, -36), (54, 10), (74, 54), (98, 94), (64, 88), (30, 96))]), Veil);
        foreach (float side in Sides)
            layers.Fold((P(side, 32, -58), P(side, 46, 20), P(side, 80, 88), 7), (P(side, 20, -60), P(side, 38, 30), P(side, 58, 86), 7));
        layers.Add(Curves.Closed([.. Mirror((16, 30), (40, 38), (46, 68), (30, 98), (8, 104))]), coat.Mix(Dusk, 0.16f));
        Fur.Lay(layers, beast.Seed, 90, 9, chance => (new SKPoint(-32 + chance.NextSingle() * 66, 40 + chance.NextSingle() * 54), 90), 1.3f);
        // An hourglass.
        layers.Tint(Curves.Closed(new(-15, 66), new(17, 66), new(3.6f, 82), new(15, 98), new(-13, 98), new(-1.6f, 82)), SKColor.Parse("FF5A30"));
        for (int i = 0; i < Legs.Length; i++)
        {
            foreach (float side in Sides)
                AddLeg(layers, side, side < 0 && i == 1 ? Rack : Legs[i], i);
        }

        using (layers.Transform(Head))
        {
            layers.Add(Curves.Closed([.. Mirror((10, -34), (23, -28), (28, -6), (24, 16), (10, 28))]), coat.Mix(SKColors.White, 0.06f));
            Fur.Lay(layers, beast.Seed + 1, 60, 7, chance => (new SKPoint(-22 + chance.NextSingle() * 46, -26 + chance.NextSingle() * 44), 90), 1.2f);
            foreach (float side in Sides)
            {
                layers.Add(Curves.Closed(
                    P(side, 1, 10), P(side, 12, 6), P(side, 17, 18), P(side, 14, 32), P(side, 6, 34), P(side, 1, 24)),
                    coat.Mix(SKColors.White, 0.18f), 0.9f);
                layers.Dent(Curves.Oval(P(side, 9, -6), 8, 8), 0.6f);
            }

            // A comb and a wreath hold the veil.
            for (int i = -3; i <= 3; i++)
                Countryside.AddBlossom(layers, new(1 + i * 8.4f, -34 + i * i * 0.9f), 4.6f, i % 2 == 0 ? Rose : SKColor.Parse("F8C8DC"));
        }

        AddHusbands(layers);
        AddRing(layers, P(1, 100, -78));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Head);
        using var edge = Brush.Solid(Ink).Line(1.8f);
        using var fang = Brush.Down(30, 58, SKColor.Parse("FFF6E0"), SKColor.Parse("C89A6A"));
        foreach (float side in Sides)
        {
            using var tooth = Curves.Closed(
                P(side, 14, 30), P(side, 14, 30), P(side, 15, 44), P(side, 6, 58), P(side, 6, 58), P(side, 7.4f, 44), P(side, 6, 32), P(side, 6, 32));
            canvas.DrawPath(tooth, edge);
            canvas.DrawPath(tooth, fang);
        }

        var colour = beast.ColourOf("eyes", SKColor.Parse("F03818"));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(8.6f, -6, 6.6f), (19, -12, 3.6f), (12, -19, 3), (4, -17, 2.4f)])
        {
            foreach (float side in Sides)
                BeastEye.Draw(canvas, (across, down) => P(side, x + across, y + down), size, size > 6 ? 2 : 0, size * 0.8f, colour, 0.36f,
                    beast.Glows && size > 6);
        }
    }

    private void AddLeg(Layers layers, float side, SKPoint[] leg, int number)
    {
        var joints = leg.Select(p => P(side, p.X, p.Y)).ToArray();
        var skin = coat.Mix(Dusk, (side > 0 ? 0.16f : 0.08f) + (number % 2 == 0 ? 0.1f : 0));
        layers.Add(Limb.Along((joints[0], 6.4f), (joints[1], 6.2f), (joints[2], 5), (joints[3], 1)), skin);
        for (int i = 1; i < 3; i++)
            layers.Tint(Curves.Oval(joints[i], 7.4f, 7.4f), joint);
        // One for each floor.
        var finger = Limb.Towards(joints[2], joints[3], 0.36f);
        float across = Limb.Direction(joints[2], joints[3]) + 90;
        layers.Add(Limb.Along((Limb.From(finger, across, 4.4f), 2.5f), (Limb.From(finger, across, -4.4f), 2.5f)), Gold, 0.9f);
    }

    /// <summary>Well wrapped, each in his hat.</summary>
    private static void AddHusbands(Layers layers)
    {
        foreach (var (x, from, y, size) in (ReadOnlySpan<(float, float, float, float)>)[(-118, -73, -14, 1.1f), (-90, -65, -22, 0.92f)])
        {
            layers.Add(Limb.Along((new(x, from), 1.1f), (new(x, y - 20 * size), 1.1f)), Silk, 0.8f);
            SKPoint At(float across, float down) => new(x + across * size, y + down * size);
            layers.Add(Curves.Closed(At(-9, -12), At(9, -12), At(13, 6), At(8, 26), At(0, 34), At(-8, 26), At(-13, 6)), Silk);
            for (int i = 0; i < 4; i++)
                layers.Cut(Curves.Open(At(-12, 8 + i * 6), At(0, 12 + i * 6), At(12, 6 + i * 6)), 0.8f, Silk.Mix(Dusk, 0.45f));
            Villagers.AddHead(layers, At(0, -6), 0.8f * size, null, new(1, 0));
            Villagers.AddTopHat(layers, At(0, -14), 0.9f * size, 6);
        }
    }

    /// <summary>For whoever is next.</summary>
    private static void AddRing(Layers layers, SKPoint middle)
    {
        layers.Add(Tail.Ring(middle, 10, 2.6f), Gold);
        SKPoint At(float x, float y) => new(middle.X + x, middle.Y - 18 + y);
        layers.Add(Polygon.Of([At(-9, -4), At(-5, -9), At(5, -9), At(9, -4), At(0, 8)]), SKColor.Parse("8AE0FF"), 0.9f);
        layers.Tint(Polygon.Of([At(-9, -4), At(-3, -4), At(0, 8)]), SKColors.White.Fade(0.5f));
        layers.AddGlow(At(0, -2), 20, SKColor.Parse("A8ECFF").Fade(0.5f));
    }
}
