using SkiaSharp;

namespace Engine.Text;

/// <summary>Neighbouring letters of one colour, ready for the canvas; without a colour they take the label's own.</summary>
internal readonly record struct PrintPart(SKTextBlob Blob, Color? Color);

/// <summary>
/// A laid-out text made ready for the canvas at one size: drawing it again costs next to nothing. Its origin is the
/// start of the first line's baseline.
/// </summary>
internal sealed class TextPrint
{
    private readonly List<PrintPart> parts = [];
    private float size;
    private float stretch;

    /// <summary>Prepares the text for a font size in canvas pixels, unless it stands ready.</summary>
    public void Make(TextLayout layout, IReadOnlyList<ColorMark> colors, float newSize, float newStretch)
    {
        if (size == newSize && stretch == newStretch)
            return;
        Clear();
        size = newSize;
        stretch = newStretch;
        var press = new PrintPress(parts, size * layout.Shrinking, stretch);
        int mark = 0;
        ReadOnlySpan<TextLine> lines = layout.Lines;
        for (int line = 0; line < lines.Length; line++)
        {
            // Each line stands on whole pixels, or its letters would be blurred.
            float y = MathF.Round(line * layout.Step * size);
            foreach (Letter letter in layout.Letters[lines[line].Start..lines[line].ShownEnd])
            {
                while (mark < colors.Count && colors[mark].Start <= letter.Index)
                    press.Color = colors[mark++].Color;
                if (letter.Character != ' ')
                    press.Add(letter.Glyph, letter.X * size * stretch, y);
            }
        }

        press.EndPart();
    }

    /// <summary>Draws the text in the colours of its marks, elsewhere in the given one.</summary>
    public void Draw(SKCanvas canvas, float x, float y, Color color, SKPaint paint)
    {
        foreach (PrintPart part in parts)
            Draw(canvas, part.Blob, x, y, (part.Color ?? color).WithAlpha(color.A), paint);
    }

    /// <summary>Draws the whole text in one colour.</summary>
    public void DrawPlain(SKCanvas canvas, float x, float y, Color color, SKPaint paint)
    {
        foreach (PrintPart part in parts)
            Draw(canvas, part.Blob, x, y, color, paint);
    }

    public void Clear()
    {
        foreach (PrintPart part in parts)
            part.Blob.Dispose();
        parts.Clear();
        size = 0;
    }

    private static void Draw(SKCanvas canvas, SKTextBlob blob, float x, float y, Color color, SKPaint paint)
    {
        paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        canvas.DrawText(blob, x, y, paint);
    }
}
