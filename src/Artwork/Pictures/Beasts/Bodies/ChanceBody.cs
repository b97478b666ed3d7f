using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A ghost as slim as the chance that it is. It threw with closed eyes, and now it looks.</summary>
internal sealed class ChanceBody(Beast beast, SKColor mist) : IBeastBody
{
    private const float Floor = 92;

    private static readonly SKColor Shade = SKColor.Parse("2A1850"), Clover = SKColor.Parse("4FA83C");

    private static readonly SKPoint Target = new(-28, 4);

    /// <summary>Where the ghost floats.</summary>
    private static readonly SKMatrix Height = SKMatrix.CreateTranslation(-14, -2).PreConcat(SKMatrix.CreateScale(1.3f, 1.3f));

    /// <summary>Of the target, farther away.</summary>
    private static readonly SKMatrix Range = SKMatrix.CreateTranslation(-16, 0).PreConcat(SKMatrix.CreateScale(0.8f, 0.8f, -28, Floor));

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        using (layers.Transform(Range))
        {
            AddTarget(layers);
            AddDart(layers, Target, 0);
        }

        AddGhost(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Height);
        var light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        using var hollow = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            var centre = new SKPoint(38 + side * 7, -42);
            canvas.DrawOval(centre, new SKSize(5, 7.4f), hollow);
            Light.Glow(canvas, centre, 7, light.Fade(0.8f));
            using var spark = Brush.Radial(centre.X, centre.Y, 3.4f, SKColors.White, light.Mix(SKColors.White, 0.5f), light);
            canvas.DrawCircle(centre.X - 1.6f, centre.Y + 1, 2.9f, spark);
        }

        canvas.DrawOval(37, -27, 3.4f, 4.6f, hollow);
    }

    private static void AddTarget(Layers layers)
    {
        layers.Add(Limb.Along((new(-28, -50), 3), (new(-20, Floor - 10), 3)), Wood.Mix(Dusk, 0.4f));
        foreach (float side in Sides)
            layers.Add(Limb.Along((new(-28 + side * 4, -54), 3.4f), (new(-28 + side * 34, Floor - 3), 3.4f)), Wood);
        layers.Add(Limb.Along((new(-60, 50), 3.4f), (new(4, 50), 3.4f)), Wood);
        layers.Add(Curves.Oval(Target, 46, 46), Wood);
        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[
            (41, SKColor.Parse("2E2744")), (33, Linen), (25, SKColor.Parse("3F8A5A")), (17, Linen), (9, Red),
        ])
            layers.Add(Curves.Oval(Target, size, size), colour, 0.9f);
    }

    private void AddGhost(Layers layers)
    {
        using var moved = layers.Transform(Height);
        layers.Add(Tail.Along((new(38, -40), 17), (new(42, -12), 14), (new(38, 20), 14), (new(44, 46), 11), (new(34, 60), 6), (new(46, 70), 1.4f)),
            mist);
        layers.Fold((new(36, -16), new(34, 10), new(40, 50), 5), (new(48, -12), new(46, 14), new(46, 44), 4));
        layers.Tint(Curves.Closed(new(10, 34), new(40, 28), new(70, 36), new(70, 100), new(10, 100)), Shade.Fade(0.2f));
        layers.Add(Tail.Along((new(30, -12), 5), (new(14, -2), 4.4f), (new(4, -20), 4)), mist.Mix(SKColors.White, 0.06f), joint: new(32, -12));
        // Two fingers crossed.
        layers.Add(Limb.Along((new(2, -24), 2.7f), (new(6, -38), 2)), mist, 0.8f);
        layers.Add(Limb.Along((new(7, -25), 2.7f), (new(1, -38), 2)), mist.Mix(SKColors.White, 0.2f), 0.8f);
        layers.Add(Curves.Oval(4, -21, 5.6f, 5), mist.Mix(SKColors.White, 0.1f));
        layers.Add(Tail.Along((new(48, -10), 5), (new(62, 2), 4.4f), (new(66, 20), 3.4f)), mist.Mix(Shade, 0.08f), joint: new(46, -10));
        foreach (float way in (ReadOnlySpan<float>)[45, 135, 225, 315])
        {
            var leaf = Limb.From(new(50, -62), way, 5.4f);
            layers.Add(Curves.Oval(leaf, 5, 5), Clover, 0.8f);
        }

        layers.Cut(Curves.Open(new(50, -62), new(47, -54), new(48, -48)), 1.8f, Clover.Mix(Dusk, 0.3f));
    }

    private static void AddDart(Layers layers, SKPoint tip, float turn)
    {
        using var moved = layers.Move(tip, turn);
        layers.Add(Limb.Along((default, 0.8f), (new(-7, 7), 1.6f)), Steel, 0.9f);
        layers.Add(Limb.Along((new(-6, 6), 2.8f), (new(-15, 15), 2.4f)), Gold, 0.9f);
        layers.Add(Polygon.Of([new(-14, 14), new(-16, 24), new(-26, 32), new(-24, 24)]), Red, 0.9f);
        layers.Add(Polygon.Of([new(-14, 14), new(-24, 16), new(-32, 26), new(-24, 24)]), Red.Mix(SKColors.White, 0.2f), 0.9f);
    }
}
