using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A stretch of trodden way with round ends, so that several join into one at any corner. It has no light of its own and may be turned.</summary>
internal sealed class TrailPainter : Painter
{
    protected override SKSizeI UsualSize => new(170, 70);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("parchment");
        var chance = new Random(subject.Seed);
        var area = SKRect.Inflate(SKRect.Create(size), -3, -3);
        float round = area.Height / 2;
        using (var way = Brush.Solid(tone.Base).Blur(1.2f))
            canvas.DrawRoundRect(area, round, round, way);
        for (int i = 0; i < 46; i++)
        {
            var at = new SKPoint(area.Left + round + chance.NextSingle() * (area.Width - 2 * round), area.Top + 8 + chance.NextSingle() * (area.Height - 16));
            using var grain = Brush.Solid((i % 2 == 0 ? tone.Dark : tone.Light).Fade(0.3f));
            canvas.DrawOval(at.X, at.Y, 2 + 5 * chance.NextSingle(), 1.5f + 2 * chance.NextSingle(), grain);
        }
    }
}
