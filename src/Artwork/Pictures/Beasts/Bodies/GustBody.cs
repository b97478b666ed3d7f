using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A young wind that takes a deep breath.</summary>
internal sealed class GustBody(Beast beast, SKColor air) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("1A1C3A"), Shade = SKColor.Parse("2A2A60"), Leaf = SKColor.Parse("E8963C");

    public float Foot => 68;

    public void Add(Layers layers)
    {
        // Coil upon coil, from the ground up.
        foreach (var (y, half, lean) in (ReadOnlySpan<(float, float, float)>)[(66, 8, 5), (56, 15, -2), (44, 23, 3), (31, 31, -1)])
            layers.Add(Curves.Closed(
                new(lean - half, y), new(lean - half * 0.5f, y - 8), new(lean + half * 0.6f, y - 9),
                new(lean + half * 1.1f, y - 2), new(lean + half * 0.5f, y + 7), new(lean - half * 0.7f, y + 7)), air.Mix(Shade, 0.06f + y * 0.002f));
        foreach (float side in Sides)
            layers.Add(Tail.Along(
                (P(side, 26, 16), 9), (P(side, 52, 22), 8), (P(side, 70, 6), 6),
                (P(side, 64, -10), 4), (P(side, 55, -4), 1.4f)), air.Mix(Shade, 0.1f));
        // Hair that never lies down.
        foreach (var (root, bend, neck, tip) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint)>)
            [
                (new(24, -26), new(44, -40), new(58, -36), new(56, -26)), (new(16, -36), new(34, -60), new(54, -66), new(62, -56)),
                (new(2, -40), new(10, -70), new(30, -84), new(44, -76)), (new(-14, -36), new(-16, -62), new(0, -82), new(14, -80)),
            ])
            layers.Add(Tail.Along((root, 12), (bend, 9), (neck, 5), (tip, 1.4f)), air.Mix(SKColors.White, 0.35f));
        layers.Add(Curves.Closed([.. Mirror((12, -46), (33, -38), (42, -12), (36, 14), (14, 26))]), air.Mix(SKColors.White, 0.12f));
        layers.Add(Curves.Closed(
            new(-38, -8), new(-36, -34), new(-14, -50), new(14, -50), new(36, -34), new(24, -34), new(8, -38),
            new(2, -30), new(-10, -36), new(-20, -26), new(-28, -28)), air.Mix(SKColors.White, 0.4f), 0.9f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 25, 0).X, 8, 12.5f, 11.5f), air.Mix(SKColors.White, 0.2f), 0.6f);
            layers.Tint(Curves.Oval(P(side, 26, 0).X, 9, 7, 5.4f), SKColor.Parse("F08A8A").Fade(0.6f));
            layers.Dent(Curves.Oval(P(side, 13, 0).X, -10, 8, 8), 0.5f);
        }

        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(-58, -34, 30), (70, 34, 110), (-66, 44, -20), (-40, -66, 70)])
        {
            SKPoint tip = Limb.From(new(x, y), way, 9), end = Limb.From(new(x, y), way, -9);
            layers.Add(Curves.Closed(tip, tip, Limb.From(new(x, y), way + 90, 7), end, end, Limb.From(new(x, y), way - 90, 7)), Leaf, 0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 13 + x, -10 + y), 7, 1, 6, beast.ColourOf("eyes", SKColor.Parse("3E78C0")), 0.5f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        canvas.DrawOval(1, 13, 4.6f, 5.2f, ink);
        using var breath = Brush.Solid(SKColors.White.Fade(0.75f)).Line(1.8f);
        foreach (var (y, reach) in (ReadOnlySpan<(float, float)>)[(10, 40), (14, 52), (18, 36)])
        {
            using var puff = Curves.Open(new(8, 13), new(24, y + 8), new(reach - 8, y + 14), new(reach, y + 9));
            canvas.DrawPath(puff, breath);
        }
    }
}
