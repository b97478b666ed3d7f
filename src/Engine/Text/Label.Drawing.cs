using System.Numerics;
using SkiaSharp;

namespace Engine.Text;

public partial class Label
{
    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKPaint OutlinePaint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    private static readonly SKPaint FadingPaint = new();

    [Copied] private Color outlineColor = Color.Black;
    [Copied] private float outlineWidth;

    public Color OutlineColor { get => outlineColor; set => Set(ref outlineColor, value); }

    /// <summary>How far the outline reaches beyond the letters, in virtual pixels; 0 for none.</summary>
    public float OutlineWidth { get => outlineWidth; set => Set(ref outlineWidth, value); }

    protected internal override void Draw(Painter painter)
    {
        if (LocalScale.Y == 0 || (text.Length == 0 && Editing == null))
            return;
        var tint = painter.TintOf(this);
        Editing?.Begin(painter, tint);
        DrawText(painter, tint);
        Editing?.End(painter, tint);
    }

    private void DrawText(Painter painter, Color tint)
    {
        var place = painter.Place;
        float size = MathF.Sqrt(place.SkewX * place.SkewX + place.ScaleY * place.ScaleY);
        if (size < 0.5f)
            return;
        float pixel = size / MathF.Abs(LocalScale.Y);
        var lines = Layout;
        var shape = Shape;
        var scrolled = Editing?.Scrolled ?? Vector2.Zero;
        float left = shape.Left - scrolled.X;
        float top = shape.Top + scrolled.Y;
        if (painter.IsUpright)
        {
            print.Make(lines, marked, size, place.ScaleX / size);
            // Letters are sharp only on whole pixels; sideways they are placed to a quarter of one.
            float baseline = MathF.Round(place.TransY + top * place.ScaleY + lines.Baseline * size);
            DrawLetters(painter.Canvas, place.TransX + left * place.ScaleX, baseline, pixel, tint);
            return;
        }

        print.Make(lines, marked, size, 1f);
        painter.Canvas.Save();
        painter.Canvas.Concat(place);
        painter.Canvas.Translate(left, top);
        painter.Canvas.Scale(1 / size, -1 / size);
        DrawLetters(painter.Canvas, 0, lines.Baseline * size, pixel, tint);
        painter.Canvas.Restore();
    }

    private void DrawLetters(SKCanvas canvas, float x, float y, float pixel, Color tint)
    {
        bool hasOutline = outlineWidth > 0 && outlineColor.A > 0;
        // Faded as a whole, or the outline would shine through the letters.
        bool isLayered = tint.A < 1 && hasOutline;
        if (isLayered)
        {
            FadingPaint.ColorF = new SKColorF(1, 1, 1, tint.A);
            canvas.SaveLayer(Reach(x, y, pixel), FadingPaint);
            tint = tint.WithAlpha(1);
        }

        if (hasOutline)
        {
            OutlinePaint.StrokeWidth = StrokeWidth(pixel);
            print.DrawPlain(canvas, x, y, outlineColor, OutlinePaint);
        }

        print.Draw(canvas, x, y, tint, Paint);
        if (isLayered)
            canvas.Restore();
    }

    // Letters that were printed smaller to fit would drown in the whole width.
    private float StrokeWidth(float pixel) => outlineWidth * 2 * pixel * layout.Shrinking;

    /// <summary>All that the letters and their outline can touch.</summary>
    private SKRect Reach(float x, float y, float pixel)
    {
        float size = pixel * MathF.Abs(LocalScale.Y);
        float margin = size + outlineWidth * pixel;
        var extent = layout.Size * size;
        return new SKRect(
            x - margin, y - margin, x + extent.X * MathF.Max(1, MathF.Abs(LocalScale.X / LocalScale.Y)) + margin, y + extent.Y + margin);
    }
}
