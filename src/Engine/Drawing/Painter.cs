using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// What widgets draw with. It stands in the space of the widget at hand (y upwards) and knows how that lies on the
/// canvas, so that pictures and texts can be drawn at their final size on whole pixels.
/// </summary>
public sealed partial class Painter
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

    public void DrawBox(Box2 target, Color color)
    {
        paint.ColorFilter = null;
        paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        var box = Enter(target);
        Canvas.DrawRect(box, paint);
        Leave();
    }

    /// <summary>
    /// Turns the canvas so that it lies along the widget's axes with its own pixels as unit and y downwards. Gives the
    /// box in that space, in which anything may be drawn until <see cref="Leave"/>.
    /// </summary>
    public SKRect Enter(Box2 box)
    {
        Canvas.Save();
        if (!IsUpright)
            Canvas.Concat(Axes());
        return AlongAxes(box);
    }

    public void Leave() => Canvas.Restore();

    /// <summary>For what moves by itself: the widget at hand is out of date from this moment of game time on.</summary>
    internal void WakeAt(double gameTime)
    {
        current.WakesAt = gameTime;
        Display.WakeAt(gameTime);
    }

    /// <summary>What a widget of this shape may touch on the canvas. Shadows reach over the shape, glyphs over their line.</summary>
    internal SKRect CoverOf(Box2 shape)
    {
        var box = Place.MapRect(new SKRect(shape.Left, shape.Bottom, shape.Right, shape.Top));
        return SKRect.Inflate(box, Clipping.Margin * PixelsPerUnit, Clipping.Margin * PixelsPerUnit);
    }

    internal void Stand(Widget widget, in Matrix4x4 toWorld, in View view)
    {
        float k = view.Scale;
        Place = new SKMatrix(
            k * toWorld.M11, k * toWorld.M21, view.OriginX + k * toWorld.M41,
            -k * toWorld.M12, -k * toWorld.M22, view.OriginY - k * toWorld.M42,
            0, 0, 1);
        IsUpright = toWorld is { M12: 0, M21: 0, M11: >= 0, M22: >= 0 };
        current = widget;
    }

    /// <summary>From the space along the axes of a widget that isn't upright to the canvas.</summary>
    private SKMatrix Axes()
    {
        (float x, float y) = AxisLengths();
        return x == 0 || y == 0
            ? SKMatrix.Identity
            : new SKMatrix(Place.ScaleX / x, -Place.SkewX / y, Place.TransX, Place.SkewY / x, -Place.ScaleY / y, Place.TransY, 0, 0, 1);
    }

    private SKRect AlongAxes(Box2 box)
    {
        if (IsUpright)
            return Map(box);
        (float x, float y) = AxisLengths();
        return x == 0 || y == 0 ? SKRect.Empty : new SKRect(box.Left * x, -box.Top * y, box.Right * x, -box.Bottom * y);
    }

    private (float X, float Y) AxisLengths() => IsUpright
        ? (Place.ScaleX, -Place.ScaleY)
        : (MathF.Sqrt(Place.ScaleX * Place.ScaleX + Place.SkewY * Place.SkewY), MathF.Sqrt(Place.SkewX * Place.SkewX + Place.ScaleY * Place.ScaleY));

    private void SetPaint(float alpha, SKColorFilter? filter)
    {
        paint.ColorF = new SKColorF(1, 1, 1, alpha);
        paint.ColorFilter = filter;
        // Smoothing the edges costs ten times the picture, and only turned ones gain by it.
        paint.IsAntialias = !IsUpright;
    }

    /// <summary>How the world lies on the canvas for one camera.</summary>
    internal readonly record struct View(float Scale, float OriginX, float OriginY);
}
