using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// What widgets draw with. It stands in the space of the widget at hand (y upwards) and knows how that lies on the
/// canvas, so that pictures and texts can be drawn at their final size on whole pixels.
/// </summary>
public sealed class Painter
{
    private readonly SKPaint paint = new();

    public SKCanvas Canvas { get; internal set; } = null!;

    /// <summary>Drawing on the GPU, where stretched pictures cost nothing extra.</summary>
    public bool IsOnGpu { get; internal set; }

    /// <summary>From the widget's space to the canvas's pixels.</summary>
    public SKMatrix Place { get; private set; }

    /// <summary>The widget is neither turned nor mirrored.</summary>
    public bool IsUpright { get; private set; }

    /// <summary>How much of the widget the panels around it leave visible, 0 to 1.</summary>
    public float Opacity { get; internal set; } = 1f;

    /// <summary>Canvas pixels for one virtual pixel.</summary>
    public float PixelsPerUnit { get; internal set; } = 1f;

    /// <summary>The widget's colour with the panels' fading.</summary>
    public Color TintOf(Widget widget) => widget.Color.WithAlpha(widget.Color.A * Opacity);

    /// <summary>A box of the widget's space on the canvas; only for upright widgets.</summary>
    public SKRect Map(Box2 box) => new(
        Place.TransX + box.Left * Place.ScaleX,
        Place.TransY + box.Top * Place.ScaleY,
        Place.TransX + box.Right * Place.ScaleX,
        Place.TransY + box.Bottom * Place.ScaleY);

    /// <summary>Draws a part of an image into a box of the widget's space.</summary>
    public void DrawImage(SKImage image, SKRect source, Box2 target, Color tint)
    {
        paint.ColorF = new SKColorF(1, 1, 1, tint.A);
        paint.ColorFilter = tint.WithAlpha(1) == Color.White ? null
            : SKColorFilter.CreateBlendMode(tint.WithAlpha(1).ToSkia(), SKBlendMode.Modulate);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear);
        if (IsUpright)
        {
            Canvas.DrawImage(image, source, Map(target), sampling, paint);
            return;
        }

        Canvas.Save();
        Canvas.Concat(Place);
        Canvas.Scale(1, -1);
        Canvas.DrawImage(image, source, new SKRect(target.Left, -target.Top, target.Right, -target.Bottom), sampling, paint);
        Canvas.Restore();
    }

    public void DrawBox(Box2 target, Color color)
    {
        paint.ColorFilter = null;
        paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        if (IsUpright)
        {
            Canvas.DrawRect(Map(target), paint);
            return;
        }

        Canvas.Save();
        Canvas.Concat(Place);
        Canvas.DrawRect(new SKRect(target.Left, target.Bottom, target.Right, target.Top), paint);
        Canvas.Restore();
    }

    internal void Stand(in Matrix4x4 toWorld, in View view)
    {
        float k = view.Scale;
        Place = new SKMatrix(
            k * toWorld.M11, k * toWorld.M21, view.OriginX + k * toWorld.M41,
            -k * toWorld.M12, -k * toWorld.M22, view.OriginY - k * toWorld.M42,
            0, 0, 1);
        IsUpright = toWorld is { M12: 0, M21: 0, M11: >= 0, M22: >= 0 };
    }

    /// <summary>How the world lies on the canvas for one camera.</summary>
    internal readonly record struct View(float Scale, float OriginX, float OriginY);
}
