using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A wheel of fortune: twelve fields of velvet in two shades, the first at the top, within a rim set with stones.</summary>
internal sealed class WheelPainter : Painter
{
    private const int Fields = 12;
    private const float FieldAngle = 360f / Fields;

    protected override SKSizeI UsualSize => new(640, 640);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float radius = MathF.Min(size.Width, size.Height) * 0.474f;
        var face = new SKRect(-radius, -radius, radius, radius);
        canvas.Save();
        canvas.Translate(size.Width / 2, size.Height / 2);
        DrawFields(canvas, face, subject.Tone("purple"));
        DrawRim(canvas, face, subject.Tone("purple"));
        canvas.Restore();
    }

    private static void DrawFields(SKCanvas canvas, SKRect face, Tone tone)
    {
        float radius = face.Right;
        var deep = tone.Edge.Mix(tone.Dark, 0.35f);
        using (var light = Brush.Radial(0, 0, radius, tone.Dark, tone.Base, tone.Base.Mix(tone.Light, 0.3f), tone.Dark))
        using (var dark = Brush.Radial(0, 0, radius, tone.Edge, deep, deep.Mix(tone.Dark, 0.7f), tone.Edge))
        {
            for (int i = 0; i < Fields; i++)
                canvas.DrawArc(face, (i - 0.5f) * FieldAngle - 90, FieldAngle, useCenter: true, i % 2 == 0 ? light : dark);
        }

        canvas.Save();
        using (var round = new SKRoundRect(face, radius))
            canvas.ClipRoundRect(round, antialias: true);
        Bristles.Mark(canvas, face);
        using (var shine = Brush.Linear(
            new(-radius, -radius), new(radius, radius), SKColors.White.Fade(0.2f), SKColors.White.Fade(0), SKColors.Black.Fade(0.24f)))
            canvas.DrawRect(face, shine);
        canvas.Restore();
    }

    private static void DrawRim(SKCanvas canvas, SKRect face, Tone stones)
    {
        var ink = Tone.Find("gold")!.Edge;
        float radius = face.Right, stone = radius * 0.034f;
        using SKPaint shade = Brush.Solid(ink).Line(radius * 0.026f), spoke = Brush.Gold(face).Line(radius * 0.014f);
        Ring(radius * 0.6f, 0.026f, 0.014f);
        for (int i = 0; i < Fields; i++)
        {
            canvas.RotateDegrees(i == 0 ? FieldAngle / 2 : FieldAngle);
            canvas.DrawLine(0, 0, 0, -radius, shade);
            canvas.DrawLine(0, 0, 0, -radius, spoke);
        }

        Ring(radius, 0.09f, 0.066f);
        using (var groove = Brush.Solid(ink.Fade(0.5f)).Line(radius * 0.008f))
            canvas.DrawCircle(0, 0, radius * 0.982f, groove);
        for (int i = 0; i < Fields; i++, canvas.RotateDegrees(FieldAngle))
            CoinPainter.DrawCoin(canvas, new SKRect(-stone, -radius - stone, stone, -radius + stone), stones);

        void Ring(float at, float outline, float width)
        {
            using SKPaint edge = Brush.Solid(ink).Line(radius * outline), gold = Brush.Gold(face).Line(radius * width);
            canvas.DrawCircle(0, 0, at, edge);
            canvas.DrawCircle(0, 0, at, gold);
        }
    }
}
