using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A sign that burns in the dark of a round, gold-rimmed stone: a skill, a talent, a blessing.</summary>
internal sealed class SpellPainter : Painter
{
    protected override SKSizeI UsualSize => new(128, 128);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float radius = MathF.Min(size.Width, size.Height) * 0.48f;
        var centre = new SKPoint(size.Width / 2, size.Height / 2);
        var area = SKRect.Inflate(SKRect.Create(centre, SKSize.Empty), radius, radius);
        var tone = subject.Tone();
        using (var edge = Brush.Solid(Tone.Find("gold")!.Edge))
            canvas.DrawCircle(centre, radius, edge);
        using (var rim = Brush.Gold(area))
            canvas.DrawCircle(centre, radius * 0.97f, rim);
        using (var stone = Brush.Radial(
            centre.X, centre.Y, radius * 0.88f, tone.Dark, tone.Dark.Mix(tone.Edge, 0.55f), tone.Edge.Mix(SKColors.Black, 0.5f)))
            canvas.DrawCircle(centre, radius * 0.88f, stone);

        ShinePainter.DrawSign(canvas, subject, SKRect.Inflate(area, -radius * 0.36f, -radius * 0.36f), tone);
    }
}
