using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A speech bubble whose tail points down, near its left end.</summary>
internal sealed class BubblePainter : Painter
{
    private const int Shadow = 10;
    private const int Tail = 16;
    private const int Radius = 16;

    protected override SKSizeI UsualSize => new(200, 120);

    public override Borders PaddingOf(Look look) => Borders.All(Shadow);

    public override Borders BordersOf(Look look) => new(Shadow + 62, Shadow + Radius + 4, Shadow + Radius + 4, Shadow + Tail + Radius + 4);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("parchment");
        var area = new SKRect(Shadow, Shadow, size.Width - Shadow, size.Height - Shadow - Tail);
        using var outer = Shape(area, Radius, 0);
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(Shadow * 0.36f))
        {
            canvas.Save();
            canvas.Translate(0, 3);
            canvas.DrawPath(outer, shadow);
            canvas.Restore();
        }

        using (var edge = Brush.Gold(area))
            canvas.DrawPath(outer, edge);
        using var inner = Shape(SKRect.Inflate(area, -2, -2), Radius - 2, 2);
        using var face = Brush.Down(area.Top, area.Bottom, tone.Light, tone.Base, tone.Dark);
        canvas.DrawPath(inner, face);
    }

    private static SKPath Shape(SKRect area, float radius, float inset)
    {
        float left = Shadow + 24 + inset;
        using var body = new SKPathBuilder();
        body.AddRoundRect(area, radius, radius);
        using var tail = new SKPathBuilder();
        tail.MoveTo(left, area.Bottom - 1);
        tail.QuadTo(left + 6, area.Bottom + 8 - inset, left - 4, area.Bottom + Tail - inset * 0.5f);
        tail.QuadTo(left + 18, area.Bottom + 12 - inset, left + 26 - inset * 2, area.Bottom - 1);
        tail.Close();
        using var a = body.Detach();
        using var b = tail.Detach();
        return a.Op(b, SKPathOp.Union);
    }
}
