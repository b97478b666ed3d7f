using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A small thundercloud that has struck already, and still lifts its cymbals.</summary>
internal sealed class CloudBody(Beast beast, SKColor own) : IBeastBody
{
    private readonly SKColor mist = beast.ColourOf("pale", SKColor.Parse("8C9CC8"));

    public float Foot => 153;

    public void Add(Layers layers)
    {
        layers.Add(Bolt(14, 1), own.Mix(SKColors.White, 0.15f));
        AddStruck(layers);
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)[
            (-38, -2, 24, 0.3f), (40, -2, 24, 0.34f), (-20, -28, 24, 0.14f),
            (22, -30, 25, 0.2f), (2, -38, 24, 0.08f), (-24, 8, 25, 0.2f), (26, 8, 25, 0.24f),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.94f), mist.Mix(Dusk, dim));
        layers.Add(Curves.Oval(1, -4, 35, 31), mist, 0);
        layers.Tint(Sides.Select(side => Curves.Oval(P(side, 23, 7), 6.4f, 4.6f)), SKColor.Parse("F0785A").Fade(0.55f));
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 13, -8), 9, 9), 0.5f);
        }

        foreach (float side in Sides)
            AddCymbal(layers, side);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(3, 54), 40, own.Fade(0.6f));
        using (var bolt = Bolt(27, 0.94f))
        using (var heart = Brush.Solid(SKColor.Parse("FFE670")))
            canvas.DrawPath(bolt, heart);
        foreach (float side in Sides)
        {
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -8 + y), 7.4f, 0, 7, beast.ColourOf("eyes", SKColor.Parse("3E86C0")), 0.5f, beast.Glows);
            using var brow = Brush.Solid(mist.Mix(Dusk, 0.6f)).Line(3.4f);
            canvas.DrawLine(P(side, 6, -21), P(side, 19, -20 - side * 3), brow);
        }

        // It counts, with the tip of its tongue.
        using var line = Brush.Solid(Ink).Line(1.7f);
        using var mouth = Curves.Open(new(-9, 7), new(2, 11), new(12, 6));
        using var tongue = Curves.Closed(new(3, 8.6f), new(10, 7), new(12, 13), new(7, 16), new(3, 13));
        using (var pink = Brush.Solid(SKColor.Parse("F07A8C")))
            canvas.DrawPath(tongue, pink);
        canvas.DrawPath(tongue, line);
        canvas.DrawPath(mouth, line);
    }

    /// <param name="top">Within the cloud, or below it for the light in the bolt.</param>
    private static SKPath Bolt(float top, float wide)
    {
        SKPoint At(float middle, float aside, float y) => new(middle + aside * wide, y);
        return Polygon.Of([
            At(4, -16, top), At(4, 16, top), At(6, 6, 38), At(14, 9, 38), At(3, 0, 64), At(3, 2, 48), At(-4, -6, 48),
        ]);
    }

    private void AddCymbal(Layers layers, float side)
    {
        var arm = mist.Mix(SKColors.White, 0.1f);
        layers.Add(Tail.Along((P(side, 40, 14), 9), (P(side, 62, 24), 8.4f), (P(side, 72, 4), 7)), arm, joint: P(side, 40, 14));
        using (layers.Move(new(side * 66, -10), side * 14))
        {
            layers.Add(Curves.Oval(0, 0, 13, 29), Gold);
            layers.Polish(0.5f);
            foreach (float size in (ReadOnlySpan<float>)[0.74f, 0.48f])
                layers.Cut(Curves.Oval(-side * 0.6f, 0, 13 * size, 29 * size), 0.8f, Gold.Mix(Dusk, 0.45f));
            layers.Add(Curves.Oval(-side, 0, 4, 8), Gold.Mix(SKColors.White, 0.25f), 0.9f);
        }

        foreach (float y in (ReadOnlySpan<float>)[-9, -2, 5])
            layers.Add(Limb.Along((P(side, 80, y), 4), (P(side, 74, y + 1), 3.8f)), arm, 0.9f);
    }

    /// <summary>He has felt it. He will hear it.</summary>
    private static void AddStruck(Layers layers)
    {
        AddUmbrella(layers, new(3, 61), new(9, 98));
        var struck = new Guest(layers, new(-9, 128), 1.5f, 18);
        struck.AddLegs();
        struck.Add(isLost: true);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-38, 68, 4), (-47, 57, 5.4f)])
            layers.Add(Puff.Of(x, y, size), Linen, 0.8f);
    }

    /// <summary>What is left of it.</summary>
    private static void AddUmbrella(Layers layers, SKPoint tip, SKPoint grip)
    {
        SKPoint At(float x, float y) => tip + new SKPoint(x, y);
        layers.Add(Limb.Along((tip, 1.8f), (grip, 2)), Linen, 0.9f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-36, 17), (-17, 21), (20, 21), (38, 16)])
            layers.Add(Tail.Along((tip, 1.5f), (At(x * 0.6f, y * 0.34f), 1.5f), (At(x, y), 1.2f)), Linen, 0.9f);
        layers.Add(Polygon.Of([At(0, 0), At(-18, 3), At(-31, 11), At(-25, 11), At(-21, 17), At(-14, 10), At(-6, 14)]), Red, 0.9f);
        layers.Add(Polygon.Of([At(2, 0), At(18, 3), At(33, 10), At(27, 11), At(23, 17), At(12, 9)]), Red, 0.9f);
    }
}
