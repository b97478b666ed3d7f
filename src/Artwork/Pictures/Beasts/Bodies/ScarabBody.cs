using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A scarab that opens its wing cases, and is about to let go of all that it has rolled up.</summary>
internal sealed class ScarabBody(Beast beast, SKColor shell) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("BFE4F4"));

    private static readonly SKPoint Ball = new(16, -84);

    public float Foot => 74;

    public float Bust => 46;

    public (float Left, float Right) Core => (-62, 78);

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            // Thin wings below the cases.
            layers.Add(Curves.Closed(
                P(side, 12, 0), P(side, 40, -22), P(side, 76, -20), P(side, 86, 4), P(side, 70, 30), P(side, 36, 40), P(side, 14, 30)), pale);
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(74, -10), new(78, 8), new(62, 26)])
                layers.Cut(Curves.Open(P(side, 14, 14), P(side, tip.X * 0.6f, tip.Y * 0.5f + 5), P(side, tip.X, tip.Y)), 0.8f, pale.Mix(Dusk, 0.5f));
            foreach (var (root, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
                (new(18, 36), new(44, 40), new(52, 66)), (new(12, 48), new(30, 56), new(30, 72)),
            ])
            {
                layers.Add(Limb.Along(
                    (P(side, root.X, root.Y), 5), (P(side, knee.X, knee.Y), 4.4f), (P(side, foot.X, foot.Y), 1.6f)), Gold.Mix(Dusk, 0.14f));
                layers.Add(Curves.Oval(P(side, knee.X, 0).X, knee.Y, 3.6f, 3.6f), shell, 0.8f);
            }
        }

        AddCases(layers);
        layers.Add(Curves.Closed([.. Mirror((10, -26), (27, -20), (31, -4), (20, 8), (8, 10))]), shell.Mix(SKColors.White, 0.06f));
        layers.Cut(Curves.Open(P(-1, 28, -4), P(1, 0, 8), P(1, 28, -4)), 1.8f, Gold);
        AddBall(layers);
        AddHead(layers);
    }

    /// <summary>Open, over a striped back.</summary>
    private void AddCases(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((12, 0), (25, 14), (24, 42), (10, 60))]), shell.Mix(Dusk, 0.45f));
        foreach (float y in (ReadOnlySpan<float>)[24, 34, 44])
            layers.Cut(Curves.Open(P(-1, 24, y - 3), P(1, 0, y + 4), P(1, 24, y - 3)), 1, Gold);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 2, -2), P(side, 20, -14), P(side, 44, -4), P(side, 58, 22),
                P(side, 52, 50), P(side, 52, 50), P(side, 32, 42), P(side, 13, 20)), shell);
            foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
                (new(8, -2), new(34, 12), new(48, 46)), (new(20, -8), new(46, 8), new(53, 38)),
            ])
                layers.Cut(Curves.Open(P(side, from.X, from.Y), P(side, bend.X, bend.Y), P(side, to.X, to.Y)), 1.6f, Gold);
            layers.Tint(
                Curves.Closed(P(side, 18, -10), P(side, 36, -4), P(side, 50, 18), P(side, 42, 10), P(side, 28, 0)), SKColors.White.Fade(0.3f));
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -28 + y), 5.2f, 1.6f, 3.7f, beast.ColourOf("eyes", SKColor.Parse("F03818")), 0.26f, beast.Glows);
    }

    private static void AddBall(Layers layers)
    {
        Spoils.AddBall(layers, Ball, 46);
        foreach (var (side, elbow, wrist, claw) in (ReadOnlySpan<(float, SKPoint, SKPoint, SKPoint)>)[
            (-1, new(-50, -42), new(-42, -72), new(-25, -82)), (1, new(66, -30), new(74, -62), new(58, -78)),
        ])
        {
            layers.Add(Limb.Along((P(side, 20, -10), 6.4f), (elbow, 6), (wrist, 4.6f), (claw, 1.4f)), Gold);
            for (int i = 0; i < 3; i++)
            {
                var root = Limb.Towards(elbow, wrist, 0.1f + i * 0.3f);
                layers.Add(Polygon.Of(
                    [root + new SKPoint(side * 3, -4), root + new SKPoint(side * 12, -6), root + new SKPoint(side * 4, 3)]), Gold, 0.7f);
            }
        }
    }

    private void AddHead(Layers layers)
    {
        // Its shovel, with a toothed edge.
        layers.Add(Curves.Closed(
            P(-1, 19, -28), P(-1, 22, -42), P(-1, 13, -37), P(-1, 10, -47), P(1, 0, -40),
            P(1, 10, -47), P(1, 13, -37), P(1, 22, -42), P(1, 19, -28)), Gold);
        layers.Add(Curves.Closed([.. Mirror((9, -39), (20, -34), (21, -24), (12, -16))]), shell.Mix(SKColors.White, 0.12f));
        layers.Cut(Curves.Open(P(1, 0, -36), P(1, 0, -28), P(1, 0, -19)), 0.9f);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 13, -28), 7, 6), 0.6f);
    }
}
