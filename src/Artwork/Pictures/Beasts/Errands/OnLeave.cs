using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A reindeer in a loud shirt. Its antlers dry the washing, and somebody else pulls the sledge.</summary>
internal static class OnLeave
{
    public static readonly Errand Errand = new(97, AddBody, AddBefore) { Core = (-72, 70), Lean = -5 };

    private const float Low = 190;

    private static readonly SKColor Shirt = SKColor.Parse("2E8AB8"), Sand = SKColor.Parse("F0D49A"), Hoof = SKColor.Parse("4A3440");

    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(new(-14, 10), new(18, 10), new(24, 40), new(14, 74), new(-12, 74), new(-20, 40)), coat.Own.Mix(Dusk, 0.1f));
        layers.Add(Curves.Closed([
            new(-12, 36), new(14, 36), .. Fur.Tufts(new(14, 44), new(1, 74), 3, 4), .. Fur.Tufts(new(-12, 44), new(1, 74), 3, -4).Reverse(),
        ]), coat.Pale, 0.8f);
        coat.AddHeadShadow(layers, coat.Pale);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 0, 76), P(side, 0, 76), P(side, 18, 36), P(side, 36, 40), P(side, 50, 64), P(side, 54, Low), P(side, 54, Low),
                P(side, 0, Low), P(side, 0, Low)), Shirt);
            AddPattern(layers, side);
            layers.Add(Polygon.Of([P(side, 16, 34), P(side, 30, 46), P(side, 20, 58), P(side, 3, 70)]), Shirt.Mix(SKColors.White, 0.2f));
        }

        foreach (float y in (ReadOnlySpan<float>)[88, 108, 128])
            layers.Add(Curves.Oval(1, y, 2.6f, 2.6f), Linen, 0.8f);
    }

    private static void AddPattern(Layers layers, float side)
    {
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[
            (38, 56, "FFE070"), (22, 78, "FFFFFF"), (42, 86, "58D0C0"), (18, 104, "FFE070"), (40, 116, "FFFFFF"), (22, 134, "58D0C0"),
        ])
        {
            var at = P(side, x, y);
            layers.Tint(Enumerable.Range(0, 5).Select(i =>
            {
                var petal = Limb.From(at, i * 72 - 90, 5);
                return Curves.Oval(petal, 4, 4);
            }), SKColor.Parse(colour));
            layers.Tint(Curves.Oval(at, 2.6f, 2.6f), Red);
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        AddWashing(layers);
        AddSleeve(layers, coat, new(36, 56), new(60, 80), new(40, 92));
        AddCoconut(layers, new(-54, 30));
        AddSleeve(layers, coat, new(-32, 56), new(-62, 84), new(-56, 60));
        if (layers.IsFramed)
            AddBeach(layers);
    }

    /// <summary>Between the antlers.</summary>
    private static void AddWashing(Layers layers)
    {
        using var moved = layers.Transform(Errand.Leaning);
        layers.Add(Limb.Along((new(-40, -60), 0.9f), (new(-14, -54), 0.9f), (new(18, -54), 0.9f), (new(44, -60), 0.9f)), Linen, 0.8f);
        layers.Add(Polygon.Of([new(-16, -54), new(12, -54), new(16, -34), new(1, -33), new(-2, -43), new(-6, -33), new(-20, -34)]),
            SKColor.Parse("F0803C"));
        SKPoint[] dots = [new(-12, -46), new(8, -47), new(10, -38), new(-14, -38), new(-2, -50)];
        layers.Tint(dots.Select(at => Curves.Oval(at, 2, 2)), Linen);
        foreach (var (x, colour) in (ReadOnlySpan<(float, string)>)[(-31, "E8486A"), (30, "F0B83C")])
            layers.Add(Curves.Closed(
                new(x - 4, -57), new(x - 4, -57), new(x + 4, -57), new(x + 4, -57), new(x + 4, -46), new(x + 11, -42), new(x + 9, -36),
                new(x - 3, -38)), SKColor.Parse(colour));
    }

    private static void AddSleeve(Layers layers, Coat coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        float way = Limb.Direction(elbow, wrist);
        SKPoint At(float along, float aside) => Limb.From(Limb.From(wrist, way, along), way + 90, aside);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(At(5, side * 0.6f), At(5, side * 7), At(12, side * 7.4f), At(18, side * 4), At(18, side * 1)), Hoof, 0.9f);
        layers.Add(Limb.Arm(Limb.Towards(shoulder, elbow, 0.5f), elbow, Limb.From(wrist, way, 7), 9, 8.4f, 8, 7.6f, 6), coat.Own);
        layers.Add(Limb.Along((shoulder, 13), (Limb.Towards(shoulder, elbow, 0.74f), 13)), Shirt.Mix(SKColors.White, 0.08f), joint: shoulder);
    }

    /// <summary>With a straw, and a sunshade of its own.</summary>
    private static void AddCoconut(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Limb.Along((At(4, -6), 1.7f), (At(18, -22), 1.7f), (At(58, 0), 1.7f)), SKColor.Parse("F06A8A"), 0.9f);
        layers.Add(Limb.Along((At(-6, -6), 1), (At(-13, -30), 1)), Wood, 0.8f);
        layers.Add(Curves.Closed(At(-30, -20), At(-30, -20), At(-24, -34), At(-13, -37), At(-1, -31), At(2, -27), At(2, -27), At(-8, -25),
            At(-18, -23)), SKColor.Parse("FFD23C"));
        layers.Tint(Polygon.Of([At(-14, -38), At(-22, -20), At(-10, -22)]), SKColor.Parse("F0603C"));
        layers.Add(Curves.Oval(middle.X, middle.Y + 4, 17, 15), SKColor.Parse("7A4A2C"));
        Fur.Lay(layers, 4, 40, 7, chance => (At(chance.NextSingle() * 28 - 14, chance.NextSingle() * 20 - 6), 80));
        layers.Add(Curves.Oval(middle.X, middle.Y - 6, 13.6f, 5), SKColor.Parse("FFF8EC"));
        layers.Tint(Curves.Oval(middle.X, middle.Y - 5.4f, 10, 3), SKColor.Parse("E4DCD8"));
    }

    private static void AddBeach(Layers layers)
    {
        Countryside.AddHill(layers, 108, Low + 20, Sand);
        var chance = new Random(2);
        layers.Tint(Enumerable.Range(0, 90).Select(_ => Curves.Oval(chance.NextSingle() * 220 - 110, 116 + chance.NextSingle() * 74, 1.1f, 0.8f)),
            Sand.Mix(Dusk, 0.35f));
        AddSledge(layers, new(50, 168), 1.06f);
    }

    /// <summary>The one who pulls it goes to the left.</summary>
    private static void AddSledge(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y + y * size);
        foreach (float x in (ReadOnlySpan<float>)[-16, 18])
            layers.Add(Limb.Along((At(x, -8), 1.7f), (At(x, 2), 1.7f)), Gold);
        layers.Add(Curves.Closed(At(-14, -12), At(-18, -30), At(-4, -42), At(14, -40), At(24, -26), At(20, -12)), SKColor.Parse("C89A64"));
        layers.Fold((At(2, -38), At(-6, -28), At(-8, -16), 4), (At(8, -38), At(14, -28), At(12, -16), 4));
        layers.Add(Polygon.Of([At(-8, -50), At(6, -52), At(8, -38), At(-6, -36)]), SKColor.Parse("4AA0D8"));
        layers.Trim(Curves.Open(At(-1, -53), At(1, -36)), 2.4f, Gold);
        layers.Add(Polygon.Of([At(-24, -16), At(26, -16), At(22, -6), At(-20, -6)]), Red);
        layers.Add(Limb.Along((At(-30, -6), 1.8f), (At(-24, 2), 1.8f), (At(30, 2), 1.8f)), Gold);
        layers.Add(Limb.Along((At(-24, -10), 1), (At(-66, -26), 1)), Linen, 0.8f);
        // He leans into it.
        foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(-64, 2), (-80, 0)])
        {
            layers.Add(Limb.Along((At(-72, -12), 5.4f * size), (At(x, low - 5), 4.4f * size)), Red.Mix(Dusk, 0.2f));
            layers.Add(Curves.Oval(At(x - 3, low), 6.4f * size, 3.6f * size), Ink.Mix(Steel, 0.2f));
        }

        layers.Add(Curves.Closed(At(-62, -8), At(-60, -26), At(-70, -38), At(-86, -34), At(-92, -18), At(-80, -6)), Red);
        layers.Trim(Curves.Open(At(-92, -13), At(-76, -12), At(-60, -18)), 3 * size, Ink.Mix(Steel, 0.2f));
        Villagers.AddHead(layers, At(-86, -42), 0.86f * size, null, new(-0.8f, 0.4f));
        layers.Add(Curves.Closed(At(-96, -40), At(-87, -36), At(-77, -40), At(-77, -28), At(-87, -20), At(-97, -28)),
            Linen.Mix(SKColors.White, 0.7f));
        layers.Add(Curves.Closed(At(-97, -48), At(-95, -58), At(-80, -62), At(-64, -52), At(-62, -46), At(-76, -50)), Red);
        layers.Add(Limb.Along((At(-97, -48), 2.6f * size), (At(-76, -49), 2.6f * size)), Linen.Mix(SKColors.White, 0.7f));
        layers.Add(Curves.Oval(At(-61, -45), 3.6f * size, 3.6f * size), Linen.Mix(SKColors.White, 0.7f));
    }
}
