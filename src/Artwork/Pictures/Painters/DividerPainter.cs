using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A thin gold line that fades at both ends, with a small diamond in the middle.</summary>
internal sealed class DividerPainter : Painter
{
    protected override SKSizeI UsualSize => new(320, 12);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("gold");
        float middle = MathF.Floor(size.Height / 2);
        using (var line = Brush.Linear(new(0, 0), new(size.Width, 0), tone.Base.Fade(0), tone.Base, tone.Light, tone.Base, tone.Base.Fade(0)))
            canvas.DrawRect(0, middle, size.Width, 1, line);

        float radius = MathF.Min(5, size.Height / 2 - 0.5f);
        using var diamond = Light.Star(new SKPoint(size.Width / 2, middle + 0.5f), radius, radius * 0.6f, 4);
        using var edge = Brush.Solid(tone.Edge).Line(2);
        using var body = Brush.Down(middle - radius, middle + radius, tone.Light, tone.Base);
        canvas.DrawPath(diamond, edge);
        canvas.DrawPath(diamond, body);
    }
}
