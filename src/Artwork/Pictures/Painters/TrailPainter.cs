using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A stretch of trodden way with round ends, so that several join into one at any corner: pale when walked, dull when closed.
/// A bed is the dark edge that lies below all of them.
/// </summary>
internal sealed class TrailPainter(bool isBed) : Painter
{
    private const int Grains = 46;

    protected override SKSizeI UsualSize => new(162, 62);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float lightness = isBed ? 0.34f : subject.Look.State switch
        {
            PictureState.Disabled => 0.55f,
            PictureState.On => 0.82f,
            _ => 0.74f,
        };
        float strength = subject.Look.State switch
        {
            PictureState.Disabled => 0.14f,
            PictureState.On => 0.36f,
            _ => isBed ? 0.14f : 0.26f,
        };
        var sand = Colours.Of(subject.Look.Hue ?? 44, lightness, strength);
        var area = SKRect.Inflate(SKRect.Create(size), -3, -3);
        float round = MathF.Min(area.Width, area.Height) / 2;
        using (var way = Brush.Solid(sand).Blur(1.2f))
            canvas.DrawRoundRect(area, round, round, way);
        if (isBed)
            return;

        var chance = new Random(subject.Seed);
        var inside = SKRect.Inflate(area, -round * 0.4f, -round * 0.4f);
        for (int i = 0; i < Grains; i++)
        {
            var at = new SKPoint(inside.Left + chance.NextSingle() * inside.Width, inside.Top + chance.NextSingle() * inside.Height);
            using var grain = Brush.Solid((i % 2 == 0 ? SKColors.Black : SKColors.White).Fade(0.09f));
            canvas.DrawOval(at.X, at.Y, 2 + 5 * chance.NextSingle(), 1.5f + 2 * chance.NextSingle(), grain);
        }
    }
}
