using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A cut stone seen from the side: a crown of facets above, a point below.</summary>
internal sealed class GemPainter : Painter
{
    private static readonly SKPoint[] Top = [new(0.27f, 0.15f), new(0.42f, 0.15f), new(0.58f, 0.15f), new(0.73f, 0.15f)];
    private static readonly SKPoint[] Girdle = [new(0.08f, 0.38f), new(0.32f, 0.40f), new(0.68f, 0.40f), new(0.92f, 0.38f)];
    private static readonly SKPoint Tip = new(0.5f, 0.90f);

    protected override SKSizeI UsualSize => new(64, 64);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        canvas.Translate((size.Width - side) / 2, (size.Height - side) / 2);
        var tone = subject.Tone("blue");
        IconPainter.StandOnTile(canvas, SKRect.Create(side, side), subject.Look, tone);
        Draw(canvas, side, tone);
    }

    public static void Draw(SKCanvas canvas, float side, Tone tone)
    {
        using var outline = Face(side, Top[0], Top[3], Girdle[3], Tip, Girdle[0]);
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(side * 0.03f))
            canvas.DrawPath(outline, shadow);
        using (var edge = Brush.Solid(tone.Edge).Line(side * 0.07f))
            canvas.DrawPath(outline, edge);

        Facet(canvas, side, tone, 0.75f, Top[0], Girdle[1], Girdle[0]);
        Facet(canvas, side, tone, 1.00f, Top[0], Top[1], Girdle[1]);
        Facet(canvas, side, tone, 0.80f, Top[1], Top[2], Girdle[2], Girdle[1]);
        Facet(canvas, side, tone, 0.60f, Top[2], Top[3], Girdle[2]);
        Facet(canvas, side, tone, 0.40f, Top[3], Girdle[3], Girdle[2]);
        Facet(canvas, side, tone, 0.55f, Girdle[0], Girdle[1], Tip);
        Facet(canvas, side, tone, 0.35f, Girdle[1], Girdle[2], Tip);
        Facet(canvas, side, tone, 0.10f, Girdle[2], Girdle[3], Tip);

        using (var rim = Brush.Solid(SKColors.White.Fade(0.4f)).Line(MathF.Max(0.7f, side * 0.015f)))
            canvas.DrawPath(outline, rim);
        Light.Glint(canvas, new SKPoint(side * 0.30f, side * 0.25f), side * 0.15f, SKColors.White.Fade(0.95f));
    }

    private static void Facet(SKCanvas canvas, float side, Tone tone, float lit, params SKPoint[] corners)
    {
        using var shape = Face(side, corners);
        using var paint = Brush.Solid(lit > 0.5f ? tone.Base.Mix(tone.Light, (lit - 0.5f) * 2) : tone.Dark.Mix(tone.Base, lit * 2));
        canvas.DrawPath(shape, paint);
        using var seam = Brush.Solid(paint.Color).Line(0.6f);
        canvas.DrawPath(shape, seam);
    }

    private static SKPath Face(float side, params SKPoint[] corners)
    {
        return Polygon.Of(Array.ConvertAll(corners, c => new SKPoint(c.X * side, c.Y * side)));
    }
}
