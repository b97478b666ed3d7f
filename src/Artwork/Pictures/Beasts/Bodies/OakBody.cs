using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A very old oak with a shawl, a ring on every twig and a bird on her finger.</summary>
internal sealed class OakBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Shawl = SKColor.Parse("8A4A9A"), Fringe = SKColor.Parse("F0C86A");

    private readonly SKColor bark = beast.ColourOf("dark", SKColor.Parse("9A6A44"));
    private readonly SKColor leaves = beast.ColourOf("pale", coat);

    public float Foot => 60;

    public (float Left, float Right) Core => (-62, 62);

    public void Add(Layers layers)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-50, -26, 25), (50, -28, 25), (-32, -52, 26), (34, -54, 26), (0, -64, 27),
        ])
            Foliage.AddClump(layers, beast.Seed, x, y, size, leaves.Mix(Dusk, 0.2f));
        AddTrunk(layers);
        AddFace(layers);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-30, -40, 16), (32, -42, 16), (-12, -50, 16), (14, -52, 17)])
            Foliage.AddClump(layers, beast.Seed, x, y, size, leaves);
        AddNest(layers, new(1, -62));
        AddArm(layers, -1, [new(-24, 62), new(-58, 78), new(-64, 48), new(-54, 32)], [new(-75, 20), new(-68, 2), new(-52, -2), new(-37, 6)]);
        AddArm(layers, 1, [new(26, 62), new(58, 78), new(64, 50), new(56, 38)], [new(76, 28), new(70, 12), new(38, 24)]);
        AddShawl(layers);
        Countryside.AddBird(layers, new(48, 18), 1.2f, SKColor.Parse("E8603C"));
        Countryside.AddBird(layers, new(-40, -66), 0.8f, SKColor.Parse("4A90D8"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 11 + x, -8 + y), 5.4f, -0.8f, 4.2f, beast.Eyes, 0.4f, beast.Glows);
        using (var smile = Curves.Open(P(-1, 16, 17), P(-1, 8, 25), P(1, 8, 25), P(1, 16, 17)))
        using (var lips = Brush.Solid(Ink).Line(1.8f))
            canvas.DrawPath(smile, lips);
        BeastEye.DrawGlasses(canvas, 11.4f, -7, 9.6f);
    }

    private void AddTrunk(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((11, -56), (25, -44), (27, -18), (24, 6), (26, 34), (36, 70), (44, 100), (72, 140))]), bark);
        Fur.Lay(layers, beast.Seed, 60, 22, chance => (new SKPoint(chance.NextSingle() * 80 - 40, chance.NextSingle() * 170 - 50), 88), 2.4f);
        // The rings of a branch that she gave away.
        foreach (var (radius, mix) in (ReadOnlySpan<(float, float)>)[(13, 0.2f), (10.6f, 0.55f), (8, 0.4f), (5.4f, 0.6f), (2.8f, 0.4f)])
            layers.Add(Curves.Oval(20, 118, radius, radius * 1.1f), bark.Mix(Straw, mix), 0.7f);
    }

    private void AddFace(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 11, -7), 9.6f, 9), bark.Mix(Dusk, 0.4f));
            layers.Dent(Curves.Oval(P(side, 11, -7), 9.6f, 9), 0.8f);
            layers.Bloom(P(side, 17, 10), 8, 6, SKColor.Parse("E8604C").Fade(0.6f));
            layers.Pen((P(side, 19, -1), P(side, 24, 1), P(side, 25, 6), 1.2f), (P(side, 8, 8), P(side, 15, 10), P(side, 18, 16), 1.3f));
        }

        foreach (float side in Sides)
            Foliage.AddClump(layers, beast.Seed, P(side, 12, 0).X, -20, 5.4f, leaves.Mix(SKColors.White, 0.35f));
        layers.Add(Tail.Along((P(1, 0, -3), 3.4f), (P(1, 1, 5), 4.6f), (P(1, 4, 11), 4.6f)), bark.Mix(SKColors.White, 0.14f), 0.9f);
    }

    /// <summary>Its ends cross over the trunk.</summary>
    private static void AddShawl(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 22, 22), P(side, 22, 22), P(side, 30, 34), P(side, 30, 34), P(side, 14, 54), P(side, -18, 88), P(side, -18, 88),
                P(side, -36, 76), P(side, -36, 76), P(side, -4, 42)), Shawl.Mix(Dusk, side > 0 ? 0.16f : 0));
            layers.Weave(Fringe.Fade(0.8f), 10);
            layers.Trim(Curves.Open(P(side, -37, 74), P(side, -16, 88)), 5, Fringe);
        }

        layers.Add(Curves.Oval(1, 46, 5.4f, 6), Gold);
        layers.Add(Curves.Oval(1, 46, 2.8f, 3.4f), SKColor.Parse("4FB07A"), 0.7f);
    }

    /// <summary>Each of its twigs wears the ring of a king.</summary>
    private void AddArm(Layers layers, float side, ReadOnlySpan<SKPoint> joints, ReadOnlySpan<SKPoint> tips)
    {
        layers.Add(Tail.Along((joints[0], 10), (joints[1], 8.6f), (joints[2], 6.6f), (joints[3], 6)), bark.Mix(Dusk, side > 0 ? 0.12f : 0));
        layers.Pen((joints[1], Limb.Towards(joints[1], joints[2], 0.5f), joints[2], 1.6f));
        var palm = joints[3];
        foreach (var tip in tips)
        {
            var knuckle = Limb.Towards(palm, tip, 0.55f);
            float way = Limb.Direction(palm, tip);
            layers.Add(Tail.Along((palm, 3.8f), (knuckle, 3.2f), (tip, 1.4f)), bark.Mix(SKColors.White, 0.08f), 0.9f);
            layers.Add(Limb.Along((Limb.From(knuckle, way + 90, 2.6f), 1.7f), (Limb.From(knuckle, way - 90, 2.6f), 1.7f)), Gold, 0.8f);
            layers.Add(Curves.Oval(knuckle, 1.8f, 1.8f), SKColor.Parse(tip.X % 2 == 0 ? "E04858" : "58A8F0"), 0.6f);
        }
    }

    private static void AddNest(Layers layers, SKPoint middle)
    {
        foreach (var (x, colour) in (ReadOnlySpan<(float, string)>)[(-7, "CFE8F0"), (0, "F4ECD8"), (7, "CFE8F0")])
            layers.Add(Curves.Oval(middle.X + x, middle.Y - 7, 4.4f, 5.6f), SKColor.Parse(colour), 0.8f);
        layers.Add(Curves.Closed(
            new(middle.X - 18, middle.Y - 6), new(middle.X, middle.Y - 2), new(middle.X + 18, middle.Y - 6), new(middle.X + 13, middle.Y + 7),
            new(middle.X - 13, middle.Y + 7)), Straw.Mix(Wood, 0.5f));
        Fur.Lay(layers, 3, 26, 12, chance => (new SKPoint(middle.X - 14 + chance.NextSingle() * 28, middle.Y - 4 + chance.NextSingle() * 9),
            chance.NextSingle() * 30), 2.4f);
    }
}
