using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A metal frame around a card or picture, open in the middle, with a small stone in the clan's colour at each corner.</summary>
internal sealed class CardFramePainter : Painter
{
    private const float Width = 5;
    private const float Radius = 9;

    private static readonly string[] Stones = ["purple", "blue", "green", "red"];

    protected override SKSizeI UsualSize => new(96, 96);

    public override Borders BordersOf(Look look) => Borders.All(20);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("gold");
        var area = new SKRect(0, 0, size.Width, size.Height);
        Ring(canvas, area, Radius, 1, Brush.Solid(tone.Edge));
        Ring(canvas, SKRect.Inflate(area, -1, -1), Radius - 1, Width - 2, Brush.Linear(new(0, 0), new(size.Width, size.Height), tone.Light, tone.Base, tone.Dark, tone.Base, tone.Light));
        Ring(canvas, SKRect.Inflate(area, -1, -1), Radius - 1, 1, Brush.Down(0, size.Height, SKColors.White.Fade(0.7f), SKColors.White.Fade(0.1f)));
        Ring(canvas, SKRect.Inflate(area, 1 - Width, 1 - Width), Radius - Width + 1, 1, Brush.Solid(tone.Edge));
        if (subject.Look.Clan <= 0)
            return;

        var stone = Tone.Find(Stones[Math.Min(subject.Look.Clan, 3)])!;
        foreach (var corner in (ReadOnlySpan<SKPoint>)[new(7, 7), new(size.Width - 7, 7), new(7, size.Height - 7), new(size.Width - 7, size.Height - 7)])
        {
            Diamond(canvas, corner, 7, Brush.Solid(tone.Edge));
            Diamond(canvas, corner, 6, Brush.Down(corner.Y - 6, corner.Y + 6, tone.Light, tone.Dark));
            Diamond(canvas, corner, 4, Brush.Down(corner.Y - 4, corner.Y + 4, stone.Light, stone.Base, stone.Dark));
        }
    }

    private static void Ring(SKCanvas canvas, SKRect area, float radius, float width, SKPaint paint)
    {
        using (paint)
        {
            using var outer = new SKRoundRect(area, radius);
            using var inner = new SKRoundRect(SKRect.Inflate(area, -width, -width), MathF.Max(0, radius - width));
            canvas.DrawRoundRectDifference(outer, inner, paint);
        }
    }

    private static void Diamond(SKCanvas canvas, SKPoint centre, float radius, SKPaint paint)
    {
        using (paint)
        {
            using var shape = Light.Star(centre, radius, radius * 0.7071f, 4);
            canvas.DrawPath(shape, paint);
        }
    }
}
