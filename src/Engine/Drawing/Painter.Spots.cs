using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Many small copies of one picture, placed in virtual pixels around the widget's position.</summary>
public partial class Painter
{
    private SKImage? spot;
    private SKPoint spotOrigin;
    private Vector2 spotUnit;

    internal void BeginSpots(Texture texture, float largest, ref DrawnBefore before)
    {
        var origin = Enter(default);
        (float x, float y) = AxisLengths();
        var size = current.LocalScale;
        spotOrigin = origin.Location;
        spotUnit = size.X == 0 || size.Y == 0 ? Vector2.Zero : new Vector2(x / MathF.Abs(size.X), y / MathF.Abs(size.Y));
        float pixels = largest * spotUnit.Y;
        spot = pixels >= 1 ? FindTile(texture, pixels, pixels, ref before) : null;
    }

    /// <summary>The part of the canvas that a spot may touch, however it is turned.</summary>
    internal SKRect CoverOfSpot(Vector2 place, float size)
    {
        (float x, float y) = AxisLengths();
        var own = current.LocalScale;
        if (own.X == 0 || own.Y == 0)
            return SKRect.Empty;
        var middle = Place.MapPoint(place.X / own.X, place.Y / own.Y);
        float reach = size * MathF.Max(x / MathF.Abs(own.X), y / MathF.Abs(own.Y)) * 0.75f + 1;
        return new SKRect(middle.X - reach, middle.Y - reach, middle.X + reach, middle.Y + reach);
    }

    internal void DrawSpot(Vector2 place, float size, float turn, Color tint)
    {
        if (spot == null || size <= 0 || tint.A <= 0)
            return;
        // Few steps of colour, or each particle would need a filter of its own in every frame.
        const int steps = 0xF0F0F0;
        int color = Tints.Pack(tint);
        SetPaint(tint.A, Tints.Find((color & steps) == steps ? CopyKey.NoTint : color & steps, isGray: false));
        float x = spotOrigin.X + place.X * spotUnit.X;
        float y = spotOrigin.Y - place.Y * spotUnit.Y;
        float half = size * spotUnit.Y / 2;
        var box = new SKRect(x - half, y - half, x + half, y + half);
        if (turn == 0)
        {
            Canvas.DrawImage(spot, box, Stretched, paint);
            return;
        }

        Canvas.Save();
        Canvas.RotateDegrees(-turn, x, y);
        Canvas.DrawImage(spot, box, Stretched, paint);
        Canvas.Restore();
    }

    internal void EndSpots()
    {
        spot = null;
        Leave();
    }
}
