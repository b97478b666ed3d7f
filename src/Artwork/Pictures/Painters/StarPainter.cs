using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A cut star, each point with a light and a dark side; disabled it is an empty socket.</summary>
internal sealed class StarPainter : Painter
{
    private const int Points = 5;

    protected override SKSizeI UsualSize => new(48, 48);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        var centre = new SKPoint(size.Width / 2, size.Height / 2 + side * 0.03f);
        float outer = side * 0.44f;
        float inner = outer * 0.48f;
        using var shape = Light.Star(centre, outer, inner, Points);
        if (subject.Look.State == PictureState.Disabled)
        {
            using var socket = Brush.Solid(SKColor.Parse("120C22").Fade(0.7f)).Line(side * 0.07f);
            using var hollow = Brush.Down(0, size.Height, SKColor.Parse("241B3C"), SKColor.Parse("4A3F68"));
            canvas.DrawPath(shape, socket);
            canvas.DrawPath(shape, hollow);
            return;
        }

        var tone = subject.Tone("gold");
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(side * 0.03f))
            canvas.DrawPath(shape, shadow);
        using (var edge = Brush.Solid(tone.Edge).Line(side * 0.09f))
            canvas.DrawPath(shape, edge);
        for (int i = 0; i < Points * 2; i++)
            DrawFacet(canvas, centre, outer, inner, i, tone);
        using var rim = Brush.Solid(SKColors.White.Fade(0.35f)).Line(MathF.Max(0.7f, side * 0.018f));
        canvas.DrawPath(shape, rim);
    }

    private static void DrawFacet(SKCanvas canvas, SKPoint centre, float outer, float inner, int index, Tone tone)
    {
        float middle = (index + 0.5f) * MathF.PI / Points;
        float lit = (MathF.Cos(middle + 0.6f) + 1) / 2;
        if (index % 2 == 0)
            lit *= 0.55f;
        else
            lit = 0.35f + lit * 0.65f;

        using var builder = new SKPathBuilder();
        builder.MoveTo(centre);
        builder.LineTo(Light.Around(centre, index % 2 == 0 ? outer : inner, index * MathF.PI / Points));
        builder.LineTo(Light.Around(centre, index % 2 == 0 ? inner : outer, (index + 1) * MathF.PI / Points));
        builder.Close();
        using var facet = builder.Detach();
        using var paint = Brush.Solid(lit > 0.5f ? tone.Base.Mix(tone.Light, (lit - 0.5f) * 2) : tone.Dark.Mix(tone.Base, lit * 2));
        canvas.DrawPath(facet, paint);
    }
}
