using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A fairground wheel of eight coloured segments in a studded rim. One segment has its middle at the top.</summary>
internal sealed class PrizeWheelPainter : Painter
{
    private const float Sweep = 45;
    private const float FirstEdge = -90 - Sweep / 2;

    private static readonly string[] SegmentTones = ["red", "blue", "green", "violet", "orange", "blue", "green", "violet"];

    protected override SKSizeI UsualSize => new(560, 560);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float radius = MathF.Min(size.Width, size.Height) * 0.46f;
        var face = new SKRect(-radius, -radius, radius, radius);
        var metal = subject.Tone("gold");
        canvas.Save();
        canvas.Translate(size.Width / 2, size.Height / 2);
        foreach ((int place, string name) in SegmentTones.Index())
        {
            var tone = Tone.Find(name)!;
            using var paint = Brush.Radial(0, 0, radius, tone.Edge, tone.Dark, tone.Base, tone.Dark);
            canvas.DrawArc(face, FirstEdge + place * Sweep, Sweep, true, paint);
        }

        using (var edge = Brush.Solid(metal.Edge).Line(radius * 0.13f))
            canvas.DrawCircle(0, 0, radius, edge);
        using (var rim = Brush.Gold(face).Line(radius * 0.1f))
            canvas.DrawCircle(0, 0, radius, rim);

        using var spoke = Brush.Solid(metal.Base).Line(radius * 0.018f);
        float stud = radius * 0.06f;
        canvas.RotateDegrees(FirstEdge);
        for (int i = 0; i < SegmentTones.Length; i++)
        {
            canvas.DrawLine(0, 0, radius, 0, spoke);
            CoinPainter.DrawCoin(canvas, new SKRect(radius - stud, -stud, radius + stud, stud), metal);
            canvas.RotateDegrees(Sweep);
        }

        canvas.Restore();
    }
}
