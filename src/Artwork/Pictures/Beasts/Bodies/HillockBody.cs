using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hill who measures himself every spring. His big brother helps him.</summary>
internal sealed class HillockBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Turf = SKColor.Parse("8CC63E"), Earth = SKColor.Parse("C08A54"), Snow = SKColor.Parse("F2F7FF"),
        Slate = SKColor.Parse("7480B4"), Arm = Slate.Mix(SKColors.White, 0.12f);

    public float Foot => 92;

    public (float Left, float Right) Core => (-66, 80);

    public void Add(Layers layers)
    {
        AddYardstick(layers);
        AddBrother(layers);
        AddBody(layers);
        AddTurf(layers);
        AddHand(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Halves.Sides)
            BeastEye.Draw(canvas, (x, y) => new(23 + side * (14 + x), 32 + y), 7.8f, -0.8f, 8.6f, beast.Eyes, 0.5f, beast.Glows);
        using var mouth = Curves.Closed(new(6, 47), new(6, 47), new(23, 51), new(40, 46), new(40, 46), new(32, 61), new(16, 62));
        using (var dark = Brush.Solid(SKColor.Parse("5A1E26")))
            canvas.DrawPath(mouth, dark);
        using (var milk = Brush.Solid(Snow))
        {
            canvas.DrawRoundRect(SKRect.Create(14, 48, 7, 6), 1.4f, 1.4f, milk);
            canvas.DrawRoundRect(SKRect.Create(28, 48, 6, 5), 1.4f, 1.4f, milk);
        }

        using var line = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(mouth, line);
    }

    /// <summary>Four thousand metres, and still he bends down.</summary>
    private static void AddBrother(Layers layers)
    {
        Rock.Add(layers, Slate, new(-96, 150), new(-76, 40), new(-64, 2), new(-48, -36), new(-26, -64), new(-6, -40), new(8, -8), new(30, 30),
            new(40, 150));
        layers.Tint(Curves.Closed(new(-64, -70), new(16, -70), new(10, -22), new(2, -26), new(-4, -14), new(-14, -30), new(-24, -20),
            new(-34, -30), new(-44, -16), new(-52, -22), new(-66, -6)), Snow);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-51, -3), (-30, -5)])
        {
            layers.Add(Curves.Oval(x, y, 7.4f, 7), Snow, 0.9f);
            layers.Add(Curves.Oval(x + 2.6f, y + 2.4f, 3.2f, 3.6f), Ink, 0);
            layers.Add(Curves.Closed(new(x - 10, y - 1), new(x - 10, y - 1), new(x - 7, y - 11), new(x + 7, y - 11), new(x + 10, y - 1),
                new(x + 10, y - 1), new(x, y - 4)), Slate.Mix(Dusk, 0.12f), 0.9f);
        }

        Rock.Add(layers, Slate.Mix(SKColors.White, 0.14f), new(-44, 4), new(-39, -2), new(-32, 14), new(-40, 19), new(-48, 15));
        layers.Pen((new(-54, 21), new(-42, 33), new(-26, 24), 2.4f));
        // His arm comes from behind and bends over his brother's head.
        layers.Add(Limb.Along((new(-10, 50), 12), (new(-7, -8), 9), (new(8, -20), 7.4f)), Arm);
    }

    /// <summary>With a notch for each inch, and a mark for each spring. This one's is red.</summary>
    private static void AddYardstick(Layers layers)
    {
        layers.Add(Polygon.Of([new(64, -58), new(79, -58), new(79, 150), new(64, 150)]), Straw);
        for (int i = 0; i < 16; i++)
            layers.Cut(Curves.Open(new(64, -50 + i * 7), new(i % 4 == 0 ? 75 : 70, -50 + i * 7)), i % 4 == 0 ? 1.8f : 1.1f);
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(20, Slate), (4, Slate), (-14, Red)])
        {
            layers.Cut(Curves.Open(new(63, y), new(80, y)), 2.6f, colour);
            layers.Add(Light.Star(new(71.5f, y), 6, 2.8f, 5), colour, 0.8f);
        }
    }

    private void AddBody(Layers layers)
    {
        layers.Add(Curves.Closed(new(-40, 150), new(-30, 74), new(-20, 34), new(0, 6), new(24, -4), new(46, 6), new(64, 34), new(74, 74),
            new(84, 150)), Earth);
        foreach (float side in Halves.Sides)
            layers.Bloom(new(23 + side * 24, 46), 9, 6, SKColor.Parse("E8604C").Fade(0.6f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-14, 50, 4.4f), (-8, 59, 2.8f), (60, 54, 3.8f), (53, 62, 2.4f)])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), stone, 0.8f);
        AddFields(layers);
    }

    /// <summary>He wears them as a jumper.</summary>
    private static void AddFields(Layers layers)
    {
        layers.Add(Curves.Closed(new(-46, 150), new(-46, 150), new(-34, 72), new(-28, 72), new(0, 84), new(46, 84),
            new(72, 72), new(78, 72), new(90, 150), new(90, 150)), Turf.Mix(Dusk, 0.14f));
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(92, Straw), (108, Earth), (124, Straw)])
            layers.Trim(Curves.Open(new(-50, y - 14), new(0, y), new(46, y), new(94, y - 14)), 7, colour, colour.Mix(Dusk, 0.4f));
        Countryside.AddCottage(layers, new(24, 114), 0.9f);
        Countryside.AddPine(layers, new(46, 110), 18);
    }

    /// <summary>Cut with a bowl, and one curl that can't be combed.</summary>
    private void AddTurf(Layers layers)
    {
        Countryside.AddPine(layers, new(50, 0), 28);
        layers.Add(Curves.Closed(
        [
            new(-22, 36), new(-14, 14), new(0, -6), new(24, -13), new(48, -6), new(62, 14), new(70, 36),
            .. Fur.Tufts(new(68, 36), new(24, 17), 6, -8), .. Fur.Tufts(new(24, 17), new(-20, 36), 6, -8),
        ]), Turf);
        Fur.Lay(layers, beast.Seed, 70, 8, chance =>
        {
            float x = chance.NextSingle() * 84 - 18;
            return (new SKPoint(x, -6 + MathF.Abs(x - 24) * 0.5f + chance.NextSingle() * 14), 90 + (24 - x) * 0.8f);
        }, 1.8f);
        Countryside.AddFlower(layers, new(54, 4), 3, SKColor.Parse("F08AB8"));
    }

    /// <summary>On his head, with the fingers in his hair.</summary>
    private static void AddHand(Layers layers)
    {
        foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(33, -5), (26, 1), (18, 2), (10, -1)])
            layers.Add(Limb.Along((new(x - 1, -18), 4.6f), (new(x + 1, low), 3.8f)), Arm, 0.9f);
        layers.Add(Curves.Closed(new(2, -12), new(2, -25), new(16, -30), new(32, -27), new(39, -18), new(34, -12), new(16, -10)), Arm);
        layers.Add(Limb.Along((new(2, -22), 7), (new(12, -20), 7)), Arm, 0);
    }
}
