using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mantis that says grace with folded scythes, and keeps one eye on its meal.</summary>
internal sealed class MantisBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKMatrix Face = SKMatrix.CreateScale(1.25f, 1.25f, 0, -34);

    private static readonly SKColor China = SKColor.Parse("FBF6EC");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8A0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => 138.6f;

    public float Belt => 72;

    public (float Left, float Right) Core => (-66, 66);

    public void Add(Layers layers)
    {
        using (layers.Move(new(0, 6), size: 1.12f))
        {
            foreach (float side in Sides)
                AddWings(layers, side);
        }

        foreach (float side in Sides)
        {
            foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
                (new(20, 70), new(76, 64), new(88, 134)), (new(20, 92), new(54, 88), new(60, 138)),
            ])
            {
                SKPoint joint = P(side, knee.X, knee.Y), end = P(side, foot.X, foot.Y);
                layers.Add(Limb.Along((P(side, hip.X, hip.Y), 5), (joint, 5)), coat.Mix(Dusk, 0.24f));
                layers.Add(Tail.Along((joint, 5.4f), (Limb.Towards(joint, end, 0.5f), 2.8f), (end, 0.6f)), coat.Mix(Dusk, 0.14f));
            }
        }

        layers.Add(Curves.Closed([.. Mirror((6, -18), (18, -6), (26, 12), (24, 40), (28, 70), (30, 100), (12, 108))]), coat.Mix(Dusk, 0.3f));
        AddTable(layers);
        foreach (float side in Sides)
            AddArm(layers, side);
        using var moved = layers.Transform(Face);
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Face);
        DrawOpenEye(canvas, 1);
        DrawClosedEye(canvas, -1);
        using var line = Brush.Solid(Ink).Line(1.2f);
        using var mouth = Curves.Open(P(-1, 5, -24), P(1, 0, -21), P(1, 5, -24));
        canvas.DrawPath(mouth, line);
        canvas.DrawLine(P(1, 0, -22), P(1, 0, -18), line);
    }

    private static SKPath Eyeball(float side) =>
        Curves.Closed(P(side, 9, -42), P(side, 12, -51), P(side, 22, -53), P(side, 27, -45), P(side, 22, -33), P(side, 13, -31));

    private void DrawOpenEye(SKCanvas canvas, float side)
    {
        var (eye, colour) = (P(side, 17.5f, -41), beast.ColourOf("eyes", SKColor.Parse("F03818")));
        using SKPath ball = Eyeball(side), lid = Curves.Closed(
            P(side, 7, -41), P(side, 7, -41), P(side, 16, -44), P(side, 29, -50), P(side, 29, -50), P(side, 25, -57), P(side, 12, -56));
        using SKPaint edge = Brush.Solid(Ink).Line(2.2f), black = Brush.Solid(Ink), gleam = Brush.Solid(SKColors.White.Fade(0.85f)),
            shine = Brush.Radial(eye.X - 2, eye.Y + 3, 13, colour.Mix(SKColors.White, 0.75f), colour, colour.Mix(Ink, 0.55f)),
            skin = Brush.Down(-57, -42, coat.Mix(SKColors.White, 0.2f), coat.Mix(Dusk, 0.2f));
        Light.Glow(canvas, eye, 19, colour.Fade(0.5f));
        canvas.DrawPath(ball, edge);
        canvas.DrawPath(ball, shine);
        canvas.DrawOval(P(side, 18.5f, -39), new SKSize(2, 3), black);
        canvas.DrawOval(eye.X - 3, eye.Y + 5, 2.2f, 1.4f, gleam);
        canvas.DrawPath(lid, edge);
        canvas.DrawPath(lid, skin);
    }

    private void DrawClosedEye(SKCanvas canvas, float side)
    {
        using SKPath ball = Eyeball(side), lashes = Curves.Open(P(side, 9.4f, -39), P(side, 16, -34.6f), P(side, 25.4f, -41));
        using SKPaint edge = Brush.Solid(Ink).Line(2.2f),
            skin = Brush.Down(-53, -31, coat.Mix(SKColors.White, 0.3f), coat.Mix(Dusk, 0.12f));
        canvas.DrawPath(ball, edge);
        canvas.DrawPath(ball, skin);
        canvas.DrawPath(lashes, edge);
    }

    private void AddWings(Layers layers, float side)
    {
        layers.Add(Curves.Closed(
            P(side, 6, 34), P(side, 26, -6), P(side, 54, -34), P(side, 80, -32),
            P(side, 84, -8), P(side, 66, 24), P(side, 32, 44)), pale.Mix(coat, 0.35f));
        layers.Tint(Curves.Closed(
            P(side, 70, -40), P(side, 74, -14), P(side, 58, 20), P(side, 30, 46), P(side, 70, 46), P(side, 100, 0), P(side, 96, -40)), coat);
        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[(12.5f, dark), (8.6f, SKColor.Parse("E8902C")), (5, Ink)])
            layers.Tint(Curves.Oval(P(side, 54, -6), size, size * 1.08f), colour);
        layers.Tint(Curves.Oval(P(side, 54, 0).X - 1.8f, -8.4f, 1.8f, 1.8f), SKColors.White);
        foreach (var tip in (ReadOnlySpan<SKPoint>)[new(68, -30), new(78, -10), new(64, 18)])
            layers.Cut(Curves.Open(P(side, 10, 30), P(side, tip.X * 0.62f, tip.Y * 0.4f + 12), P(side, tip.X, tip.Y)), 0.6f, coat.Mix(Dusk, 0.5f));
    }

    /// <summary>With the elbow on the table, upright against the other one.</summary>
    private void AddArm(Layers layers, float side)
    {
        SKPoint shoulder = P(side, 30, 10), elbow = P(side, 16, 74), wrist = P(side, 8.6f, 8);
        layers.Add(Limb.Along((shoulder, 6), (P(side, 40, 46), 7), (elbow, 6.4f)), coat.Mix(Dusk, 0.16f));
        AddBlade(layers, side);
        layers.Add(
            Limb.Along((elbow, 8), (Limb.Towards(elbow, wrist, 0.45f), 9.6f), (wrist, 7.4f)), coat.Mix(SKColors.White, side > 0 ? 0 : 0.1f));
    }

    /// <summary>From the wrist outwards and down, with a bright edge below.</summary>
    private static void AddBlade(Layers layers, float side)
    {
        SKPoint heel = P(side, 9, 0), tip = P(side, 70, 62);
        layers.Add(Curves.Closed(
            heel, heel, P(side, 36, 3), P(side, 58, 22), tip, tip, P(side, 50, 38), P(side, 32, 24), P(side, 9, 19), P(side, 9, 19)), Steel);
        SKPoint back = P(side, 9, 13), edge = P(side, 9, 22);
        layers.Tint(
            Curves.Closed(back, back, P(side, 33, 17), P(side, 53, 32), tip, tip, P(side, 48, 42), P(side, 32, 28), edge, edge),
            SKColors.White.Fade(0.8f));
    }

    /// <summary>A small one, laid for one.</summary>
    private static void AddTable(Layers layers)
    {
        layers.Add(Curves.Closed(
            [.. Mirror((20, 84), (50, 92), (50, 92), (54, 116), (59, 134), (59, 134), (40, 138), (20, 135), (6, 138))]), Red);
        layers.Fold(
            (P(-1, 44, 104), P(-1, 46, 120), P(-1, 48, 136), 6), (P(-1, 18, 110), P(-1, 20, 122), P(-1, 19, 136), 6),
            (P(1, 18, 110), P(1, 20, 122), P(1, 19, 136), 6), (P(1, 44, 104), P(1, 46, 120), P(1, 48, 136), 6));
        layers.Add(Curves.Oval(1, 93, 51, 15), Red.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Oval(1, 93, 25, 9), China, 0.9f);
        layers.Trim(Curves.Oval(1, 93, 22, 7.4f), 1.4f, Gold);
        AddCutlery(layers);
    }

    private static void AddCutlery(Layers layers)
    {
        layers.Add(Curves.Closed(P(-1, 33, 102), P(-1, 30, 102), P(-1, 30, 92), P(-1, 31, 82), P(-1, 35, 86), P(-1, 34.6f, 93)), Steel, 0.8f);
        layers.Add(Limb.Along((P(-1, 32, 95), 1.9f), (P(-1, 32, 104), 1.9f)), Wood, 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[30, 33, 36])
            layers.Add(Limb.Along((P(1, x, 92), 0.9f), (P(1, x - 0.6f, 83), 0.7f)), Steel, 0.7f);
        layers.Add(Limb.Along((P(1, 33, 92), 2.4f), (P(1, 33.6f, 95), 1.2f), (P(1, 34.6f, 103), 1.4f)), Steel, 0.8f);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Tail.Along((P(side, 5, -48), 1.5f), (P(side, 10, -64), 1.2f), (P(side, 26, -74), 1), (P(side, 42, -68), 0.5f)), dark, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((5, -50), (16, -52), (25, -46), (20, -34), (10, -24), (5, -15))]), coat.Mix(SKColors.White, 0.08f));
        layers.Tint(Curves.Closed(P(1, 0, -46), P(1, 5, -40), P(1, 2, -32), P(-1, 2, -32), P(-1, 5, -40)), dark.Fade(0.6f));
        layers.Tint(Curves.Closed(P(-1, 9, -27), P(1, 9, -27), P(1, 5, -12), P(-1, 5, -12)), pale);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 17, -41), 10, 11), 0.6f);
    }
}
