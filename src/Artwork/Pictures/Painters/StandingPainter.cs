using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A painted figure for a landscape: it rests on the ground with its shadow, or in water that mirrors it, and the night of the hue lies over its
/// colours.
/// </summary>
internal sealed class StandingPainter(bool isInWater) : Painter
{
    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = Tone.Find(subject.Look.Tone ?? "stone")!;
        var night = Colours.Of(subject.Look.Hue ?? Mood.UsualHue, 0.13f, 0.55f);
        // Snow stays bright at night.
        if (subject.Glyph is WaysideFigure.SnowyPine or "snowman")
            night = night.Mix(SnowParts.Shade, 0.7f);
        float margin = size.Height * 0.05f, foot = size.Height * (isInWater ? 0.86f : 0.93f);
        var area = new SKRect(margin, margin, size.Width - margin, foot);
        // What has no trunk stays lower than trees.
        area.Top = subject.Glyph switch
        {
            "wheat" or "reed" => size.Height * 0.32f,
            "sheaves" => size.Height * 0.46f,
            "young-oak" => size.Height * 0.42f,
            _ => area.Top,
        };
        using var figure = new Depiction(subject.Glyph, area, tone, subject.Look.Turn, subject.Look.Second);
        if (figure.DrawInLand(canvas, size, night, Mood.Of(subject.Look.Hue ?? Mood.UsualHue)))
            return;

        canvas.Translate(0, foot - figure.Bounds.Bottom);
        // In the tone of the night an outline is a mere shape against the sky.
        if (isInWater)
        {
            DrawMirrored(canvas, figure.Bounds, size.Height - foot, () => Paint(canvas, figure.Bounds, night, Draw));
            Paint(canvas, figure.Bounds, night, Draw);
            DrawRipples(canvas, figure.Bounds, Mood.Of(subject.Look.Hue ?? Mood.UsualHue).Moon);
            return;
        }

        // Darkest where it touches the ground
        var place = new SKPoint(figure.Bounds.MidX, figure.Bounds.Bottom);
        Light.Shade(canvas, place, figure.Bounds.Width * 0.56f, 0.13f, SKColors.Black.Fade(0.55f));
        Light.Shade(canvas, place, figure.Bounds.Width * 0.44f, 0.13f, SKColors.Black.Fade(0.9f));
        Paint(canvas, figure.Bounds, night, Draw);

        void Draw() => figure.Draw(canvas, isPlain: tone == Tone.Find("night"));
    }

    /// <summary>Upside down below its foot, and soon lost in the depth.</summary>
    private static void DrawMirrored(SKCanvas canvas, SKRect bounds, float depth, Action draw)
    {
        var water = new SKRect(bounds.Left, bounds.Bottom, bounds.Right, bounds.Bottom + depth);
        canvas.Save();
        canvas.ClipRect(water);
        canvas.SaveLayer();
        canvas.Save();
        canvas.Scale(1, -0.6f, 0, bounds.Bottom - depth * 0.1f);
        draw();
        canvas.Restore();
        using (var fade = Brush.Down(water.Top, water.Bottom, SKColors.Black.Fade(0.6f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(fade);
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>Thin lines of light, the longest where the water touches it.</summary>
    private static void DrawRipples(SKCanvas canvas, SKRect bounds, SKColor light)
    {
        using var ripple = Brush.Solid(light.Fade(0.34f));
        foreach (var (aside, down, half) in (ReadOnlySpan<(float, float, float)>)[
            (0, -0.004f, 0.34f), (-0.12f, 0.022f, 0.24f), (0.14f, 0.046f, 0.16f),
        ])
        {
            float x = bounds.MidX + aside * bounds.Width, y = bounds.Bottom + down * bounds.Height;
            canvas.DrawOval(x, y, half * bounds.Width, bounds.Height * 0.005f, ripple);
        }
    }

    private static void Paint(SKCanvas canvas, SKRect bounds, SKColor night, Action draw)
    {
        canvas.SaveLayer();
        draw();
        using (var dusk = Brush.Down(bounds.Top, bounds.Bottom, night.Fade(0.10f), night.Fade(0.24f), night.Fade(0.62f)).Mode(SKBlendMode.SrcATop))
            canvas.DrawPaint(dusk);
        canvas.Restore();
    }
}
