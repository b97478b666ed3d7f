using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A check box: an empty well, or gold with a tick.</summary>
internal sealed class CheckPainter : Painter
{
    protected override SKSizeI UsualSize => new(32, 32);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        var area = SKRect.Create(MathF.Floor((size.Width - side) / 2) + 2, MathF.Floor((size.Height - side) / 2) + 2, side - 4, side - 4);
        float radius = side * 0.2f;
        using var gold = Brush.Gold(area);
        canvas.DrawRoundRect(area, radius, radius, gold);

        bool on = subject.Look.State == PictureState.On;
        var tone = Tone.Find(on ? "gold" : "night")!;
        var face = SKRect.Inflate(area, -2, -2);
        using (var ground = on ? Brush.Down(face.Top, face.Bottom, tone.Light, tone.Base) : Brush.Down(face.Top, face.Bottom, tone.Edge, tone.Base))
            canvas.DrawRoundRect(face, radius - 2, radius - 2, ground);
        if (!on)
            return;

        using var builder = new SKPathBuilder();
        builder.MoveTo(face.Left + face.Width * 0.20f, face.Top + face.Height * 0.52f);
        builder.LineTo(face.Left + face.Width * 0.42f, face.Top + face.Height * 0.74f);
        builder.LineTo(face.Left + face.Width * 0.82f, face.Top + face.Height * 0.28f);
        using var tick = builder.Detach();
        using var ink = Brush.Solid(tone.Ink).Line(side * 0.11f);
        canvas.DrawPath(tick, ink);
    }
}
