using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A flash of lightning from the upper edge's middle to that of the lower one: a thin white line that glows, with two branches.</summary>
internal sealed class BoltPainter : Painter
{
    // In parts of the picture, each from where it begins.
    private static readonly SKPoint[][] Ways =
    [
        [
            new(0.5f, 0.02f), new(0.38f, 0.09f), new(0.58f, 0.17f), new(0.44f, 0.29f), new(0.66f, 0.38f), new(0.40f, 0.52f), new(0.56f, 0.60f),
            new(0.36f, 0.73f), new(0.60f, 0.84f), new(0.46f, 0.91f), new(0.5f, 0.98f),
        ],
        [new(0.66f, 0.38f), new(0.84f, 0.45f), new(0.76f, 0.51f), new(0.86f, 0.59f)],
        [new(0.36f, 0.73f), new(0.20f, 0.79f), new(0.26f, 0.84f), new(0.14f, 0.90f)],
    ];

    protected override SKSizeI UsualSize => new(128, 512);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("blue");
        foreach (var (colour, wide, blur) in (ReadOnlySpan<(SKColor, float, float)>)[
            (tone.Base.Fade(0.8f), 0.18f, 0.08f), (tone.Light, 0.07f, 0.02f), (SKColors.White, 0.035f, 0)])
        {
            foreach (var way in Ways)
            {
                using var line = Brush.Solid(colour).Line(size.Width * (way == Ways[0] ? wide : wide / 2));
                line.StrokeCap = SKStrokeCap.Round;
                canvas.DrawPoints(
                    SKPointMode.Polygon, [.. way.Select(place => new SKPoint(place.X * size.Width, place.Y * size.Height))],
                    blur > 0 ? line.Blur(size.Width * blur) : line);
            }
        }
    }
}
