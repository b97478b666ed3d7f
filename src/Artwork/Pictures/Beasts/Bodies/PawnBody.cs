using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A pawn that goes on by itself, sword in hand.</summary>
internal sealed class PawnBody(Beast beast, SKColor marble) : IBeastBody
{
    private static readonly SKColor Steel = SKColor.Parse("B4C0D4"), Red = SKColor.Parse("B83848");

    public float Foot => 74;

    public void Add(Layers layers)
    {
        // His cloak flies, for he is in a hurry.
        layers.Add(Curves.Closed(
            new(-10, -12), new(10, -12), new(-6, 20), new(-30, 40), new(-66, 46),
            new(-66, 46), new(-56, 34), new(-68, 24), new(-68, 24), new(-44, 12)), Red);
        foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-10, 46), new(-18, 58), new(-28, 66)), (new(12, 46), new(24, 54), new(26, 68)),
        ])
        {
            layers.Add(Limb.Along((hip, 7), (knee, 6.4f), (foot, 6)), marble.Mix(Dusk, 0.24f));
            layers.Add(Curves.Closed(
                foot + new SKPoint(-7, -5), foot + new SKPoint(7, -6),
                foot + new SKPoint(20, 1), foot + new SKPoint(21, 9), foot + new SKPoint(-8, 9)), Leather);
        }

        layers.Add(Limb.Along((new(18, 6), 6.4f), (new(36, 14), 6), (new(46, -2), 5.4f)), marble.Mix(Dusk, 0.12f));
        layers.Add(Polygon.Of([new(44, -12), new(49, -70), new(53, -78), new(57, -69), new(54, -11)]), Steel);
        layers.Cut(Curves.Open(new(50, -14), new(53, -68)), 0.9f);
        layers.Add(Limb.Along((new(38, -12), 2.6f), (new(60, -10), 2.6f)), Gold);
        layers.Add(Limb.Along((new(49, -10), 2.4f), (new(48, 2), 2.4f)), Leather);
        Fist.Add(layers, new(46.5f, 3), new(48, -4), -86, -80, 0.9f, marble.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed([.. Mirror((9, -10), (12, 8), (20, 26), (28, 40), (20, 48))]), marble);
        layers.Add(Curves.Closed(
            P(-1, 30, 38), P(1, 0, 42), P(1, 30, 38), P(1, 34, 48), P(1, 28, 56), P(-1, 28, 56), P(-1, 34, 48)), marble.Mix(SKColors.White, 0.08f));
        layers.Add(Limb.Along((new(-14, 8), 6.4f), (new(-26, 22), 6), (new(-18, 34), 5.4f)), marble.Mix(SKColors.White, 0.06f));
        Fist.Add(layers, new(-18, 34), new(-13, 38), 120, 40, 0.8f, marble.Mix(SKColors.White, 0.06f));
        layers.Add(Curves.Closed(
            P(-1, 22, -12), P(1, 0, -7), P(1, 22, -12), P(1, 24, -5), P(1, 14, 2), P(-1, 14, 2), P(-1, 24, -5)), marble.Mix(SKColors.White, 0.16f));
        layers.Add(Curves.Oval(1, -36, 28, 27), marble.Mix(SKColors.White, 0.06f));
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-24, -50), new(-10, -46), new(-14, -34)), (new(8, -62), new(16, -54), new(26, -50)), (new(-10, 16), new(2, 24), new(0, 38)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.1f, marble.Mix(Dusk, 0.28f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 9, 0).X + 4, -36, 7, 6), 0.6f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => new(5 + side * (9.4f + x), -36 + y), 5, 1.2f, 3.8f,
                beast.ColourOf("eyes", SKColor.Parse("3E86C0")), 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2);
        foreach (float side in Sides)
            canvas.DrawLine(5 + side * 3.6f, -42.4f, 5 + side * 15, -47, line);
        using var mouth = Curves.Open(new(-3, -23), new(5, -21), new(14, -25));
        canvas.DrawPath(mouth, line);
    }
}
