using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A treasure chest that has more teeth than gold, and offers some to whoever reaches in.</summary>
internal sealed class MimicBody(Beast beast, SKColor wood) : IBeastBody
{
    private static readonly SKColor Tongue = SKColor.Parse("D04A6A"), Jewel = SKColor.Parse("30C8A0"), Throat = SKColor.Parse("4A0C20");

    /// <summary>Where the lid is.</summary>
    private static readonly SKMatrix Raised = SKMatrix.CreateTranslation(0, -20);

    public float Foot => 93;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            Hulk.AddLeg(layers, P(side, 32, 56), P(side, 42, 66), P(side, 42, 76), 15, Gold.Mix(Dusk, 0.12f), Horn);
        using (layers.Transform(Raised))
        {
            AddLid(layers);
        }

        AddGold(layers);
        using (layers.Transform(Raised))
            AddTeeth(layers, -1);
        AddGuest(layers);
        AddChest(layers);
        AddTeeth(layers, 1);
        AddTongue(layers);
        using var moved = layers.Transform(Raised);
        foreach (var (side, top, size) in (ReadOnlySpan<(float, float, float)>)[(-1, -64, 12.5f), (1, -68, 14)])
            layers.Add(Curves.Oval(P(side, 22, top), size, size), Tongue.Mix(Dusk, 0.1f));
    }

    /// <summary>From below, with its own row of teeth.</summary>
    private void AddLid(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-56, -6), new(-56, -6), new(-62, -36), new(-48, -60), new(-20, -70),
            new(22, -70), new(50, -60), new(64, -36), new(58, -6), new(58, -6)), wood);
        foreach (float x in (ReadOnlySpan<float>)[-34, -12, 14, 36])
            layers.Cut(Curves.Open(new(x * 0.9f, -70), new(x, -54), new(x * 1.04f, -40)), 1);
        AddBand(layers, new(-58, -30), new(-50, -60), new(-38, -66), new(-46, -28));
        AddBand(layers, new(60, -30), new(52, -60), new(40, -66), new(48, -28));
        layers.Add(Curves.Closed(
            new(-62, -26), new(-30, -34), new(0, -37), new(32, -34), new(64, -26),
            new(62, -12), new(30, -22), new(0, -24), new(-28, -22), new(-60, -12)), Gold);
    }

    /// <summary>In the dark between lid and chest.</summary>
    private static void AddGold(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-56, -30), new(-28, -42), new(0, -44), new(30, -42), new(58, -30), new(57, 18), new(-55, 18)), Throat, 0.6f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (46, -6, 7), (34, -9, 7), (22, -4, 7), (12, 0, 7), (52, 1, 7), (40, 0, 7), (28, 2, 7), (18, 6, 7), (48, 8, 7), (36, 8, 7),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.7f), Gold.Mix(SKColors.White, 0.15f), 0.8f);
    }

    private void AddChest(Layers layers)
    {
        layers.Add(Polygon.Of([new(-58, 14), new(60, 14), new(55, 64), new(-53, 64)]), wood.Mix(SKColors.White, 0.06f));
        foreach (float y in (ReadOnlySpan<float>)[30, 46])
            layers.Cut(Curves.Open(new(-58, y), new(60, y)), 1);
        Fur.Lay(layers, beast.Seed, 50, 16, chance => (new SKPoint(chance.NextSingle() * 110 - 54, 18 + chance.NextSingle() * 44), 0), 1.3f);
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 38, 14), P(side, 50, 14), P(side, 46, 64), P(side, 35, 64)]), Gold);
            foreach (float y in (ReadOnlySpan<float>)[30, 44, 57])
                layers.Add(Curves.Oval(P(side, 42, y), 2, 2), Gold.Mix(SKColors.White, 0.4f), 0.7f);
        }

        layers.Add(Polygon.Of([new(-62, 10), new(64, 10), new(62, 22), new(-60, 22)]), Gold);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.Eyes;
        canvas.Concat(Raised);
        BeastEye.Draw(canvas, (x, y) => P(-1, 22 + x, -64 + y), 8.6f, 2, 6.4f, colour, 0.24f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 22 + x, -68 + y), 9.8f, 2.2f, 7.4f, colour, 0.24f, beast.Glows);
    }

    private static void AddBand(Layers layers, params SKPoint[] corners) => layers.Add(Polygon.Of(corners), Gold);

    /// <param name="way">Down from the lid, or up from the chest.</param>
    private static void AddTeeth(Layers layers, int way)
    {
        for (int i = -4; i <= 4; i++)
        {
            float
                x = 1 + i * 12.4f, half = 5.6f, root = way < 0 ? -21 + i * i * 0.7f : 12,
                length = way < 0 ? 19 - MathF.Abs(i) * 1.4f : -(13 + (i & 1) * 4);
            if (way > 0 && i is 0 or 1)
                continue;
            layers.Add(Curves.Closed(
                new(x - half, root), new(x - half, root), new(x - half * 0.7f, root + length * 0.5f), new(x, root + length), new(x, root + length),
                new(x + half * 0.7f, root + length * 0.5f), new(x + half, root), new(x + half, root)), SKColor.Parse("FFF2D8"), 0.9f);
        }
    }

    /// <summary>It offers more.</summary>
    private static void AddTongue(Layers layers)
    {
        SKPoint At(float x, float y) => new(75 + x, -42 + y);
        layers.Add(Polygon.Of([At(-20, -6), At(-11, -18), At(11, -18), At(20, -6), At(0, 18)]), Jewel);
        layers.Tint(Polygon.Of([At(-20, -6), At(-8, -6), At(0, 18)]), SKColors.White.Fade(0.3f));
        layers.Tint(Polygon.Of([At(-11, -18), At(0, -18), At(-8, -6), At(-20, -6)]), SKColors.White.Fade(0.55f));
        layers.Tint(Polygon.Of([At(8, -6), At(20, -6), At(0, 18)]), Dusk.Fade(0.3f));
        layers.AddGlow(At(0, -4), 36, Jewel.Fade(0.5f));
        // From far behind the teeth, and round the jewel.
        var root = new SKPoint(4, -12);
        layers.Add(Tail.Along(
            (root, 9), (new(10, 14), 12), (new(38, 34), 12), (new(70, 26), 10), (new(88, 2), 8), (new(87, -22), 6.4f), (new(72, -32), 5),
            (new(60, -44), 2)), Tongue, joint: root);
        layers.Bloom(root + new SKSize(0, -9), 26, 26, Throat);
        layers.Cut(Curves.Open(new(8, 6), new(14, 23), new(38, 34), new(70, 26), new(86, 2)), 1.1f, Tongue.Mix(Dusk, 0.5f));
    }

    /// <summary>Somebody has reached in.</summary>
    private static void AddGuest(Layers layers)
    {
        var hose = SKColor.Parse("3F78C4");
        foreach (var (hip, knee, ankle, toe) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint)>)[
            (new(-22, 2), new(-46, -20), new(-70, -17), new(-76, -32)), (new(-28, 6), new(-58, -1), new(-80, 14), new(-90, 4)),
        ])
        {
            layers.Add(Limb.Along((hip, 10), (knee, 8), (ankle, 6)), hose);
            layers.Add(Limb.Along((Limb.Towards(knee, ankle, 0.6f), 7.4f), (ankle, 6.6f), (toe, 5)), Leather);
        }

        layers.Add(Curves.Oval(-20, 8, 15, 14), hose);
    }
}
