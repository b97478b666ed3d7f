using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An aunt with eight hands: two knit, two fight, one has tea. Whoever lost already wears the scarf.</summary>
internal sealed class KnitterBody(Beast beast, SKColor coat) : IBeastBody
{
    private const float Floor = 98, Seat = 92;

    private static readonly SKColor Shawl = SKColor.Parse("F0D8C8"), Wool = SKColor.Parse("E8484E"), Stripe = SKColor.Parse("F6E6B0"),
        Chair = SKColor.Parse("4E8A7A"), Hair = SKColor.Parse("E4E0EC");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.5f));

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddChair(layers);
        AddLeg(layers, P(-1, 18, 20), P(-1, 46, -4), P(-1, 62, -16), P(-1, 62, -34));
        AddLeg(layers, P(1, 18, 20), P(1, 46, -4), P(1, 62, -16), P(1, 62, -34));
        AddBody(layers);
        AddHead(layers);
        AddWeapons(layers);
        AddLeg(layers, P(-1, 22, 50), P(-1, 44, 56), P(-1, 66, 46), P(-1, 66, 24));
        Belongings.AddCup(layers, new(-66, 18), 0.74f, Wool);
        AddLeg(layers, P(-1, 24, 66), P(-1, 40, 74), P(-1, 50, 70), P(-1, 58, 74));
        AddWool(layers, new(-60, 82));
        AddLeg(layers, P(1, 26, 40), P(1, 50, 30), P(1, 66, 20), P(1, 74, 8));
        AddScarf(layers);
        // One pats whoever has lost.
        AddLeg(layers, P(1, 28, 48), P(1, 40, 30), P(1, 50, 26), P(1, 55, 34));
        foreach (float side in Sides)
            AddLeg(layers, P(side, 24, 36), P(side, 40, 54), P(side, 33, 64), P(side, 23, 68));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var edge = Brush.Solid(Ink).Line(1.6f);
        using var fang = Brush.Down(-12, 0, SKColor.Parse("FFF6E0"), SKColor.Parse("C89A6A"));
        foreach (float side in Sides)
        {
            using var tooth = Curves.Closed(P(side, 8, -13), P(side, 8, -13), P(side, 8, -7), P(side, 4, -1), P(side, 4, -1), P(side, 3, -8),
                P(side, 3, -13));
            canvas.DrawPath(tooth, edge);
            canvas.DrawPath(tooth, fang);
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(10, -26, 6.6f), (18, -40, 3), (8, -43, 2.6f)])
        {
            foreach (float side in Sides)
                BeastEye.Draw(canvas, (across, down) => P(side, x + across, y + down), size, 0, size, beast.Eyes, size > 4 ? 0.5f : 0.4f,
                    beast.Glows && size > 4);
        }

        BeastEye.DrawGlasses(canvas, 10.4f, -25, 9);
    }

    private static void AddChair(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Polygon.Of([P(side, 42, 86), P(side, 54, 86), P(side, 51, Floor), P(side, 45, Floor)]), Wood);
        layers.Add(Curves.Closed(
            new(-50, Seat), new(-50, Seat), new(-50, -10), new(-58, -40), new(-40, -62), new(1, -68), new(42, -62), new(60, -40), new(52, -10),
            new(52, Seat), new(52, Seat)), Chair);
        layers.Weave(SKColor.Parse("F0C8B0"), 13);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 34, 46), P(side, 44, 38), P(side, 60, 42), P(side, 62, 58), P(side, 58, Seat), P(side, 58, Seat),
                P(side, 36, Seat), P(side, 36, Seat)), Chair.Mix(SKColors.White, 0.1f));
    }

    private void AddLeg(Layers layers, SKPoint root, SKPoint knee, SKPoint ankle, SKPoint tip)
    {
        layers.Add(Limb.Along((root, 5.6f), (knee, 5), (ankle, 4.2f), (tip, 3)), coat.Mix(Dusk, 0.06f));
        foreach (var joint in (ReadOnlySpan<SKPoint>)[knee, ankle])
            layers.Tint(Curves.Oval(joint, 5.4f, 5.4f), pale);
    }

    private void AddBody(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((10, -4), (30, 12), (40, 44), (38, 76), (18, 92))]), coat);
        Fur.Lay(layers, beast.Seed, 90, 9, chance => (new SKPoint(chance.NextSingle() * 84 - 41, 10 + chance.NextSingle() * 84), 90), 1.2f);
        layers.Add(Curves.Closed([
            P(-1, 14, -8), P(1, 14, -8), P(1, 34, 8), .. Fur.Tufts(P(1, 40, 26), P(1, 0, 58), 5, 6),
            .. Fur.Tufts(P(-1, 40, 26), P(1, 0, 58), 5, -6).Reverse(), P(-1, 34, 8),
        ]), Shawl);
        layers.Weave(coat.Fade(0.5f), 8);
        layers.Cut(Curves.Open(new(1, 4), new(-1, 30), new(1, 56)), 1.2f);
        layers.Add(Curves.Oval(1, 8, 5, 5.6f), Gold);
        layers.Add(Curves.Oval(1, 8, 2.6f, 3), Red, 0.7f);
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Oval(1, -60, 14, 12), Hair);
        layers.Add(Limb.Along((new(-18, -54), 1.3f), (new(22, -70), 1.3f)), Wood, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((12, -54), (27, -46), (30, -28), (23, -12), (10, -4))]), coat.Mix(SKColors.White, 0.08f));
        Fur.Lay(layers, beast.Seed + 1, 60, 6, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(1, -28), way, 10 + 14 * chance.NextSingle()), way);
        });
        // Curls, fresh from the rollers.
        foreach (float way in (ReadOnlySpan<float>)[-176, -4, -160, -20, -143, -37, -126, -54, -109, -71, -90])
        {
            var curl = Limb.From(new(1, -32), way, 27);
            layers.Add(Curves.Oval(curl, 7.4f, 7), Hair, 0.9f);
            layers.Cut(Curves.Open(Limb.From(curl, way + 120, 4), Limb.From(curl, way + 30, 4.6f), Limb.From(curl, way - 60, 3.6f), curl), 0.8f,
                Hair.Mix(Dusk, 0.4f));
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 1, -18), P(side, 8, -18), P(side, 11, -13), P(side, 8, -8), P(side, 1, -10)), coat.Mix(pale, 0.4f),
                0.8f);
    }

    /// <summary>A pan and a sword.</summary>
    private static void AddWeapons(Layers layers)
    {
        layers.Add(Limb.Along((new(-61, -26), 2.8f), (new(-61, -48), 2.6f)), Wood);
        layers.Add(Curves.Oval(-61, -64, 17, 18), Iron);
        layers.Polish(0.5f);
        layers.Add(Curves.Oval(-61, -64, 12.6f, 13.4f), Iron.Mix(Dusk, 0.4f), 0.8f);
        layers.Add(Polygon.Of([new(58, -46), new(59, -84), new(63, -92), new(67, -84), new(68, -46)]), Steel);
        layers.Cut(Curves.Open(new(63, -84), new(63, -46)), 1);
        layers.Add(Limb.Along((new(52, -44), 2.8f), (new(74, -44), 2.8f)), Gold);
        layers.Add(Limb.Along((new(63, -40), 2.8f), (new(63, -28), 3.2f)), Leather);
        layers.Add(Limb.Along((new(67, 24), 2.6f), (new(83, -14), 2.6f)), Wood);
        layers.Add(Limb.Along((new(71, 14), 6), (new(79, -4), 6)), Straw);
    }

    private static void AddWool(Layers layers, SKPoint middle)
    {
        layers.Add(Curves.Oval(middle, 14, 13), Wool);
        foreach (var (turn, bend) in (ReadOnlySpan<(float, float)>)[(20, 6), (20, -2), (75, 5), (75, -4), (130, 0)])
            layers.Cut(Curves.Open(Limb.From(middle, turn, 12), Limb.From(middle, turn + 90, bend * 1.6f), Limb.From(middle, turn + 180, 12)), 1,
                Wool.Mix(Dusk, 0.4f));
    }

    /// <summary>From her needles to whoever lost.</summary>
    private static void AddScarf(Layers layers)
    {
        new Guest(layers, new(56, 90), 1.7f, 18).Add(isLost: true, hasHelmet: true);
        AddKnitted(layers, 8, new(40, 71), new(56, 74), new(74, 69));
        AddKnitted(layers, 8, new(74, 78), new(56, 82), new(38, 78));
        AddKnitted(layers, 9, new(1, 58), new(-3, 74), new(12, 85), new(36, 86), new(58, 88), new(76, 84));
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 22, 68), 1.7f), (P(-side, 12, 40), 1.3f)), Steel, 0.9f);
            layers.Add(Curves.Oval(P(side, 23, 69), 3, 3), Gold, 0.8f);
        }
    }

    private static void AddKnitted(Layers layers, float half, params ReadOnlySpan<SKPoint> way)
    {
        var joints = new (SKPoint, float)[way.Length];
        for (int i = 0; i < way.Length; i++)
            joints[i] = (way[i], half);
        layers.Add(Tail.Along(joints), Wool);
        for (int i = 0; i < way.Length - 1; i++)
        {
            foreach (float share in (ReadOnlySpan<float>)[0.1f, 0.6f])
            {
                SKPoint from = Limb.Towards(way[i], way[i + 1], share), to = Limb.Towards(way[i], way[i + 1], share + 0.24f);
                float across = Limb.Direction(way[i], way[i + 1]) + 90;
                layers.Tint(Polygon.Of([
                    Limb.From(from, across, half * 1.6f), Limb.From(to, across, half * 1.6f), Limb.From(to, across, -half * 1.6f),
                    Limb.From(from, across, -half * 1.6f),
                ]), Stripe);
            }
        }
    }
}
