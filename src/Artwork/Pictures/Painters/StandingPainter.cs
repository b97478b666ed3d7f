using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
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
        if (Cast.Find(subject.Glyph) is { } person)
        {
            using var painted = new PaintedPerson(person, area, tone, Extent.Whole, person.Held ?? subject.Look.Second, Tone.Find("gold"));
            Paint(canvas, painted.Bounds, night, () => painted.Draw(canvas, Lighting.DayOn(tone)));
            return;
        }

        // What has no trunk stays lower than trees.
        if (WaysideFigure.Find(subject.Glyph, subject.Glyph is "wheat" or "reed" ? area with { Top = size.Height * 0.32f } : area, tone) is { } grown)
        {
            using var figure = grown;
            Paint(canvas, figure.Bounds, night, () => figure.Draw(canvas, Lighting.DayOn(tone)));
            return;
        }

        if (BuildingFigure.Find(subject.Glyph, area, tone) is { } building)
        {
            building.DrawInLand(canvas, size, night, Mood.Of(subject.Look.Hue ?? NightHue));
            return;
        }

        using var fitted = new Figure(subject.Glyph, area, subject.Look.Turn);
        canvas.Translate(0, foot - fitted.Bounds.Bottom);
        // In the tone of the night it is a mere shape before the sky.
        Paint(canvas, fitted.Bounds, night, () => fitted.Draw(canvas, tone, isPlain: tone == Tone.Find("night")));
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
