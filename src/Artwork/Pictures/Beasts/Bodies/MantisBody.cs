using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mantis that folds its scythes as if in prayer, before wings that look back.</summary>
internal sealed class MantisBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8A0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            AddWings(layers, side);
            foreach (var (knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(44, 22), new(62, 66)), (new(34, 34), new(40, 68))])
                layers.Add(Limb.Along((P(side, 8, 44), 4), (P(side, knee.X, knee.Y), 3), (P(side, foot.X, foot.Y), 1.4f)), coat.Mix(Dusk, 0.24f));
        }

        // The belly in rings, then the long chest.
        layers.Add(Curves.Closed([.. Mirror((8, 26), (17, 38), (18, 56), (12, 84))]), coat.Mix(Dusk, 0.1f));
        foreach (float y in (ReadOnlySpan<float>)[42, 50, 58])
            layers.Cut(Curves.Open(P(-1, 17, y), P(1, 0, y + 5), P(1, 17, y)), 0.9f);
        layers.Add(Curves.Closed([.. Mirror((5, -20), (8, -10), (13, 2), (11, 18), (9, 36))]), coat.Mix(SKColors.White, 0.05f));
        layers.Tint(Curves.Closed(P(-1, 2.5f, -14), P(1, 2.5f, -14), P(1, 5, 4), P(1, 3, 36), P(-1, 3, 36), P(-1, 5, 4)), pale.Fade(0.8f));
        foreach (float side in Sides)
            AddArm(layers, side);
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F03818"));
        foreach (float side in Sides)
        {
            var eye = P(side, 17.5f, -41);
            using var ball = Curves.Closed(P(side, 9, -42), P(side, 12, -51), P(side, 22, -53), P(side, 27, -45), P(side, 22, -33), P(side, 13, -31));
            Light.Glow(canvas, eye, 19, colour.Fade(0.5f));
            using (var rim = Brush.Solid(Ink).Line(2.2f))
                canvas.DrawPath(ball, rim);
            using (var shine = Brush.Radial(eye.X - 2, eye.Y + 3, 13, colour.Mix(SKColors.White, 0.75f), colour, colour.Mix(Ink, 0.55f)))
                canvas.DrawPath(ball, shine);
            using var black = Brush.Solid(Ink);
            canvas.DrawOval(P(side, 15.5f, -40), new SKSize(1.7f, 2.6f), black);
            using var gleam = Brush.Solid(SKColors.White.Fade(0.85f));
            canvas.DrawOval(eye.X - 3, eye.Y - 6, 2.4f, 1.6f, gleam);
        }

        using var line = Brush.Solid(Ink).Line(1.2f);
        using var mouth = Curves.Open(P(-1, 5, -24), P(1, 0, -21), P(1, 5, -24));
        canvas.DrawPath(mouth, line);
        canvas.DrawLine(P(1, 0, -22), P(1, 0, -18), line);
    }

    private void AddWings(Layers layers, float side)
    {
        layers.Add(Curves.Closed(
            P(side, 6, 34), P(side, 26, -6), P(side, 54, -34), P(side, 80, -32),
            P(side, 84, -8), P(side, 66, 24), P(side, 32, 44)), pale.Mix(coat, 0.35f));
        layers.Tint(Curves.Closed(
            P(side, 70, -40), P(side, 74, -14), P(side, 58, 20), P(side, 30, 46), P(side, 70, 46), P(side, 100, 0), P(side, 96, -40)), coat);
        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[(12.5f, dark), (8.6f, SKColor.Parse("E8902C")), (5, Ink)])
            layers.Tint(Curves.Oval(P(side, 54, 0).X, -6, size, size * 1.08f), colour);
        layers.Tint(Curves.Oval(P(side, 54, 0).X - 1.8f, -8.4f, 1.8f, 1.8f), SKColors.White);
        foreach (var tip in (ReadOnlySpan<SKPoint>)[new(68, -30), new(78, -10), new(64, 18)])
            layers.Cut(Curves.Open(P(side, 10, 30), P(side, tip.X * 0.62f, tip.Y * 0.4f + 12), P(side, tip.X, tip.Y)), 0.6f, coat.Mix(Dusk, 0.5f));
    }

    /// <summary>The upper arm hangs, the long one rises before it, and the blade folds down again.</summary>
    private void AddArm(Layers layers, float side)
    {
        SKPoint shoulder = P(side, 9, 2), elbow = P(side, 33, 32), wrist = P(side, 27, -20), tip = P(side, 6, 24);
        layers.Add(Limb.Along((shoulder, 4.4f), (elbow, 4.6f)), coat.Mix(Dusk, 0.16f));
        using (var spikes = new SKPathBuilder())
        {
            for (int i = 0; i < 6; i++)
            {
                var root = Limb.Towards(elbow, wrist, 0.16f + i * 0.13f);
                spikes.AddPoly([root + new SKPoint(0, -3), root + new SKPoint(0, 3), root + new SKPoint(-side * (13 - i % 2 * 3), -2)], true);
            }

            layers.Add(spikes.Detach(), pale, 0.8f);
        }

        layers.Add(Limb.Along((elbow, 5), (Limb.Towards(elbow, wrist, 0.35f), 8), (wrist, 4.4f)), coat.Mix(SKColors.White, side > 0 ? 0 : 0.1f));
        layers.Add(Curves.Closed(
            wrist + new SKPoint(side * 4, -3), wrist + new SKPoint(-side * 2, -8), P(side, 14, -10),
            P(side, 7, 6), tip, tip, P(side, 14, 10), P(side, 20, -6)), coat.Mix(pale, 0.45f));
        layers.Cut(Curves.Open(P(side, 21, -15), P(side, 13, -4), P(side, 8, 14)), 0.7f, dark);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Tail.Along((P(side, 5, -48), 1.5f), (P(side, 10, -64), 1.2f), (P(side, 26, -74), 1), (P(side, 42, -68), 0.5f)), dark, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((5, -50), (16, -52), (25, -46), (20, -34), (10, -24), (5, -15))]), coat.Mix(SKColors.White, 0.08f));
        layers.Tint(Curves.Closed(P(1, 0, -46), P(1, 5, -40), P(1, 2, -32), P(-1, 2, -32), P(-1, 5, -40)), dark.Fade(0.6f));
        layers.Tint(Curves.Closed(P(-1, 9, -27), P(1, 9, -27), P(1, 5, -12), P(-1, 5, -12)), pale);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 17, 0).X, -41, 10, 11), 0.6f);
    }
}
