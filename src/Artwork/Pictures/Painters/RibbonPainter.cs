using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A title ribbon with folded, notched ends; its middle stretches.</summary>
internal sealed class RibbonPainter : Painter
{
    private const float End = 44;
    private const float Fold = 18;

    protected override SKSizeI UsualSize => new(320, 72);

    public override Borders BordersOf(Look look) => new(70, 12, 70, 20);

    public override Borders PaddingOf(Look look) => new(4, 4, 4, 8);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("purple");
        float drop = size.Height * 0.13f;
        var band = new SKRect(4 + End - Fold, 4, size.Width - 4 - End + Fold, size.Height - 8 - drop);
        DrawEnd(canvas, band, drop, tone);
        canvas.Save();
        canvas.Scale(-1, 1, size.Width / 2, 0);
        DrawEnd(canvas, band, drop, tone);
        canvas.Restore();

        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.45f)).Blur(3))
            canvas.DrawRect(band.Left, band.Top + 3, band.Width, band.Height, shadow);
        using (var body = Brush.Down(band.Top, band.Bottom, tone.Light.Mix(tone.Base, 0.5f), tone.Base, tone.Dark))
            canvas.DrawRect(band, body);
        using var gold = Brush.Gold(band);
        canvas.DrawRect(band.Left, band.Top + 3, band.Width, 2, gold);
        canvas.DrawRect(band.Left, band.Bottom - 5, band.Width, 2, gold);
        using var light = Brush.Down(band.Top, band.MidY, SKColors.White.Fade(0.25f), SKColors.White.Fade(0));
        canvas.DrawRect(band.Left, band.Top + 5, band.Width, band.Height * 0.4f, light);
    }

    private static void DrawEnd(SKCanvas canvas, SKRect band, float drop, Tone tone)
    {
        float top = band.Top + drop;
        float bottom = band.Bottom + drop;
        using var end = Polygon.Of(
            [new(4, top), new(band.Left + Fold, top), new(band.Left + Fold, bottom), new(4, bottom), new(4 + Fold * 0.8f, (top + bottom) / 2)]);
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.4f)).Blur(2.5f))
            canvas.DrawPath(end, shadow);
        using (var body = Brush.Down(top, bottom, tone.Base, tone.Dark, tone.Dark.Mix(tone.Edge, 0.4f)))
            canvas.DrawPath(end, body);

        using var fold = new SKPathBuilder();
        fold.AddPoly([new(band.Left, band.Bottom), new(band.Left + Fold, band.Bottom), new(band.Left + Fold, bottom)], true);
        using var folded = fold.Detach();
        using var dark = Brush.Solid(tone.Edge);
        canvas.DrawPath(folded, dark);
    }
}
