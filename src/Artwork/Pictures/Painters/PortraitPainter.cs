using Artwork.Pictures.Painting;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Head and shoulders of someone who speaks. Hair, skin, cape and circlet follow from the name, or from the text, so that
/// several pictures can show one person; the field is 100 wide and high, its foot at the picture's lower edge.
/// </summary>
internal sealed class PortraitPainter : Painter
{
    /// <summary>How far the head sits down between the shoulders.</summary>
    private const float Neck = 7;

    private static readonly string[] Skins = ["F6D2B4", "E9B890", "C98F66", "9A6443", "6E4530"];
    private static readonly string[] Hairs = ["3A2430", "6B3A22", "C98A3C", "E9E2F2", "7C2B34", "2C2C4A", "A9542A"];
    private static readonly string[] Crests = ["Crown", "WeatherNight", "Feather", "Star", "Leaf", "Fire"];

    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float unit = MathF.Min(size.Width, size.Height) / 100;
        canvas.Translate(size.Width / 2 - 50 * unit, size.Height - 100 * unit);
        canvas.Scale(unit);

        int seed = subject.Look.Text is { } person ? Subject.SeedOf(person) : subject.Seed;
        float hue = subject.Look.Hue ?? seed % 360;
        var skin = SKColor.Parse(Skins[seed / 7 % Skins.Length]);
        var hair = SKColor.Parse(Hairs[seed / 11 % Hairs.Length]);
        bool longHair = seed / 3 % 3 > 0;
        Light.Glow(canvas, new SKPoint(50, 44), 54, Colours.Of(hue + 40, 0.72f, 0.5f).Fade(0.6f));

