using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A nurse under bandages, of whom only the eyes are left. Whoever is in her care is tucked in, tired or not.</summary>
internal sealed class MummyBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("3A2040"), White = SKColor.Parse("F4EEF0"), Pillow = SKColor.Parse("FBE3C8");

    /// <summary>She bends over the bed.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateTranslation(0, -14).PreConcat(SKMatrix.CreateRotationDegrees(-8));

    private readonly SKColor linen = beast.ColourOf("pale", SKColor.Parse("E8DAB8"));

    public float Foot => 118;

    public (float Left, float Right) Core => (-62, 62);

    public void Add(Layers layers)
    {
        AddDress(layers);
        using (layers.Transform(Nod))
            AddHead(layers);
        if (layers.IsFramed)
            AddPatient(layers);
        foreach (float side in Sides)
            AddArm(layers, side);
        // Out of doors it is a smaller one.
        using var narrowed = layers.Transform(layers.IsFramed ? SKMatrix.Identity : SKMatrix.CreateScaleTranslation(0.76f, 1, 0, -6));
        AddQuilt(layers);
        foreach (float side in Sides)
        {
            AddFingers(layers, side);
            if (!layers.IsFramed)
                continue;
            // His own don't help him.
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((P(side, 11 + i * 4, 69 + i * 0.5f), 2.4f), (P(side, 11 + i * 4, 76 + i * 0.5f), 2)),
                    Villagers.SkinOf(layers), 0.8f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8C040"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 14 + x, -9 + y), 7, 1.8f, 4.8f, colour, 0.24f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 16 + x, -12 + y), 6.6f, 1.8f, 4.4f, colour, 0.24f, beast.Glows);
    }

    private void AddHead(Layers layers)
    {
        // A loose end.
        layers.Add(Curves.Closed(
            new(26, -16), new(26, -16), new(46, -16), new(56, -4), new(70, -8), new(70, -8), new(66, -1), new(73, 4), new(73, 4), new(54, 10),
            new(42, -4), new(26, -5), new(26, -5)), linen, 0.9f);
        layers.Add(Curves.Closed([.. Mirror((12, -50), (29, -42), (33, -18), (29, 8), (18, 28), (8, 32))]), linen.Mix(Shade, 0.16f));
        AddBands(layers, [(-44, -37, -40, 40), (-34, -40, -42, 42), (-30, -24, -44, 44)], 10);
        layers.Tint(Curves.Closed(
            P(-1, 40, -19), P(-1, 14, -23), P(1, 0, -18), P(1, 14, -23), P(1, 40, -19),
            P(1, 40, -3), P(1, 14, 2), P(1, 0, -3), P(-1, 14, 2), P(-1, 40, -3)), Ink);
        AddBands(layers, [(26, 18, -40, 40), (12, 20, -42, 42), (5, 2, -44, 44)], 10);
        AddBands(layers, [(-36, 2, -44, 44)], 10);
        layers.Add(Curves.Closed(
            new(-31, -34), new(-31, -34), new(-35, -60), new(-18, -68), new(1, -64), new(20, -68),
            new(37, -60), new(33, -34), new(33, -34), new(1, -42)), White);
        layers.Cut(Curves.Open(new(-32, -42), new(1, -51), new(34, -42)), 1);
        // The hours that she works.
        layers.Add(Curves.Oval(2, -56, 11, 10.4f), own.Mix(Dusk, 0.5f), 0.9f);
        layers.Add(Curves.Oval(-1, -57.6f, 5.6f, 5.6f), SKColor.Parse("FFF0C0"), 0);
        layers.Tint([Curves.Oval(-3, -59, 1.4f, 1.4f), Curves.Oval(1, -57, 1, 1), Curves.Oval(-2, -55, 1.1f, 1.1f)], Gold.Mix(White, 0.3f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(8, -57, 2.4f), (4.6f, -50, 3), (-4, -49, 1.8f)])
            layers.Add(Light.Star(new(x, y), size, size * 0.3f, 4), SKColor.Parse("FFE9A8"), 0);
    }

    /// <summary>With puffed sleeves and an apron.</summary>
    private void AddDress(Layers layers)
    {
        var cloth = own.Mix(Dusk, 0.35f);
        layers.Add(Curves.Closed([.. Mirror((12, 10), (34, 20), (50, 32), (54, 56), (50, 130))]), cloth);
        layers.Add(Curves.Closed([.. Mirror((16, 34), (24, 40), (30, 70), (36, 130))]), White);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 0, 20), P(side, 18, 14), P(side, 30, 24), P(side, 20, 36), P(side, 2, 30)), White, 0.9f);
    }

    private void AddArm(Layers layers, float side)
    {
        SKPoint elbow = P(side, 74, 70), wrist = P(side, 58, 72), palm = P(side, 47, 70);
        layers.Add(Limb.Arm(P(side, 52, 40), elbow, wrist, 11, 10, 9, 8.4f, 6.6f), linen.Mix(Shade, 0.06f));
        AddBands(layers, [.. Enumerable.Range(0, 5).Select(i => (40 + i * 9f, 44 + i * 8f, 30 * side, 94 * side))], 6.4f);
        layers.Add(Curves.Closed(P(side, 34, 28), P(side, 52, 22), P(side, 70, 36), P(side, 72, 54), P(side, 54, 56), P(side, 38, 48)),
            own.Mix(Dusk, 0.25f));
        layers.Trim(Curves.Open(P(side, 74, 50), P(side, 56, 56), P(side, 36, 48)), 4, White);
        layers.Add(Limb.Along((wrist, 6.4f), (palm, 9.4f)), linen);
    }

    /// <summary>Somebody who had only come to ask the way.</summary>
    private void AddPatient(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-42, 40), new(-50, 28), new(-38, 32), new(0, 26), new(40, 32), new(52, 28), new(44, 40), new(46, 80), new(46, 100), new(-44, 100),
            new(-44, 80)), Pillow);
        for (int i = -4; i <= 4; i++)
            layers.Tint(Limb.Along((new(i * 10, 20), 1), (new(i * 10.6f, 100), 1)), Red.Mix(SKColors.White, 0.3f));
        layers.Bloom(new(1, 58), 30, 28, Shade.Fade(0.4f));
        Villagers.AddHead(layers, new(1, 54), 1.9f, Leather);
    }

    private void AddQuilt(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-84, 90), new(-60, 78), new(-30, 74), new(0, 68), new(32, 74), new(62, 78), new(86, 90), new(96, 150), new(96, 150), new(-94, 150),
            new(-94, 150)), own.Mix(Dusk, 0.15f));
        layers.Strew(beast.Seed, 30, new(-80, 92, 80, 140), SKColor.Parse("FFE9A8"));
        layers.Tint(Curves.Closed(
            new(-34, 104), new(-48, 106), new(-50, 124), new(-34, 130), new(-24, 122), new(-24, 122), new(-38, 122), new(-40, 110)), Gold);
        layers.Trim(Curves.Open(new(-84, 90), new(-60, 82), new(-30, 78), new(0, 72), new(32, 78), new(62, 82), new(86, 90)), 11, White);
    }

    private void AddFingers(Layers layers, float side)
    {
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((P(side, 37 + i * 6, 71 + i), 3.7f), (P(side, 36 + i * 6, 85 + i), 3.1f)), linen, 0.9f);
    }

    /// <summary>Each from its height at the left to that at the right, across the piece that was added last.</summary>
    private void AddBands(Layers layers, ReadOnlySpan<(float Left, float Right, float From, float To)> bands, float wide)
    {
        foreach (var (left, right, from, to) in bands)
        {
            SKPoint a = new(MathF.Min(from, to), left), b = new(MathF.Max(from, to), right), middle = new((a.X + b.X) / 2, (left + right) / 2 + 4);
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, wide + 2), b + new SKPoint(0, wide + 2),
                middle + new SKPoint(0, wide + 2), a + new SKPoint(0, wide + 2), a + new SKPoint(0, wide + 2)), Shade.Mix(linen, 0.25f));
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, wide), b + new SKPoint(0, wide),
                middle + new SKPoint(0, wide), a + new SKPoint(0, wide), a + new SKPoint(0, wide)), linen);
            layers.Tint(Curves.Closed(
                a, a, middle, b, b, b + new SKPoint(0, 2), b + new SKPoint(0, 2),
                middle + new SKPoint(0, 2), a + new SKPoint(0, 2), a + new SKPoint(0, 2)), SKColors.White.Fade(0.5f));
        }
    }
}
