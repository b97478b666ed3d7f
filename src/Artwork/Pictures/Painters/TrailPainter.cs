using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A stretch of a paved way from one spot to the next: a large slab for each of them, and small ones between. Slabs look the same from
/// everywhere, so that stretches join at any corner. They are golden where somebody has walked, and dull where the way is closed.
/// A bed is the dark edge that lies below all of them.
/// </summary>
internal sealed class TrailPainter(bool isBed) : Painter
{
    private const float Round = 7;

    protected override SKSizeI UsualSize => new(162, 62);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var mood = Mood.Of(subject.Look.Hue ?? 268);
        var area = SKRect.Create(size);
        if (isBed)
        {
            using var edge = Brush.Solid(mood.Near.Mix(SKColors.Black, 0.3f).Fade(0.8f)).Blur(1.6f);
            canvas.DrawRoundRect(SKRect.Inflate(area, -4, -4), Round + 3, Round + 3, edge);
            return;
        }

        var scene = new Scene(canvas, size, mood, 0);
        var stone = subject.Look.State switch
        {
            PictureState.Disabled => SKColor.Parse("9A8FA6"),
            PictureState.On => NileCourt.Sand.Mix(NileCourt.Gold, 0.55f),
            _ => SKColor.Parse("D8C6AE"),
        };
        float spot = MathF.Min(size.Width, size.Height);
        bool isLevel = size.Width > size.Height;
        scene.Paint(area, () =>
        {
            var between = isLevel ? SKRect.Inflate(area, -spot, 0) : SKRect.Inflate(area, 0, -spot);
            for (int i = 0; i < 2; i++)
            {
                DrawSlab(scene, isLevel
                    ? new SKRect(between.Left, i * spot / 2, between.Right, (i + 1) * spot / 2)
                    : new SKRect(i * spot / 2, between.Top, (i + 1) * spot / 2, between.Bottom), stone.Mix(mood.Far, 0.10f + 0.08f * i));
            }

            foreach (var end in (ReadOnlySpan<SKPoint>)[default, new(size.Width - spot, size.Height - spot)])
                DrawSlab(scene, SKRect.Create(end, new SKSize(spot, spot)), stone);
        });
    }

    private static void DrawSlab(Scene scene, SKRect place, SKColor stone)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new SKRoundRect(SKRect.Inflate(place, -1.4f, -1.4f), Round));
        using var slab = builder.Detach();
        scene.FillLit(slab, new SKPoint(-2, 2), stone.Mix(SKColors.White, 0.34f), (1, stone));
        using var worn = Brush.Solid(stone.Mix(scene.Mood.Near, 0.26f)).Line(1.6f);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(slab, antialias: true);
        scene.Canvas.Translate(1.2f, -1.2f);
        scene.Canvas.DrawPath(slab, worn);
        scene.Canvas.Restore();
    }
}
