using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>The ace that was in nobody's sleeve.</summary>
internal sealed class AceBody(Beast beast, SKColor card) : IBeastBody
{
    private static readonly SKColor Red = SKColor.Parse("C8303C"), Violet = SKColor.Parse("6A4AA8");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        // More of them, behind his back.
        foreach (var (turn, dim) in (ReadOnlySpan<(float, float)>)[(-26, 0.3f), (24, 0.36f), (-13, 0.16f)])
        {
            var stance = layers.Place;
            layers.Place = stance.PreConcat(SKMatrix.CreateRotationDegrees(turn, 1, 60));
            layers.Add(Sheet(), card.Mix(Dusk, dim));
            layers.Place = stance;
        }

        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((P(side, 34, 20), 5), (P(side, 56, 24), 4.6f), (P(side, 62, side > 0 ? -2 : 40), 4.4f)), side > 0 ? Violet : Red);
            layers.Add(Curves.Oval(P(side, 62, 0).X, side > 0 ? -8 : 44, 7, 7), SKColor.Parse("F4EEE8"));
        }

        layers.Add(Sheet(), card);
        layers.Cut(Curves.Open(P(-1, 30, 64), P(-1, 31, -38), P(1, 31, -38), P(1, 30, 64)), 1.2f, Gold);
        AddSpade(layers, new(-25, -31), 0.42f);
        AddSpade(layers, new(1, 45), 0.9f);
        AddSpade(layers, new(64, -24), 0.5f);
        // A fool's cap with three bells.
        foreach (var (bend, tip, colour) in (ReadOnlySpan<(SKPoint, SKPoint, SKColor)>)[
            (new(-34, -84), new(-56, -52), Red), (new(36, -84), new(58, -52), Violet), (new(1, -86), new(14, -98), Gold),
        ])
        {
            layers.Add(Tail.Along((new(bend.X * 0.3f, -48), 17), (Limb.Towards(new(bend.X * 0.3f, -48), bend, 0.8f), 12), (tip, 3)), colour);
            layers.Add(Curves.Oval(tip.X, tip.Y + 3, 5.4f, 5.4f), Gold.Mix(SKColors.White, 0.2f), 0.9f);
        }

        layers.Add(Curves.Closed(new(-32, -48), new(1, -57), new(34, -48), new(34, -38), new(1, -45), new(-32, -38)), Gold);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 13, 0).X, -13, 9, 9), 0.6f);
        layers.Tint(Curves.Closed(P(1, 13, -30), P(1, 18, -14), P(1, 13, 2), P(1, 8, -14)), Red);
        layers.Tint(Curves.Closed(P(-1, 13, -30), P(-1, 18, -14), P(-1, 13, 2), P(-1, 8, -14)), Ink);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -13 + y), 6.6f, 1.8f, 4.4f, beast.ColourOf("eyes", SKColor.Parse("F0B030")), 0.28f, beast.Glows);
        using var nose = Brush.Radial(0, -4, 7, SKColor.Parse("FF9A90"), Red, SKColor.Parse("7A1020"));
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawCircle(1, -2, 5, nose);
        canvas.DrawCircle(1, -2, 5, rim);
        using var grin = Curves.Closed(
            P(-1, 24, 3), P(-1, 24, 3), P(-1, 10, 13), P(1, 10, 13), P(1, 24, 3), P(1, 24, 3), P(1, 14, 23), P(-1, 14, 23));
        using (var white = Brush.Solid(SKColor.Parse("FFF8EC")))
            canvas.DrawPath(grin, white);
        canvas.DrawPath(grin, rim);
        for (int i = -2; i <= 2; i++)
            canvas.DrawLine(1 + i * 6, 11 - i * i * 0.6f, 1 + i * 5, 21 - i * i * 0.5f, rim);
    }

    private static SKPath Sheet() => Curves.Closed(
        new(-37, -38), new(-37, -46), new(-30, -46), new(32, -46), new(39, -46), new(39, -38),
        new(39, 72), new(39, 80), new(32, 80), new(-30, 80), new(-37, 80), new(-37, 72));

    private static void AddSpade(Layers layers, SKPoint at, float size)
    {
        SKPoint S(float x, float y) => new(at.X + x * size, at.Y + y * size);
        layers.Add(Curves.Closed(
            S(0, -14), S(0, -14), S(14, 0), S(13, 10), S(4, 9), S(6, 17), S(-6, 17), S(-4, 9), S(-13, 10), S(-14, 0)), Ink, 0.3f);
    }
}
