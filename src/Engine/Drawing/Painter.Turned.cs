using SkiaSharp;

namespace Engine.Drawing;

// Without a graphics card a turned picture costs several times an upright one, and a fallen squad's cards lie there to the battle's end.
public partial class Painter
{
    /// <summary>Draws a picture that isn't upright. One that lies still, in one colour, is kept as the canvas shows it.</summary>
    private void DrawTurned(Texture texture, Box2 shape, Box2 part, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        var lie = new Lie(Place, part);
        bool isStill = before.Lie == lie && before.Tint.WithAlpha(1) == tint.WithAlpha(1);
        if (!isStill || style.IsLitUp || !PutTurned(texture, shape, part, style, tint, ref before))
            DrawNow(texture, shape, part, style, tint, ref before);
        before = before with { Lie = lie, Tint = tint };
    }

    /// <summary>Says whether it could; what is larger than the screen isn't worth its memory.</summary>
    private bool PutTurned(Texture texture, Box2 shape, Box2 part, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        if (!TryMeasure(texture.Data, shape, style, tint, out var box, out var key, out _))
            return false;
        var cover = SKRectI.Ceiling(SKRect.Inflate(Axes().MapRect(box), 1, 1), outwards: true);
        key = key with { Width = cover.Width, Height = cover.Height, Lie = before.Lie };
        if (IsLargerThanScreen(key))
            return false;
        if ((texture.Find(key) ?? texture.Keep(key, DrawAlone(cover, texture, shape, part, style, tint, ref before))) is not { } copy)
            return false;
        SetPaint(tint.A, null);
        paint.IsAntialias = false;
        Canvas.DrawImage(copy, cover.Left, cover.Top, CopyMaker.Exact, paint);
        return true;
    }

    private SKImage DrawAlone(SKRectI cover, Texture texture, Box2 shape, Box2 part, in PictureStyle style, Color tint, ref DrawnBefore before)
    {
        using var surface = SKSurface.Create(new SKImageInfo(cover.Width, cover.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var canvas = Canvas;
        Canvas = surface.Canvas;
        try
        {
            Canvas.Translate(-cover.Left, -cover.Top);
            DrawNow(texture, shape, part, style, tint.WithAlpha(1), ref before);
        }
        finally
        {
            Canvas = canvas;
        }

        return surface.Snapshot();
    }
}
