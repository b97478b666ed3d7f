using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A card's creature as it stands outdoors at night: the moon behind it draws a bright edge and casts its shadow forwards,
/// lanterns warm the other side and the ground. The number in the name says which card.
/// </summary>
internal sealed class HeroPainter : Painter
{
    private static readonly SKColor Moon = SKColor.Parse("FFF3D0");
    private static readonly SKColor Lamp = SKColor.Parse("FFB45A");
    private static readonly SKColor Night = SKColor.Parse("1A1038");

    protected override SKSizeI UsualSize => new(420, 480);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var look = subject.Look.Glyph is null ? CardLooks.Complete(subject.CardLook ?? subject.Look, subject) : subject.Look;
        var tone = Tone.Of(look) ?? subject.Tone();
        float unit = MathF.Min(size.Width / 420, size.Height / 480);
        float middle = size.Width / 2, foot = size.Height * 0.80f;
        using var fitted = new InkedFigure(look.Glyph!, SKRect.Create(middle - 150 * unit, foot - 330 * unit, 300 * unit, 330 * unit), look.Turn);
        // The feet stand on the ground, whatever the figure's shape.
        float drop = foot - fitted.Bounds.Bottom;
        canvas.Save();
        canvas.Translate(0, drop);
        var bounds = fitted.Bounds;
        var ground = new SKPoint(bounds.MidX, bounds.Bottom);

        bool stands = fitted.CanStand();
        Light.Glow(canvas, new SKPoint(bounds.MidX + bounds.Width * 0.1f, bounds.MidY - bounds.Height * 0.1f), 205 * unit, Moon.Fade(0.16f));
        Pool(canvas, ground, 205 * unit, 0.22f, Lamp.Fade(0.75f));
        Pool(canvas, ground, 120 * unit, 0.18f, Moon.Fade(0.40f));
        if (stands)
        {
            fitted.DrawShadow(canvas, Night.Mix(SKColors.Black, 0.5f).Fade(0.62f), 0.42f, 0.24f);
            Pool(canvas, new SKPoint(ground.X, ground.Y + 2 * unit), bounds.Width * 0.52f, 0.10f, SKColors.Black.Fade(0.9f));
            Pool(canvas, new SKPoint(ground.X, ground.Y + 1 * unit), bounds.Width * 0.40f, 0.08f, SKColors.Black);
        }
        else
        {
            // It hovers, and its shadow lies below it.
            Pool(canvas, new SKPoint(ground.X, ground.Y + 4 * unit), bounds.Width * 0.42f, 0.14f, SKColors.Black.Fade(0.8f));
            canvas.Translate(0, -34 * unit);
        }

        fitted.DrawFadingAtCuts(canvas, sidesToo: true, () =>
        {
            fitted.DrawBacklight(canvas, Lamp.Fade(0.75f), 0.026f, new SKPoint(-0.007f, 0.001f));
            fitted.DrawBacklight(canvas, Moon, 0.034f, new SKPoint(0.013f, -0.011f));
            canvas.SaveLayer();
            fitted.Draw(canvas, tone, Tone.Find("gold"), inkWidth: 0.028f);
            // What faces away from the moon lies in the night's shade; the lanterns at the left warm its edge.
            using (var shade = Brush.Linear(new(bounds.Right, bounds.Top), new(bounds.Left + bounds.Width * 0.2f, bounds.Bottom), Night.Fade(0.04f), Night.Fade(0.30f), Night.Fade(0.72f)).Mode(SKBlendMode.SrcATop))
                canvas.DrawPaint(shade);
            using (var warmth = Brush.Linear(new(bounds.Left, 0), new(bounds.Left + bounds.Width * 0.45f, 0), Lamp.Fade(0.42f), Lamp.Fade(0)).Mode(SKBlendMode.SrcATop))
                canvas.DrawPaint(warmth);
            canvas.Restore();
        });
        canvas.Restore();
    }

    /// <summary>A flat round patch of light or shade on the ground.</summary>
    private static void Pool(SKCanvas canvas, SKPoint centre, float radius, float flat, SKColor colour)
    {
        canvas.Save();
        canvas.Scale(1, flat, centre.X, centre.Y);
        using var patch = Brush.Radial(centre.X, centre.Y, radius, colour, colour.Fade(0.6f), colour.Fade(0.15f), colour.Fade(0));
        canvas.DrawCircle(centre, radius, patch);
        canvas.Restore();
    }
}
