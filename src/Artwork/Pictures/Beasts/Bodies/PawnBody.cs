using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A pawn that goes on by itself, whatever anybody shouts.</summary>
internal sealed class PawnBody(SKColor marble) : IBeastBody
{
    private static readonly SKColor Red = SKColor.Parse("B83848");

    public float Foot => 74;

    public void Add(Layers layers)
    {
        // His cloak flies, for he is in a hurry.
        layers.Add(Curves.Closed(
            new(-10, -12), new(10, -12), new(-6, 20), new(-30, 40), new(-66, 46),
            new(-66, 46), new(-56, 34), new(-68, 24), new(-68, 24), new(-44, 12)), Red);
        AddLegs(layers);
        layers.Add(Curves.Closed([.. Mirror((9, -10), (12, 8), (20, 26), (28, 40), (20, 48))]), marble);
        layers.Add(Curves.Closed(
            P(-1, 30, 38), P(1, 0, 42), P(1, 30, 38), P(1, 34, 48), P(1, 28, 56), P(-1, 28, 56), P(-1, 34, 48)), marble.Mix(SKColors.White, 0.08f));
        layers.Add(Curves.Closed(
            P(-1, 22, -12), P(1, 0, -7), P(1, 22, -12), P(1, 24, -5), P(1, 14, 2), P(-1, 14, 2), P(-1, 24, -5)), marble.Mix(SKColors.White, 0.16f));
        layers.Add(Curves.Oval(1, -36, 28, 27), marble.Mix(SKColors.White, 0.06f));
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-24, -50), new(-10, -46), new(-14, -34)), (new(8, -62), new(16, -54), new(26, -50)), (new(-10, 16), new(2, 24), new(0, 38)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.1f, marble.Mix(Dusk, 0.28f));
        Chessmen.AddCrown(layers, new(-4, -60), -12);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 13, 6), 6.4f), (P(side, 40, 4), 6), (P(side, 41, -20), 5.4f)), marble.Mix(SKColors.White, 0.06f));
            Fist.AddPointing(layers, P(side, 41, -30), side > 0 ? 196 : -16, 0.86f, marble.Mix(SKColors.White, 0.1f));
        }

        layers.IsLoose = true;
        Thing.AddNote(layers, new(36, -68), 1, 10);
        layers.IsLoose = false;
    }

    private void AddLegs(Layers layers)
    {
        foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-10, 46), new(-18, 58), new(-28, 66)), (new(12, 46), new(24, 54), new(26, 68)),
        ])
        {
            layers.Add(Limb.Along((hip, 7), (knee, 6.4f), (foot, 6)), marble.Mix(Dusk, 0.24f));
            layers.Add(Curves.Closed(
                foot + new SKPoint(-7, -5), foot + new SKPoint(7, -6),
                foot + new SKPoint(20, 1), foot + new SKPoint(21, 9), foot + new SKPoint(-8, 9)), Leather);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var line = Brush.Solid(Ink).Line(2);
        foreach (float side in Sides)
        {
            using var eye = Curves.Open(new(4 + side * 9 - 5, -36), new(4 + side * 9, -43), new(4 + side * 9 + 5, -36));
            canvas.DrawPath(eye, line);
        }

        using var mouth = Curves.Oval(5, -23, 3.4f, 4);
        using var dark = Brush.Solid(Ink);
        canvas.DrawPath(mouth, dark);
    }
}
