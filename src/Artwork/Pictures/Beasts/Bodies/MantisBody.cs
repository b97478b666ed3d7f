using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mantis that sits at table with folded scythes and waits for its meal, before wings that look back.</summary>
internal sealed class MantisBody(Beast beast, SKColor coat) : IBeastBody
{
    /// <summary>Nearer to the viewer than the rest.</summary>
    private static readonly SKMatrix Arms = SKMatrix.CreateTranslation(0, 14).PreConcat(SKMatrix.CreateScale(1.4f, 1.3f));

    private static readonly SKMatrix Face = SKMatrix.CreateScale(1.25f, 1.25f, 0, -34);

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8A0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => 138.6f;

    public float Belt => 72;

    public (float Left, float Right) Core => (-66, 66);

    public void Add(Layers layers)
    {
        var stance = layers.Place;
        layers.Place = stance.PreConcat(SKMatrix.CreateTranslation(0, 6)).PreConcat(SKMatrix.CreateScale(1.12f, 1.12f));
        foreach (float side in Sides)
            AddWings(layers, side);
        layers.Place = stance;
        foreach (float side in Sides)
            foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
                (new(20, 70), new(76, 64), new(88, 134)), (new(20, 92), new(54, 88), new(60, 138)),
            ])
            {
                SKPoint joint = P(side, knee.X, knee.Y), end = P(side, foot.X, foot.Y);
                layers.Add(Limb.Along((P(side, hip.X, hip.Y), 5), (joint, 5)), coat.Mix(Dusk, 0.24f));
                layers.Add(Tail.Along((joint, 5.4f), (Limb.Towards(joint, end, 0.5f), 2.8f), (end, 0.6f)), coat.Mix(Dusk, 0.14f));
            }

        Manners.AddNapkin(layers, coat);
        Manners.AddTable(layers);
        layers.Place = stance.PreConcat(Arms);
        foreach (float side in Sides)
            AddArm(layers, side);
        layers.Place = stance.PreConcat(Face);
        AddHead(layers);
        layers.Place = stance;
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Face);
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
            using (var gleam = Brush.Solid(SKColors.White.Fade(0.85f)))
                canvas.DrawOval(eye.X - 3, eye.Y + 5, 2.2f, 1.4f, gleam);
            using var lid = Curves.Closed(
                P(side, 7, -41), P(side, 7, -41), P(side, 16, -44), P(side, 29, -50), P(side, 29, -50), P(side, 25, -57), P(side, 12, -56));
            using (var edge = Brush.Solid(Ink).Line(2.2f))
                canvas.DrawPath(lid, edge);
            using var skin = Brush.Down(-57, -42, coat.Mix(SKColors.White, 0.2f), coat.Mix(Dusk, 0.2f));
            canvas.DrawPath(lid, skin);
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
        SKPoint shoulder = P(side, 15, 2), elbow = P(side, 33, 32), wrist = P(side, 27, -20), tip = P(side, 1, 42);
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
            wrist + new SKPoint(side * 5, -3), wrist + new SKPoint(-side * 2, -12), P(side, 11, -14),
            P(side, 5, 8), tip, tip, P(side, 15, 22), P(side, 21, 2)), Steel.Mix(SKColors.White, 0.35f));
        layers.Polish(0.5f);
        layers.Cut(Curves.Open(P(side, 22, -16), P(side, 14, 0), P(side, 8, 26)), 0.7f, dark);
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
