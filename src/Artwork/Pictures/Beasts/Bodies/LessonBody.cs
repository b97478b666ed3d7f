using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Textbooks that went to school too long, or a candle stub that teaches what it knows.</summary>
internal sealed class LessonBody(Beast beast, string kind, SKColor own) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F6EAD0"), Wax = SKColor.Parse("F8EBD0");

    private readonly bool isCandle = kind == "candle";

    public float Foot => 69;

    private float FaceAt => isCandle ? 10 : -20;

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            Tabletop.Add(layers, Foot - 26, Foot + 12, Wood, Wood.Mix(Dusk, 0.3f), Wood.Mix(SKColors.White, 0.2f));
        if (isCandle)
            AddCandle(layers);
        else
            AddBooks(layers);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 11, FaceAt), 7, 7), 0.5f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11 + x, FaceAt + y), 5.8f, 0.2f, 5, beast.ColourOf("eyes", SKColor.Parse("6A4026")), 0.56f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.6f);
        if (isCandle)
        {
            using (var smile = Curves.Open(P(-1, 6, FaceAt + 12), P(1, 0, FaceAt + 16), P(1, 6, FaceAt + 12)))
                canvas.DrawPath(smile, line);
        }
        else
        {
            // Glasses, as is only fair.
            using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(2.8f);
            using var wire = Brush.Solid(Gold.Mix(SKColors.White, 0.3f)).Line(1.5f);
            foreach (var rim in new[] { edge, wire })
            {
                foreach (float side in Sides)
                    canvas.DrawCircle(P(side, 11, FaceAt), 9, rim);
                canvas.DrawLine(P(-1, 2, FaceAt - 1), P(1, 2, FaceAt - 1), rim);
            }

            return;
        }

        Light.Glow(canvas, new(2, -46), 46, SKColor.Parse("FFB840").Fade(0.8f));
        using var flame = Flame();
        using var shine = Brush.Radial(2, -36, 26, SKColors.White, SKColor.Parse("FFE890"), SKColor.Parse("FF9A28"));
        canvas.DrawPath(flame, shine);
    }

    private void AddCandle(Layers layers)
    {
        Schooling.AddCap(layers, new(3, -82));
        layers.Add(Flame(), SKColor.Parse("FFB838"), 0.8f);
        layers.Add(Limb.Along((new(1, -22), 1.6f), (new(2, -30), 1.4f)), Ink, 0.4f);
        layers.Add(Tail.Along((new(38, 48), 4.4f), (new(60, 44), 4.4f), (new(66, 28), 4.2f), (new(52, 20), 4), (new(44, 30), 3.4f)), Gold);
        layers.Add(Curves.Closed([.. Mirror((18, -24), (26, -18), (26, 20), (29, 56), (14, 64))]), Wax);
        layers.Add(Curves.Closed(
            new(-27, -14), new(-22, -28), new(2, -22), new(24, -29), new(30, -14), new(30, 12), new(25, 13), new(22, -6), new(12, -12),
            new(4, -6), new(-6, -12), new(-14, 0), new(-19, 24), new(-25, 24), new(-26, 4)), Wax.Mix(SKColors.White, 0.4f), 0.9f);
        layers.Add(Curves.Closed(P(-1, 62, 42), P(1, 0, 50), P(1, 62, 42), P(1, 56, 56), P(1, 34, 70), P(-1, 34, 70), P(-1, 56, 56)), Gold);
        layers.Add(Curves.Closed(
            P(-1, 30, 50), P(-1, 18, 43), P(1, 18, 43), P(1, 30, 50), P(1, 12, 55), P(-1, 12, 55)), Wax.Mix(SKColors.White, 0.2f), 0.8f);
        Schooling.AddClass(layers);
    }

    private void AddBooks(Layers layers)
    {
        foreach (var (y, left, right, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (50, -56, 92, SKColor.Parse("4E8A48")), (34, -48, 98, SKColor.Parse("3F78C4")),
        ])
        {
            layers.Add(Polygon.Of([new(left + 6, y), new(right - 3, y), new(right - 3, y + 13), new(left + 6, y + 13)]), Paper);
            foreach (float line in (ReadOnlySpan<float>)[4, 8])
                layers.Cut(Curves.Open(new(left + 12, y + line), new(right - 4, y + line)), 0.6f, Paper.Mix(Dusk, 0.4f));
            layers.Add(Curves.Closed(
                new(right, y - 3), new(right, y - 3), new(right, y + 2), new(left + 16, y + 2), new(left + 9, y + 7),
                new(left + 16, y + 12), new(right, y + 12), new(right, y + 12), new(right, y + 17),
                new(right, y + 17), new(left + 4, y + 17), new(left - 3, y + 7), new(left + 4, y - 3)), colour);
        }

        // The uppermost stands.
        layers.Add(Polygon.Of([new(-30, -42), new(46, -42), new(48, 30), new(-28, 32)]), Paper);
        foreach (float x in (ReadOnlySpan<float>)[38, 42])
            layers.Cut(Curves.Open(new(x, -40), new(x + 2, 30)), 0.6f, Paper.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(
            new(-40, -38), new(-34, -46), new(30, -46), new(36, -46), new(36, -40),
            new(38, 28), new(38, 34), new(32, 34), new(-32, 34), new(-39, 28)), own);
        layers.Cut(Curves.Open(new(-29, -45), new(-28, 34)), 1.6f);
        layers.Cut(Polygon.Of([new(-22, -39), new(30, -39), new(32, 27), new(-21, 27)]), 1.6f, Gold);
        layers.Add(Polygon.Of([new(14, 33), new(22, 33), new(22, 54), new(18, 49), new(14, 54)]), SKColor.Parse("C8303C"), 0.9f);
        Schooling.AddLunch(layers, new(1, 13), own);
        Schooling.AddOwner(layers, new(74, 31), 1.35f);
    }

    private static SKPath Flame() => Curves.Closed(new(3, -72), new(3, -72), new(15, -50), new(13, -32), new(2, -27), new(-9, -32), new(-10, -46));
}
