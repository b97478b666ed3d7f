using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>The rim of a star chart: fine circles of light, divided into months and days.</summary>
internal sealed class StarRingPainter : Painter
{
    private const int Months = 12, Days = 10;

    protected override SKSizeI UsualSize => new(760, 760);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var colour = subject.Tone("ice").Light.Mix(SKColor.Parse("8FB8FF"), 0.5f);
        float radius = MathF.Min(size.Width, size.Height) * 0.485f, fine = radius * 0.0035f;
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        using var halo = Brush.Solid(colour.Fade(0.25f)).Line(fine * 6).Blur(fine * 4);
        using SKPaint line = Brush.Solid(colour.Fade(0.75f)).Line(fine), faint = Brush.Solid(colour.Fade(0.4f)).Line(fine * 0.8f);
        canvas.DrawCircle(middle, radius * 0.93f, halo);
        canvas.DrawCircle(middle, radius * 0.985f, faint);
        canvas.DrawCircle(middle, radius * 0.93f, line);
        canvas.DrawCircle(middle, radius * 0.915f, faint);
        for (int day = 0; day < Months * Days; day++)
        {
            float way = day * MathF.Tau / (Months * Days);
            bool isMonth = day % Days == 0;
            canvas.DrawLine(
                Light.Around(middle, radius * 0.93f, way), Light.Around(middle, radius * (isMonth ? 0.985f : day % 5 == 0 ? 0.96f : 0.945f), way),
                isMonth ? line : faint);
            if (!isMonth)
                continue;
            // A star of its own for each month.
            var place = Light.Around(middle, radius * 0.9575f, way + MathF.PI / Months);
            Light.Glow(canvas, place, radius * 0.026f, colour.Fade(0.7f));
            Light.Glint(canvas, place, radius * 0.018f, SKColors.White);
        }
    }
}
