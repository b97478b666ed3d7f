using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>The iron post of a lamp by the road: a foot, a shaft with rings, and the arm that holds the lamp.</summary>
internal sealed class PostPainter : Painter
{
    // Of a picture 40 x 190.
    private const float Width = 40, Height = 190;

    private static readonly SKColor Iron = SKColor.Parse("3A3350"), Ink = SKColor.Parse("0E0A18"), Gleam = SKColor.Parse("E8B86A");

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        Draw(canvas, 3.2f, 10, 172);
        foreach (var (half, top, bottom) in (ReadOnlySpan<(float, float, float)>)[
            (5, 24, 29), (5, 96, 101), (7, 150, 156), (10, 170, 178), (14, 177, 187),
        ])
            Draw(canvas, half, top, bottom);
    }

    private static void Draw(SKCanvas canvas, float half, float top, float bottom)
    {
        var piece = new SKRect(Width / 2 - half, top, Width / 2 + half, bottom);
        using (var edge = Brush.Solid(Ink).Line(3))
            canvas.DrawRoundRect(piece, 1.5f, 1.5f, edge);
        using var body = Brush.Linear(new(piece.Left, 0), new(piece.Right, 0), Iron.Mix(Gleam, 0.5f), Iron, Iron.Mix(Ink, 0.7f), Iron.Mix(Ink, 0.4f));
        canvas.DrawRoundRect(piece, 1.5f, 1.5f, body);
    }
}
