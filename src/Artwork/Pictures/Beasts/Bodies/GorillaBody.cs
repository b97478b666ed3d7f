using Artwork.Pictures.Beasts.Errands;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A gorilla that leans on its fists and roars at whoever stands before it.</summary>
internal sealed class GorillaBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor skin = beast.ColourOf("dark", coat.Mix(Dusk, 0.7f));

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 66;

    /// <summary>Nearer to the viewer than the rest.</summary>
    private SKMatrix Head => Errand?.Head ?? SKMatrix.CreateScale(1.17f, 1.17f, 1, 6);

    private Coat Coat => new(coat, coat, skin, beast.Seed);

    public void Add(Layers layers)
    {
        if (Errand?.AddBody is { } addBody)
            addBody(layers, Coat);
        else
            AddBody(layers);
        using (layers.Transform(Head))
            AddHead(layers);
        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Head);
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 8 + x, -19 + y), 3.7f, 1.2f, 2.3f, beast.ColourOf("eyes", SKColor.Parse("F0902A")), 0.3f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            using (var nostril = Curves.Closed(P(side, 1.6f, -7), P(side, 4, -10), P(side, 7, -8), P(side, 5.4f, -5.4f)))
                canvas.DrawPath(nostril, ink);
        }

        if (Errand is { HidesTeeth: true })
            DrawPout(canvas);
        else
            DrawMouth(canvas);
    }

    private void AddBody(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 16, 34), 20), (P(side, 27, 52), 14), (P(side, 26, 64), 11)), coat.Mix(Dusk, 0.35f));
            layers.Add(Limb.Along((P(side, 18, 66), 7), (P(side, 34, 66), 6)), skin);
        }

        layers.Add(Curves.Closed([.. Mirror((10, -40), (34, -34), (54, -16), (50, 14), (36, 42), (14, 56))]), coat.Mix(Dusk, 0.08f));
        Fur.Lay(layers, beast.Seed, 60, 10, chance => (new SKPoint(chance.NextSingle() * 90 - 45, -34 + chance.NextSingle() * 80), 90), 1.2f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 0, 16), P(side, 6, 8), P(side, 28, 8), P(side, 34, 22), P(side, 22, 36), P(side, 1, 33)),
                skin.Mix(SKColors.White, 0.1f), 0.8f);
        layers.Tint(Curves.Closed(P(-1, 30, 4), P(1, 30, 4), P(1, 26, 20), P(1, 0, 26), P(-1, 26, 20)), Dusk.Fade(0.4f));
        foreach (float side in Sides)
            AddArm(layers, side);
    }

    private void AddArm(Layers layers, float side)
    {
        SKPoint shoulder = P(side, 42, -8), elbow = P(side, 56, 24), wrist = P(side, 48, 54);
        layers.Add(Limb.Along((elbow, 15), (wrist, 12)), coat.Mix(Dusk, side > 0 ? 0.16f : 0.04f));
        Fur.Lay(
            layers, beast.Seed + 2, 40, 9,
            chance => (Limb.Towards(elbow, wrist, chance.NextSingle() * 0.8f) + new SKPoint(chance.NextSingle() * 26 - 13, 0), 90 + side * 10), 1.3f);
        // Its fur hangs over the elbow.
        SKPoint[] outer =
        [
            P(side, 22, -32), P(side, 42, -37), P(side, 59, -20), .. Fur.Tufts(P(side, 66, 0), P(side, 71, 30), 3, side * 6),
            .. Fur.Tufts(P(side, 69, 36), P(side, 44, 30), 3, side * 7), P(side, 37, 14), P(side, 26, -2),
        ];
        layers.Add(Curves.Closed(outer), coat.Mix(SKColors.White, side > 0 ? 0 : 0.08f));
        Fur.Lay(layers, beast.Seed + 3, 60, 10, chance => (shoulder + new SKPoint(
            chance.NextSingle() * 44 - 18, chance.NextSingle() * 50 - 22), 90 - side * 18), 1.4f);
        layers.Dent(Curves.Closed(P(side, 36, 4), P(side, 48, 12), P(side, 46, 18), P(side, 34, 12)), 0.5f);
        layers.Add(Curves.Closed(
            P(side, 34, 54), P(side, 44, 48), P(side, 58, 50), P(side, 64, 60), P(side, 60, 70), P(side, 38, 70), P(side, 32, 62)), skin);
        for (int i = 0; i < 4; i++)
            layers.Add(Curves.Oval(P(side, 37.5f + i * 7, 64), 4.2f, 5.6f), skin.Mix(SKColors.White, 0.14f), 0.8f);
    }

    private void AddHead(Layers layers)
    {
        // The crest, and the fur beside the face.
        layers.Add(Curves.Closed(
        [
            P(-1, 9, -54), P(1, 9, -54), P(1, 21, -42), .. Fur.Tufts(P(1, 25, -26), P(1, 20, 12), 4, 5), P(1, 8, 18),
            P(-1, 8, 18), .. Fur.Tufts(P(-1, 25, -26), P(-1, 20, 12), 4, -5).Reverse(), P(-1, 21, -42),
        ]), coat.Mix(SKColors.White, 0.06f));
        Fur.Lay(layers, beast.Seed + 1, 60, 8, chance =>
        {
            var from = new SKPoint(chance.NextSingle() * 46 - 22, -52 + chance.NextSingle() * 46);
            return (from, Limb.Direction(new(1, -10), from));
        }, 1.2f);
        foreach (float side in Sides)
        {
            if (beast.Horns is { } horns)
                Horns.Add(layers, horns, (x, y) => P(side, 14 + x * 0.8f, -40 + y * 0.8f));
            layers.Add(Curves.Oval(P(side, 23, -18), 4, 5.4f), skin, 0.9f);
        }

        layers.Add(Curves.Closed(
            [.. Mirror((4, -31), (15, -32), (20, -22), (15, -12), (17, 0), (16, 14), (8, 22))]), skin.Mix(SKColors.White, 0.12f), 0.9f);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Closed(P(side, 3, -20), P(side, 8, -24), P(side, 14, -21), P(side, 12, -15), P(side, 5, -15)), 0.8f);
            layers.Dent(Curves.Closed(P(side, 8, -8), P(side, 12, -6), P(side, 15, 2), P(side, 12, 4)), 0.5f);
        }

        // One heavy brow over both eyes, and a broad flat nose.
        layers.Add(Curves.Closed(
            P(-1, 18, -22), P(-1, 17, -29), P(-1, 8, -30), P(1, 0, -27), P(1, 8, -30), P(1, 17, -29),
            P(1, 18, -22), P(1, 9, -22.5f), P(1, 0, -18), P(-1, 9, -22.5f)), skin.Mix(SKColors.White, 0.22f), 0.8f);
        layers.Add(Curves.Closed(
            P(-1, 3, -17), P(1, 3, -17), P(1, 5, -11), P(1, 10, -8), P(1, 8, -3.6f), P(1, 0, -4.4f),
            P(-1, 8, -3.6f), P(-1, 10, -8), P(-1, 5, -11)), skin.Mix(SKColors.White, 0.2f), 0.7f);
    }

    /// <summary>Of somebody who is cross with everybody, and wants them to see it from afar.</summary>
    private static void DrawPout(SKCanvas canvas)
    {
        using var line = Brush.Solid(Ink).Line(3.4f);
        using var mouth = Curves.Open(P(-1, 14, 14), P(-1, 10, 6), P(1, 0, 2.6f), P(1, 10, 6), P(1, 14, 14));
        canvas.DrawPath(mouth, line);
        line.StrokeWidth = 2;
        using var lip = Curves.Open(P(-1, 7, 12), P(1, 0, 15), P(1, 7, 12));
        canvas.DrawPath(lip, line);
    }

    private static void DrawMouth(SKCanvas canvas)
    {
        using var mouth = Curves.Closed(
            P(-1, 12, 1), P(-1, 7, -1.6f), P(1, 0, 0), P(1, 7, -1.6f), P(1, 12, 1), P(1, 13, 9), P(1, 8, 17), P(-1, 8, 17), P(-1, 13, 9));
        using (var dark = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var tongue = Brush.Solid(SKColor.Parse("C8504E")))
            canvas.DrawOval(P(1, 0, 15), new SKSize(7.4f, 5.4f), tongue);
        using var teeth = new SKPathBuilder();
        foreach (var (x, y, half, length) in (ReadOnlySpan<(float, float, float, float)>)[
            (8.6f, -2, 2, 9.6f), (4.6f, -2, 1.7f, 4.8f), (1.5f, -2, 1.5f, 4.6f),
            (7.4f, 18, 1.8f, -7.6f), (3.8f, 18, 1.6f, -3.6f), (1, 18, 1.2f, -3.4f),
        ])
        {
            foreach (float side in Sides)
                teeth.AddPoly(
                    [P(side, x - half, y), P(side, x + half, y), P(side, x + half * 0.2f, y + length), P(side, x - half * 0.2f, y + length)], true);
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.2f);
        canvas.DrawPath(mouth, rim);
    }
}
