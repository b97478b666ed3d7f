using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A cookery book that wears a belt for good reason: what is on page nine has begun to cook.</summary>
internal sealed class BookBody(Beast beast, SKColor leather) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F2E2BE"), Dish = SKColor.Parse("4FA06A"), Batter = SKColor.Parse("F0CE78");

    public float Foot => 88;

    public void Add(Layers layers)
    {
        // The lower cover, its pages, the dark between, then the upper pages and cover.
        layers.Add(Polygon.Of([new(-58, 40), new(52, 34), new(62, 56), new(56, 72), new(-54, 74), new(-64, 58)]), leather.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(-50, 32), new(48, 26), new(52, 52), new(-52, 58)]), Paper);
        for (int i = 1; i < 5; i++)
            layers.Cut(Curves.Open(new(-51, 33 + i * 5), new(50, 27 + i * 5)), 0.7f, Paper.Mix(Dusk, 0.4f));
        layers.Add(Polygon.Of([new(-52, -4), new(50, -10), new(50, 32), new(-50, 38)]), SKColor.Parse("2A0A24"), 0.8f);
        AddDish(layers);
        layers.Add(Polygon.Of([new(-54, -20), new(50, -26), new(52, -4), new(-52, 4)]), Paper);
        foreach (float y in (ReadOnlySpan<float>)[6, 12, 18])
            layers.Cut(Curves.Open(new(-53, -20 + y), new(51, -26 + y)), 0.7f, Paper.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(
            new(-62, -16), new(-62, -16), new(-58, -66), new(-58, -66), new(0, -76),
            new(52, -72), new(52, -72), new(60, -24), new(60, -24), new(0, -24)), leather);
        layers.Cut(Curves.Open(new(-54, -25), new(-51, -59), new(0, -68), new(46, -65), new(52, -32), new(0, -33), new(-54, -25)), 1.8f, Gold);
        foreach (var corner in (SKPoint[][])[
                [new(-58, -66), new(-44, -69), new(-58, -52)], [new(52, -72), new(38, -74), new(55, -58)],
                [new(-62, -16), new(-47, -20), new(-60, -31)], [new(60, -24), new(45, -24), new(57, -38)],
            ])
            layers.Add(Polygon.Of(corner), Gold, 0.8f);
        // A ribbon for the page, and its number, for those who want to know where not to look.
        layers.Add(Polygon.Of([new(-40, -2), new(-22, -3), new(-21, 22), new(-31, 16), new(-39, 23)]), Red, 0.9f);
        layers.Cut(Curves.Oval(-30.6f, 4, 3.6f, 3.6f), 2, Linen);
        layers.Cut(Curves.Open(new(-27, 4), new(-27, 10), new(-32, 13)), 2, Linen);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(side * 21 - 1, -47, 12, 9), 0.7f);
            layers.Add(Curves.Closed(
                E(side, 5, -66), E(side, 5, -66), E(side, 18, -65), E(side, 33, -56), E(side, 33, -56), E(side, 18, -60)),
                leather.Mix(Dusk, 0.4f), 0.8f);
        }

        AddBowl(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => E(side, 20 + x, -46 + y), 8, 0, 6.6f, beast.Eyes, 0.26f, beast.Glows);
        BeastEye.DrawGlasses(canvas, 20, -46, 13);
    }

    /// <summary>It has read the whole page, and has the hands for it.</summary>
    private static void AddDish(Layers layers)
    {
        layers.Add(Curves.Closed(new(-48, 24), new(-40, 4), new(0, -4), new(40, 0), new(48, 20), new(30, 34), new(-30, 38)), Dish.Mix(Dusk, 0.3f));
        AddArm(layers, (new(-30, 16), 9), (new(-62, 26), 8), (new(-76, 10), 6), (new(-68, -6), 5));
        AddArm(layers, (new(30, 12), 9), (new(64, 24), 8), (new(78, 8), 6), (new(70, -10), 5));
        Whisk(layers, new(-70, -2), -6);
        layers.Add(Tail.Along((new(-76, 6), 4.6f), (new(-64, 3), 4.6f), (new(-63, -4), 4), (new(-73, -7), 2.4f)), Dish, 0.9f);
        // More of these than anybody would think wise.
        layers.Add(Tail.Along((new(68, 2), 4), (new(73, -14), 7), (new(76, -30), 5.4f), (new(72, -46), 1)), Red);
        layers.Add(Tail.Along((new(67, 4), 4.6f), (new(64, 12), 2), (new(58, 16), 1.4f)), SKColor.Parse("5A9A3C"), 0.9f);
        layers.Tint(Curves.Closed(new(70, -8), new(73, -26), new(72, -34), new(68, -20)), SKColors.White.Fade(0.6f));
        layers.Add(Tail.Along((new(78, 4), 4.6f), (new(64, 0), 4.6f), (new(63, -8), 4), (new(74, -11), 2.4f)), Dish, 0.9f);
    }

    private static void AddArm(Layers layers, params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        layers.Add(Tail.Along(joints), Dish, joint: joints[0].Place);
        for (int i = 1; i < joints.Length; i++)
        {
            foreach (float share in (ReadOnlySpan<float>)[0.2f, 0.7f])
            {
                var at = Limb.Towards(joints[i - 1].Place, joints[i].Place, share);
                layers.Tint(Curves.Oval(at.X, at.Y + 3, 2.4f, 2.2f), Dish.Mix(SKColors.White, 0.55f));
            }
        }
    }

    private static void Whisk(Layers layers, SKPoint hand, float turn)
    {
        using var moved = layers.Move(hand, turn);
        layers.Add(Limb.Along((new(0, 14), 2.8f), (new(0, -12), 2.6f)), Wood);
        layers.Add(Curves.Closed(new(-3, -12), new(-14, -30), new(-8, -46), new(8, -46), new(14, -30), new(3, -12)), Batter, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-13, -6, 0, 6, 13])
            layers.Cut(Curves.Open(new(0, -11), new(x, -26), new(x * 0.8f, -40), new(0, -46)), 1.5f, Steel);
    }

    private static void AddBowl(Layers layers)
    {
        var china = SKColor.Parse("8AB4E0");
        layers.Add(Tail.Along((new(18, 24), 9), (new(34, 28), 8.4f), (new(34, 42), 7), (new(20, 48), 5), (new(12, 53), 4)), Dish, joint: new(18, 24));
        layers.Add(Limb.Along((new(24, 30), 2.4f), (new(0, 62), 2.6f)), Wood);
        layers.Add(Tail.Along((new(24, 41), 4.8f), (new(13, 41), 4.8f), (new(12, 48), 4), (new(20, 50), 3)), Dish, 0.9f);
        layers.Add(Curves.Oval(-4, 58, 32, 7), Batter);
        layers.Add(Curves.Closed(new(-38, 58), new(-38, 58), new(-4, 68), new(30, 58), new(30, 58), new(26, 80), new(10, 90), new(-18, 90),
            new(-34, 80)), china);
        layers.Trim(Curves.Open(new(-42, 64), new(-4, 74), new(34, 64)), 3, Linen);
    }

    private static SKPoint E(float side, float x, float y) => new(side * x - 1, y);
}
