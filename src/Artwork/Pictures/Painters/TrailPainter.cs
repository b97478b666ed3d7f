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

    /// <summary>Slabs up to this size have no cracks.</summary>
    private const float Small = 40;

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
        // Each corner has worn off in its own way.
        using var worn = new SKRoundRect();
        worn.SetRectRadii(SKRect.Inflate(place, -1.4f, -1.4f), [new(3, 4), new(11, 7), new(4, 4), new(8, 12)]);
        builder.AddRoundRect(worn);
        using var slab = builder.Detach();
        scene.FillLit(slab, new SKPoint(-2, 2), stone.Mix(SKColors.White, 0.34f), (1, stone));
        scene.Canvas.Save();
        scene.Canvas.ClipPath(slab, antialias: true);
        if (place.Width > Small && place.Height > Small)
            DrawCracks(scene, place, stone);
        scene.Canvas.Translate(1.2f, -1.2f);
        using (var shade = Brush.Solid(stone.Mix(scene.Mood.Near, 0.34f)).Line(2.2f))
            scene.Canvas.DrawPath(slab, shade);
        scene.Canvas.Restore();
    }

    private static void DrawCracks(Scene scene, SKRect place, SKColor stone)
    {
        SKPoint At(float across, float down) => new(place.Left + across * place.Width, place.Top + down * place.Height);
        using SKPaint dark = Brush.Solid(stone.Mix(scene.Mood.Near, 0.32f)).Line(1.5f), light = Brush.Solid(stone.Mix(SKColors.White, 0.25f)).Line(1);
        foreach (var crack in (ReadOnlySpan<SKPoint[]>)[
            [At(1, 0.28f), At(0.82f, 0.34f), At(0.74f, 0.27f), At(0.60f, 0.40f)], [At(0.74f, 0.27f), At(0.70f, 0.12f)],
            [At(0.1f, 1), At(0.17f, 0.84f), At(0.32f, 0.78f)],
        ])
        {
            for (int i = 1; i < crack.Length; i++)
            {
                scene.Canvas.DrawLine(crack[i - 1] + new SKPoint(0, 1.3f), crack[i] + new SKPoint(0, 1.3f), light);
                scene.Canvas.DrawLine(crack[i - 1], crack[i], dark);
            }
        }
    }
}
