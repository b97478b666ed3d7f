using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A spider who keeps a house for guests: she serves, holds the key, and has arms left to put around everybody.</summary>
internal sealed class HostessBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Lace = SKColor.Parse("FBF3F4"), Silk = SKColor.Parse("E6E0EE");

    /// <summary>She bends down to her guests.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateRotationDegrees(-9);

    private readonly SKColor pale = beast.ColourOf("pale", Red);

    public float Foot => 90;

    public (float Left, float Right) Core => (-68, 68);

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            AddWeb(layers, new(1, -8));
        SKPoint wrist = new(47, -4), ring = new(57, -15);
        foreach (float side in Sides)
        {
            AddLeg(layers, P(side, 14, 0), P(side, 35, -52), P(side, 56, -62), P(side, 70, -44));
            if (layers.IsFramed)
                AddGuest(layers, side);
            // Arms around everybody.
            foreach (float y in (ReadOnlySpan<float>)[66, 92])
                AddLeg(layers, P(side, 20, y), P(side, 44, y + 12), P(side, 60, y + 10), P(side, 71, y - 2));
        }

        AddLeg(layers, P(-1, 14, 8), P(-1, 32, 15), P(-1, 44, 6), P(-1, 48, -8));
        AddLeg(layers, P(1, 14, 8), P(1, 36, 18), wrist, ring);
        AddBody(layers);
        using (layers.Transform(Nod))
            AddHead(layers);
        AddTray(layers, new(-49, -8));
        layers.AddFigure("key", SKRect.Create(45, -25, 24, 40), 180, Tone.Find("gold")!);
        // Her claw is hooked into the ring.
        layers.Add(Limb.Along((ring, 2.8f), (new(58.4f, -27), 1.6f)), coat.Mix(Dusk, 0.1f), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        using var edge = Brush.Solid(Ink).Line(1.8f);
        using var fang = Brush.Down(-16, 0, SKColor.Parse("FFF6E0"), SKColor.Parse("C89A6A"));
        foreach (float side in Sides)
        {
            using var tooth = Curves.Closed(
                P(side, 10, -18), P(side, 10, -18), P(side, 10, -10), P(side, 4, -3), P(side, 4, -3), P(side, 4, -11), P(side, 4, -17),
                P(side, 4, -17));
            canvas.DrawPath(tooth, edge);
            canvas.DrawPath(tooth, fang);
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(9, -34, 7), (20, -42, 3.4f), (11, -48, 2.8f), (3.6f, -46, 2.2f)])
        {
            foreach (float side in Sides)
                BeastEye.Draw(canvas, (across, down) => P(side, x + across, y + down), size, 0, size, beast.Eyes, size > 4 ? 0.5f : 0.4f,
                    beast.Glows && size > 4);
        }
    }

    /// <summary>All the comforts of home.</summary>
    private static void AddWeb(Layers layers, SKPoint middle)
    {
        var spokes = Enumerable.Range(0, 16).ToList();
        layers.Add(Polygon.Of([.. spokes.SelectMany(spoke => (SKPoint[])[At(spoke, 1), Between(spoke, 1)])]), SKColor.Parse("4A2036"));
        layers.Cut(
        [
            .. spokes.Select(spoke => Curves.Open(middle, At(spoke, 1))),
            .. ((float[])[0.98f, 0.8f, 0.62f, 0.44f]).SelectMany(share =>
                spokes.Select(spoke => Curves.Open(At(spoke, share), Between(spoke, share), At(spoke + 1, share)))),
        ], 1.1f, Silk.Mix(Dusk, 0.3f));

        SKPoint At(int spoke, float share)
        {
            var (down, across) = MathF.SinCos(spoke * MathF.PI / 8);
            return new(middle.X + across * 88 * share, middle.Y + down * 62 * share);
        }

        // Threads sag towards the middle.
        SKPoint Between(int spoke, float share) => Limb.Towards(Limb.Towards(At(spoke, share), At(spoke + 1, share), 0.5f), middle, 0.15f);
    }

    private void AddLeg(Layers layers, SKPoint root, SKPoint knee, SKPoint ankle, SKPoint tip)
    {
        layers.Add(Limb.Along((root, 5.4f), (knee, 5), (ankle, 4), (tip, 2.2f)), coat.Mix(Dusk, 0.1f));
        foreach (var joint in (ReadOnlySpan<SKPoint>)[knee, ankle])
            layers.Tint(Curves.Oval(joint, 5.6f, 5.6f), pale);
    }

    private void AddBody(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((10, -6), (24, 2), (22, 20), (33, 46), (40, 84), (34, 116), (14, 130))]), coat);
        Fur.Lay(layers, beast.Seed, 90, 9, chance => (new SKPoint(chance.NextSingle() * 90 - 44, chance.NextSingle() * 130), 90), 1.2f);
        // An apron with frills, and her sign on it.
        for (int i = -4; i <= 4; i++)
            layers.Add(Curves.Oval(i * 7.6f + 1, 106 - i * i * 1.5f, 7, 8.4f), Lace, 0.9f);
        layers.Add(Curves.Closed(
        [
            P(-1, 12, 2), P(1, 12, 2), P(1, 14, 26), P(1, 30, 46), P(1, 34, 84),
            P(1, 14, 106), P(-1, 14, 106), P(-1, 34, 84), P(-1, 30, 46), P(-1, 14, 26),
        ]), Lace);
        layers.Fold((new(-8, 34), new(-16, 60), new(-18, 100), 4), (new(10, 34), new(18, 60), new(20, 100), 4));
        layers.Trim(Curves.Open(P(-1, 26, 32), P(1, 0, 36), P(1, 26, 32)), 5, pale);
        layers.Add(Curves.Closed(new(-10, 48), new(12, 48), new(3, 62), new(11, 76), new(-9, 76), new(-1, 62)), pale);
    }

    private void AddHead(Layers layers)
    {
        for (int i = -5; i <= 5; i++)
            layers.Add(Curves.Oval(i * 4.4f + 1, -i * i * 0.75f, 3.4f, 3.4f), Lace, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((10, -58), (26, -50), (29, -34), (24, -18), (10, -10))]), coat.Mix(SKColors.White, 0.08f));
        Fur.Lay(layers, beast.Seed + 1, 60, 6, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(0, -34), way, 10 + 14 * chance.NextSingle()), way);
        });
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 1, -24), P(side, 9, -24), P(side, 12, -18), P(side, 8, -13), P(side, 1, -15)), coat.Mix(pale, 0.4f),
                0.8f);
    }

    /// <summary>Nobody has asked twice what is under the cover.</summary>
    private static void AddTray(Layers layers, SKPoint middle)
    {
        layers.Add(Curves.Closed(
            new(middle.X - 19, middle.Y - 3), new(middle.X - 19, middle.Y - 16), new(middle.X - 8, middle.Y - 26), new(middle.X + 8, middle.Y - 26),
            new(middle.X + 19, middle.Y - 16), new(middle.X + 19, middle.Y - 3)), Steel.Mix(SKColors.White, 0.3f));
        layers.Polish(0.8f);
        layers.Add(Curves.Oval(middle.X, middle.Y - 27, 3.4f, 3.4f), Gold, 0.9f);
        layers.Add(Limb.Along((new(middle.X - 22, middle.Y - 1), 2.4f), (new(middle.X + 22, middle.Y - 1), 2.4f)), Gold);
    }

    /// <summary>Tucked in from head to toe.</summary>
    private static void AddGuest(Layers layers, float side)
    {
        float x = side * 53;
        layers.Add(Curves.Closed(
            new(x - 8, 22), new(x + 8, 22), new(x + 20, 42), new(x + 20, 90), new(x + 10, 128), new(x - 10, 128), new(x - 20, 90),
            new(x - 20, 42)), Silk);
        for (float y = 36; y < 126; y += 11)
            layers.Tint(Limb.Along((new(x - 22, y + 4), 0.6f), (new(x, y + 6), 0.9f), (new(x + 22, y - 4), 0.6f)), Silk.Mix(Dusk, 0.4f));
        Villagers.AddHead(layers, new(x, 46), 1.15f, side > 0 ? Leather : null, new(-side * 1.4f, 0));
        if (side < 0)
            Villagers.AddTopHat(layers, new(x, 35), 1.3f, -4);
    }
}
