using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A hooded figure before a light, for speakers and helpers; colours, hood and eyes follow from the name.</summary>
internal sealed class PortraitPainter : Painter
{
    private static readonly string[] Crests = ["Crown", "WeatherNight", "FleurDeLis", "Star", "Leaf", "Fire"];

    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var unit = MathF.Min(size.Width, size.Height) / 100;
        canvas.Translate(size.Width / 2 - 50 * unit, size.Height - 100 * unit);
        canvas.Scale(unit);

        var hue = subject.Look.Hue ?? subject.Seed % 360;
        var (light, middle, dark) = (Colours.Of(hue, 0.74f, 0.5f), Colours.Of(hue, 0.46f, 0.45f), Colours.Of(hue, 0.22f, 0.3f));
        Light.Glow(canvas, new SKPoint(50, 44), 56, Colours.Of(hue + 40, 0.75f, 0.5f).Fade(0.75f));

        using var cape = Curve(new(4, 100), new(8, 74), new(28, 66), new(36, 62), new(50, 72), new(64, 62), new(72, 66), new(92, 74), new(96, 100));
        Paint(canvas, cape, 60, 100, middle, dark);
        using var hood = Curve(new(26, 70), new(16, 44), new(24, 14), new(50, 8), new(76, 14), new(84, 44), new(74, 70), new(62, 82), new(38, 82));
        Paint(canvas, hood, 8, 84, light, middle, dark);
        Relief.Rim(canvas, hood, SKColors.White.Fade(0.55f), 1.1f, 0.5f);

        using var opening = Curve(new(36, 68), new(29, 46), new(34, 28), new(50, 22), new(66, 28), new(71, 46), new(64, 68), new(56, 77), new(44, 77));
        Paint(canvas, opening, 20, 78, dark.Mix(SKColors.Black, 0.75f), dark.Mix(SKColors.Black, 0.35f));
        canvas.Save();
        canvas.ClipPath(opening, antialias: true);
        DrawFace(canvas, subject.Seed, light);
        canvas.Restore();

        using (var hem = Brush.Gold(opening.Bounds).Line(1.6f)) canvas.DrawPath(opening, hem);
        using var crest = Glyphs.Fit(subject.Look.Glyph ?? Crests[subject.Seed % Crests.Length], SKRect.Create(43, 75, 14, 14));
        CoinPainter.DrawCoin(canvas, SKRect.Create(39, 71, 22, 22), Tone.Find("gold")!);
        using var ink = Brush.Solid(Tone.Find("gold")!.Edge);
        canvas.DrawPath(crest, ink);
    }

    private static void DrawFace(SKCanvas canvas, int seed, SKColor light)
    {
        var skin = Colours.Of(45, 0.50f + seed % 5 * 0.07f, 0.22f);
        using var face = Curve(new(38, 58), new(37, 40), new(44, 32), new(50, 31), new(56, 32), new(63, 40), new(62, 58), new(54, 70), new(46, 70));
        Paint(canvas, face, 30, 70, skin.Mix(SKColors.Black, 0.62f), skin.Mix(SKColors.Black, 0.15f), skin);
        foreach (var x in (ReadOnlySpan<float>)[44, 56])
        {
            Light.Glow(canvas, new SKPoint(x, 51), 6, light.Fade(0.7f));
            using var eye = Brush.Solid(light.Mix(SKColors.White, 0.7f));
            canvas.DrawOval(x, 51, 2.6f, 1.3f, eye);
        }
        using var mouth = Brush.Solid(SKColors.Black.Fade(0.35f)).Line(0.8f);
        canvas.DrawLine(47, 63, 53, 63, mouth);
    }

    private static void Paint(SKCanvas canvas, SKPath shape, float top, float bottom, params SKColor[] colours)
    {
        using var paint = Brush.Down(top, bottom, colours);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A smooth closed line that passes between the points.</summary>
    private static SKPath Curve(params SKPoint[] points)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < points.Length; i++)
        {
            var (point, next) = (points[i], points[(i + 1) % points.Length]);
            if (i == 0) builder.MoveTo((points[^1].X + point.X) / 2, (points[^1].Y + point.Y) / 2);
            builder.QuadTo(point.X, point.Y, (point.X + next.X) / 2, (point.Y + next.Y) / 2);
        }
        builder.Close();
        return builder.Detach();
    }
}
