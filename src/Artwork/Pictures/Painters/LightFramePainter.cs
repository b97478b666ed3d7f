using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A frame of light around something that the player should notice, open in the middle.</summary>
internal sealed class LightFramePainter : Painter
{
    private const int Glow = 12;
    private const float Radius = 14;
    private const float Width = 4;

    protected override SKSizeI UsualSize => new(96, 96);

    public override Borders BordersOf(Look look) => Borders.All(Glow + (int)Radius + 4);

    public override Borders PaddingOf(Look look) => Borders.All(Glow);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("gold");
        var area = SKRect.Inflate(new SKRect(0, 0, size.Width, size.Height), -Glow, -Glow);
        using var line = new SKRoundRect(area, Radius);
        using (var halo = Brush.Solid(tone.Base.Fade(0.9f)).Line(Width * 2.5f).Blur(Glow / 3f))
            canvas.DrawRoundRect(line, halo);
        using (var edge = Brush.Solid(tone.Edge.Fade(0.7f)).Line(Width + 2))
            canvas.DrawRoundRect(line, edge);
        using (var metal = Brush.Linear(new(0, 0), new(size.Width, size.Height), tone.Light, tone.Base, tone.Light, tone.Base, tone.Light)
            .Line(Width))
            canvas.DrawRoundRect(line, metal);
    }
}