        var cloth = Colours.Of(hue, 0.48f, 0.5f);
        using var backHair = BackHair(longHair);
        using var neck = Curves.Closed(new(43, 54), new(57, 54), new(57, 72), new(62, 82), new(50, 92), new(38, 82), new(43, 72));
        using var left = Curves.Closed(new(2, 104), new(6, 84), new(20, 77), new(36, 70), new(40, 77), new(50, 93), new(50, 106), new(30, 108));
        using var right = Curves.Closed(new(98, 104), new(94, 84), new(80, 77), new(64, 70), new(60, 77), new(50, 93), new(50, 106), new(70, 108));
        using var face = Curves.Closed(new(50, 18 + Neck), new(66, 20 + Neck), new(68, 38 + Neck), new(65, 54 + Neck), new(54, 66 + Neck), new(46, 66 + Neck), new(35, 54 + Neck), new(32, 38 + Neck), new(34, 20 + Neck));
        PaintShapes(canvas, (backHair, hair.Mix(SKColors.Black, 0.35f)), (neck, skin.Mix(Shade, 0.35f)), (left, cloth), (right, cloth), (face, skin));
        DrawCollar(canvas);
        canvas.Save();
        canvas.Translate(0, Neck);
        DrawFeatures(canvas, skin, hair, Colours.Of(hue, 0.52f, 0.5f));
        PaintFrontHair(canvas, hair, longHair, seed % 2 == 0);
        DrawCirclet(canvas, hue);
        canvas.Restore();
        DrawClasp(canvas, subject.Look.Glyph ?? Crests[seed % Crests.Length]);
    }

    private static SKPath BackHair(bool isLong) => isLong
        ? Curves.Closed(new(50, 14), new(76, 19), new(78, 50), new(82, 74), new(76, 96), new(50, 88), new(24, 96), new(18, 74), new(22, 50), new(24, 19))
        : Curves.Closed(new(50, 16), new(74, 20), new(74, 47), new(67, 63), new(50, 67), new(33, 63), new(26, 47), new(26, 20));

    /// <summary>In light and shade, from back to front, each with a thin line around it.</summary>
    private static void PaintShapes(SKCanvas canvas, params (SKPath Path, SKColor Colour)[] shapes)
    {
        var light = new Lighting(SKColor.Parse("FFF2DC"), SKColor.Parse("9C90C0"), SKColor.Parse("E0B090"), SKColor.Parse("8A7890"));
        Brushwork.Paint(canvas, new SKRect(-3, 3, 103, 109), light, flat => Each(flat, 1.3f, SKBlendMode.SrcOver, isFlat: true), cover => Each(cover, 2.4f, SKBlendMode.DstOut, isFlat: false), cover => Each(cover, 0, SKBlendMode.SrcOver, isFlat: false));

        void Each(SKCanvas target, float gap, SKBlendMode mode, bool isFlat)
        {
            foreach (var (path, colour) in shapes)
            {
                using (var line = Brush.Solid(colour.Mix(SKColor.Parse("1A0C1E"), 0.78f)).Line(gap).Mode(mode))
                    if (gap > 0)
                        target.DrawPath(path, line);
                using var fill = Brush.Solid(isFlat ? colour : SKColors.White);
                target.DrawPath(path, fill);
            }
        }
    }

    private static void DrawCollar(SKCanvas canvas)
    {
        using var hem = Brush.Gold(new SKRect(30, 68, 70, 100)).Line(1.5f);
        using var collar = Curves.Open(new(36, 73), new(40, 79), new(50, 92), new(60, 79), new(64, 73));
        canvas.DrawPath(collar, hem);
    }

    private static void DrawFeatures(SKCanvas canvas, SKColor skin, SKColor hair, SKColor eye)
    {
        using (var blush = Brush.Solid(SKColor.Parse("E0605A").Fade(0.22f)).Blur(2))
            foreach (float x in (ReadOnlySpan<float>)[39, 61])
                canvas.DrawCircle(x, 51, 3.4f, blush);

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            DrawEye(canvas, 50 + side * 7.6f, side, hair, eye);
        using (var nose = Brush.Solid(skin.Mix(Shade, 0.45f)).Line(0.8f))
        using (var line = Curves.Open(new(50.4f, 46), new(51.6f, 50.4f), new(49.6f, 51.2f)))
            canvas.DrawPath(line, nose);
        using var lips = Curves.Closed(new(46.4f, 56.6f), new(49, 55.6f), new(50, 56.2f), new(51, 55.6f), new(53.6f, 56.6f), new(50, 59.6f));
        Fill(canvas, lips, 55, 60, SKColor.Parse("B5443F").Mix(skin, 0.25f), SKColor.Parse("D96A5E").Mix(skin, 0.25f));
    }

    private static void DrawEye(SKCanvas canvas, float x, float side, SKColor hair, SKColor colour)
    {
        using var white = Curves.Closed(new(x - 4, 44), new(x, 41.2f), new(x + 4, 43.4f), new(x + 2, 46.6f), new(x - 2, 46.6f));
        using (var ball = Brush.Solid(SKColor.Parse("FFFBF4")))
            canvas.DrawPath(white, ball);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        using (var iris = Brush.Down(41, 47, colour.Mix(SKColors.Black, 0.5f), colour.Mix(SKColors.White, 0.25f)))
            canvas.DrawCircle(x, 44, 2.3f, iris);
        using (var pupil = Brush.Solid(SKColor.Parse("1A1020")))
            canvas.DrawCircle(x, 44, 1.1f, pupil);
        canvas.Restore();
        using (var gleam = Brush.Solid(SKColors.White))
            canvas.DrawCircle(x - 0.9f, 43, 0.65f, gleam);
        using var lash = Brush.Solid(SKColor.Parse("2A1820")).Line(1.1f);
        using (var lid = Curves.Open(new(x - side * 3.2f, 43.8f), new(x, 41.4f), new(x + side * 3.8f, 42.8f)))
            canvas.DrawPath(lid, lash);
        using var brow = Brush.Solid(hair.Mix(SKColors.Black, 0.35f)).Line(1.2f);
        using var arch = Curves.Open(new(x - side * 3.6f, 38.4f), new(x + side * 0.6f, 36.2f), new(x + side * 4.4f, 38));
        canvas.DrawPath(arch, brow);
    }

    private static void PaintFrontHair(SKCanvas canvas, SKColor hair, bool isLong, bool partedLeft)
    {
        using var left = Curves.Closed(new(34, 18), new(33, 34), new(30, 46), new(32, 62), new(36, 76), new(29, 92), new(20, 78), new(22, 50), new(23, 26));
        using var right = Curves.Closed(new(66, 18), new(67, 34), new(70, 46), new(68, 62), new(64, 76), new(71, 92), new(80, 78), new(78, 50), new(77, 26));
        SKPoint[] points = [new(42, 8), new(66, 6), new(77, 24), new(73, 46), new(69, 38), new(66, 28), new(54, 25), new(42, 20), new(36, 30), new(32, 42), new(29, 48), new(24, 30), new(28, 12)];
        using var fringe = Curves.Closed(partedLeft ? [.. points.Select(p => new SKPoint(100 - p.X, p.Y))] : points);
        if (isLong)
            PaintShapes(canvas, (left, hair), (right, hair), (fringe, hair.Mix(SKColors.White, 0.08f)));
        else
            PaintShapes(canvas, (fringe, hair.Mix(SKColors.White, 0.08f)));
    }

    private static void DrawCirclet(SKCanvas canvas, float hue)
    {
        using (var band = Brush.Gold(new SKRect(30, 24, 70, 34)).Line(1.3f))
        using (var line = Curves.Open(new(30, 27), new(50, 35), new(70, 27)))
            canvas.DrawPath(line, band);
        using var stone = Light.Star(new SKPoint(50, 31.4f), 2.9f, 1.7f, 4);
        using var rim = Brush.Solid(SKColor.Parse("7A4E16")).Line(0.8f);
        using var jewel = Brush.Down(28, 35, SKColors.White, Colours.Of(hue, 0.65f, 0.7f));
        canvas.DrawPath(stone, rim);
        canvas.DrawPath(stone, jewel);
    }

    private static void DrawClasp(SKCanvas canvas, string glyph)
    {
        CoinPainter.DrawCoin(canvas, SKRect.Create(43.5f, 85, 13, 13), Tone.Find("gold")!);
        using var crest = Glyphs.Fit(glyph, SKRect.Create(46.5f, 88, 7, 7));
        using var ink = Brush.Solid(Tone.Find("gold")!.Edge);
        canvas.DrawPath(crest, ink);
    }

    private static SKColor Shade => SKColor.Parse("5A2038");

    private static void Fill(SKCanvas canvas, SKPath shape, float top, float bottom, params SKColor[] colours)
    {
        using var paint = Brush.Down(top, bottom, colours);
        canvas.DrawPath(shape, paint);
    }
}
