using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A painted figure for a landscape: it rests on the ground with its shadow, and the night of the hue lies over its colours.</summary>
internal sealed class StandingPainter : Painter
{
    private const float NightHue = 262;

    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = Tone.Find(subject.Look.Tone ?? "stone")!;
        var night = Colours.Of(subject.Look.Hue ?? NightHue, 0.13f, 0.55f);
        float margin = size.Height * 0.05f, foot = size.Height * 0.93f;
        var area = new SKRect(margin, margin, size.Width - margin, foot);
        // What has no trunk stays lower than trees.
        if (subject.Glyph is "wheat" or "reed")
            area.Top = size.Height * 0.32f;
        using var figure = new Depiction(subject.Glyph, area, tone, subject.Look.Turn, subject.Look.Second);
        if (figure.DrawInLand(canvas, size, night, Mood.Of(subject.Look.Hue ?? NightHue)))
            return;

        canvas.Translate(0, foot - figure.Bounds.Bottom);
        // In the tone of the night an outline is a mere shape before the sky.
        Paint(canvas, figure.Bounds, night, () => figure.Draw(canvas, isPlain: tone == Tone.Find("night")));
    }

    private static void Paint(SKCanvas canvas, SKRect bounds, SKColor night, Action draw)
    {
        // Darkest where it touches the ground
        var foot = new SKPoint(bounds.MidX, bounds.Bottom);
        Light.Shade(canvas, foot, bounds.Width * 0.56f, 0.13f, SKColors.Black.Fade(0.55f));
        Light.Shade(canvas, foot, bounds.Width * 0.44f, 0.13f, SKColors.Black.Fade(0.9f));
        canvas.SaveLayer();
        draw();
        using (var dusk = Brush.Down(bounds.Top, bounds.Bottom, night.Fade(0.10f), night.Fade(0.24f), night.Fade(0.62f)).Mode(SKBlendMode.SrcATop))
            canvas.DrawPaint(dusk);
        canvas.Restore();
    }
}
