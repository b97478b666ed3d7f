using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What is in the bottle presses its claws against the glass. The honey pot on the label stands its ground.</summary>
internal sealed class BottleBody(Beast beast, SKColor brew) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F8E8C0"), Cork = SKColor.Parse("C08A58"), Honey = SKColor.Parse("FFB82E"),
        Clay = SKColor.Parse("7CB4DC"), Glass = SKColor.Parse("CFEFE4");

    public float Foot => 84;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(new(-11, -54), new(-11, -54), new(-15, -78), new(-15, -78), new(14, -83), new(14, -83), new(13, -54), new(13, -54)),
            Cork);
        layers.Add(Curves.Closed([.. Mirror((14, -66), (14, -40), (46, -32), (67, 8), (62, 66), (44, 84))]), Glass);
        layers.Add(Curves.Closed([.. Mirror((11, -46), (13, -34), (42, -25), (59, 10), (55, 62), (40, 77))]), brew.Mix(Dusk, 0.55f), 0.7f);
        AddMonster(layers);
        layers.Add(Limb.Along((P(-1, 17, -61), 4.6f), (P(1, 17, -61), 4.6f)), Glass);
        AddLabel(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 16 + x, -8 + y), 9.4f, 2.6f, 6.6f, beast.ColourOf("eyes", SKColor.Parse("F8E040")), 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(3);
        foreach (float side in Sides)
            canvas.DrawLine(P(side, 5, -17), P(side, 28, -24), line);
        using var mouth = Curves.Closed(P(-1, 26, 4), P(-1, 26, 4), P(1, 0, 12), P(1, 26, 4), P(1, 26, 4), P(1, 16, 24), P(-1, 16, 24));
        using (var dark = Brush.Solid(SKColor.Parse("2A0A1C")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
        {
            for (int i = -2; i <= 2; i++)
            {
                using var tooth = Polygon.Of([new(i * 8 - 3, 2), new(i * 8 + 5, 2), new(i * 8 + 1, 17 - MathF.Abs(i) * 2)]);
                canvas.DrawPath(tooth, white);
            }
        }

        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(mouth, rim);
        // The light on the glass lies over all that is in it.
        using var gleam = Curves.Closed(new(-46, 44), new(-57, 30), new(-54, 2), new(-36, -22), new(-36, -22), new(-46, 4), new(-46, 28));
        using var shine = Brush.Solid(SKColors.White.Fade(0.45f));
        canvas.DrawPath(gleam, shine);
    }

    private void AddMonster(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((6, -34), (16, -26), (30, -40), (38, -14), (42, 20), (36, 60), (20, 72))]), brew);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 16, -8), 11, 9), 0.7f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(35, 8), (41, -1), (51, -1), (57, 8)])
                layers.Add(Limb.Along((P(side, 46, 15), 3.6f), (P(side, x, y), 3.2f)), brew.Mix(SKColors.White, 0.16f), 0.9f);
            layers.Add(Curves.Oval(P(side, 46, 15), 7, 6.4f), brew.Mix(SKColors.White, 0.16f), 0);
        }
    }

    /// <summary>The honey pot on it has drawn its dipper, and its lid is its shield.</summary>
    private static void AddLabel(Layers layers)
    {
        layers.Add(Curves.Closed(new(-42, 27), new(-42, 27), new(0, 31), new(44, 26), new(44, 26), new(42, 52), new(45, 80), new(45, 80), new(2, 77),
            new(-42, 81), new(-42, 81), new(-40, 54)), Paper);
        layers.Add(Limb.Along((new(-24, 64), 1.6f), (new(-31, 42), 1.6f)), Wood, 0.8f);
        foreach (float along in (ReadOnlySpan<float>)[0, 4.4f, 8.8f])
            layers.Add(Limb.Along((new(-35 - along * 0.3f, 43 - along), 2), (new(-27 - along * 0.3f, 41 - along), 2)), Honey, 0.8f);
        layers.Add(Tail.Along((new(-12, 60), 2.2f), (new(-20, 66), 2.2f), (new(-25, 61), 2.8f)), Clay, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((13, 42), (21, 52), (20, 72), (10, 79))]), Clay);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 6, 61), 1.9f, 2.8f), Ink);
            layers.Pen((P(side, 2, 57), P(side, 7, 54.6f), P(side, 12, 54), 2));
        }

        layers.Pen((new(-5, 68), new(1, 72), new(7, 67), 2));
        // It runs over.
        layers.Add(Curves.Closed(new(-17, 39), new(1, 37), new(19, 39), new(20, 44), new(20, 55), new(15, 55), new(14, 47), new(0, 48), new(-11, 46),
            new(-12, 52), new(-17, 52), new(-18, 44)), Honey, 0.9f);
        layers.Add(Curves.Oval(29, 65, 9.6f, 10.4f), Wood.Mix(SKColors.White, 0.2f), 0.9f);
        layers.Add(Curves.Oval(29, 65, 3, 3.2f), Wood, 0.8f);
        AddBee(layers, new(32, 42));
    }

    private static void AddBee(Layers layers, SKPoint middle)
    {
        foreach (float x in (ReadOnlySpan<float>)[-1, 4])
            layers.Add(Curves.Oval(middle.X + x, middle.Y - 7, 3, 4.6f), SKColors.White, 0.8f);
        layers.Add(Curves.Oval(middle, 7.4f, 5), SKColor.Parse("F8C83C"), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-1, 3])
            layers.Tint(Polygon.Of([new(middle.X + x, middle.Y - 6), new(middle.X + x + 2, middle.Y - 6), new(middle.X + x + 2, middle.Y + 6),
                new(middle.X + x, middle.Y + 6)]), Ink);
    }
}
