using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A coin with a motif struck into it.</summary>
internal sealed class CoinPainter : Painter
{
    protected override SKSizeI UsualSize => new(64, 64);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        var area = SKRect.Create((size.Width - side) / 2, (size.Height - side) / 2, side, side);
        var tone = subject.Tone("gold");
        IconPainter.StandOnTile(canvas, area, subject.Look, tone);
        DrawCoin(canvas, SKRect.Inflate(area, -side * 0.06f, -side * 0.06f), tone);

        using var shape = Glyphs.Fit(subject.Look.Glyph ?? "Crown", SKRect.Inflate(area, -side * 0.28f, -side * 0.28f));
        canvas.Save();
        canvas.Translate(0, side * 0.02f);
        using (var light = Brush.Solid(tone.Light))
            canvas.DrawPath(shape, light);
        canvas.Restore();
        using var body = Brush.Down(area.Top, area.Bottom, tone.Edge.Mix(tone.Dark, 0.35f), tone.Dark);
        canvas.DrawPath(shape, body);
    }

    public static void DrawCoin(SKCanvas canvas, SKRect area, Tone tone)
    {
        float side = area.Width;
        float radius = side / 2;
        float rim = side * 0.10f;
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(side * 0.025f))
            canvas.DrawCircle(area.MidX, area.MidY + side * 0.03f, radius, shadow);
        using (var edge = Brush.Solid(tone.Edge))
            canvas.DrawCircle(area.MidX, area.MidY, radius, edge);
        using (var ring = Brush.Linear(new(area.Left, area.Top), new(area.Right, area.Bottom), tone.Light, tone.Base, tone.Dark, tone.Base))
            canvas.DrawCircle(area.MidX, area.MidY, radius - side * 0.025f, ring);
        using (var face = Brush.Linear(
            new(area.Left + rim, area.Top + rim), new(area.Right - rim, area.Bottom - rim), tone.Dark, tone.Base, tone.Light))
            canvas.DrawCircle(area.MidX, area.MidY, radius - rim, face);
        using (var ground = Brush.Radial(
            area.MidX - side * 0.12f, area.MidY - side * 0.16f, radius, tone.Light, tone.Base, tone.Base.Mix(tone.Dark, 0.6f)))
            canvas.DrawCircle(area.MidX, area.MidY, radius - rim - side * 0.02f, ground);
    }
}
