using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A wheel of fortune: twelve fields in two shades, the first at the top, within a studded rim.</summary>
internal sealed class WheelPainter : Painter
{
    private const int Fields = 12;
    private const float FieldAngle = 360f / Fields;

    protected override SKSizeI UsualSize => new(640, 640);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("purple");
        float radius = MathF.Min(size.Width, size.Height) * 0.485f;
        var area = new SKRect(-radius, -radius, radius, radius);
        using var light = Brush.Radial(0, 0, radius, tone.Dark, tone.Base, tone.Base, tone.Light);
        using var dark = Brush.Radial(0, 0, radius, tone.Edge, tone.Edge, tone.Dark, tone.Base);
        using var spoke = Brush.Gold(area).Line(radius * 0.012f);
        using var rim = Brush.Gold(area).Line(radius * 0.055f);
        using var stud = Brush.Solid(SKColor.Parse("FFF4D6"));
        using var socket = Brush.Solid(SKColor.Parse("5A3208"));

        canvas.Save();
        canvas.Translate(size.Width / 2, size.Height / 2);
        for (int i = 0; i < Fields; i++)
            canvas.DrawArc(area, (i - 0.5f) * FieldAngle - 90, FieldAngle, useCenter: true, i % 2 == 0 ? light : dark);
        canvas.DrawCircle(0, 0, radius * 0.6f, spoke);
        canvas.DrawCircle(0, 0, radius, rim);

        canvas.RotateDegrees(FieldAngle / 2);
        for (int i = 0; i < Fields; i++)
        {
            canvas.DrawLine(0, 0, 0, -radius, spoke);
            canvas.DrawCircle(0, -radius, radius * 0.026f, socket);
            canvas.DrawCircle(0, -radius, radius * 0.018f, stud);
            canvas.RotateDegrees(FieldAngle);
        }

        canvas.Restore();
    }
}
