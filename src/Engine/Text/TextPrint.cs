using SkiaSharp;

namespace Engine.Text;

/// <summary>Neighbouring letters of one colour, ready for the canvas; without a colour they take the label's own.</summary>
internal readonly record struct PrintPart(SKTextBlob Blob, Color? Color);

/// <summary>The line below a link, which shows that it can be tapped.</summary>
internal readonly record struct Underline(SKRect Box, Color? Color);

/// <summary>
/// A laid-out text made ready for the canvas at one size: drawing it again costs next to nothing. Its origin is the
/// start of the first line's baseline.
/// </summary>
internal sealed class TextPrint
{
    private readonly List<PrintPart> parts = [];
    private readonly List<Underline> underlines = [];
    private float size;
    private float stretch;

    /// <summary>Prepares the text for a font size in canvas pixels, unless it stands ready.</summary>
    public void Make(TextLayout layout, in MarkedText text, float newSize, float newStretch)
    {
        if (size == newSize && stretch == newStretch)
            return;
        Clear();
        size = newSize;
        stretch = newStretch;
        var press = new PrintPress(parts, size * layout.Shrinking, stretch);
        var colors = text.Colors;
        int mark = 0;
        var lines = layout.Lines;
        for (int line = 0; line < lines.Length; line++)
        {
            // Each line stands on whole pixels, or its letters would be blurred.
            float y = MathF.Round(line * layout.Step * size);
            foreach (var letter in layout.Letters[lines[line].Start..lines[line].ShownEnd])
            {
                while (mark < colors.Count && colors[mark].Start <= letter.Index)
                    press.Color = colors[mark++].Color;
                if (letter.Character != ' ')
                    press.Add(letter.Glyph, letter.X * size * stretch, y);
            }
        }

        press.EndPart();
        foreach (var link in text.Links)
            AddUnderline(layout, link, text.ColorAt(link.Start));
    }

    /// <summary>Draws the text in the colours of its marks, elsewhere in the given one.</summary>
    public void Draw(SKCanvas canvas, float x, float y, Color color, SKPaint paint)
    {
        foreach (var part in parts)
            Draw(canvas, part.Blob, x, y, Shade(part.Color, color), paint);
        foreach (var line in underlines)
        {
            paint.ColorF = ToPaint(Shade(line.Color, color));
            canvas.DrawRect(line.Box.Left + x, line.Box.Top + y, line.Box.Width, line.Box.Height, paint);
        }
    }

    /// <summary>Draws the whole text in one colour.</summary>
    public void DrawPlain(SKCanvas canvas, float x, float y, Color color, SKPaint paint)
    {
        foreach (var part in parts)
            Draw(canvas, part.Blob, x, y, color, paint);
    }

    public void Clear()
    {
        foreach (var part in parts)
            part.Blob.Dispose();
        parts.Clear();
        underlines.Clear();
        size = 0;
    }

    private void AddUnderline(TextLayout layout, in Link link, Color? color)
    {
        float thickness = MathF.Max(1, MathF.Round(size * layout.Shrinking / 16));
        for (int line = 0; line < layout.Lines.Length; line++)
        {
            (float from, float to) = layout.PartOn(line, link.Start, link.End);
            float y = MathF.Round(line * layout.Step * size) + thickness * 2;
            if (from < to)
                underlines.Add(new Underline(new SKRect(from * size * stretch, y, to * size * stretch, y + thickness), color));
        }
    }

    private static Color Shade(Color? mark, Color letters) =>
        mark is { } marked ? MarkShades.Of(marked, letters).WithAlpha(letters.A) : MarkShades.Of(letters);

    private static SKColorF ToPaint(Color color) => new(color.R, color.G, color.B, color.A);

    private static void Draw(SKCanvas canvas, SKTextBlob blob, float x, float y, Color color, SKPaint paint)
    {
        paint.ColorF = ToPaint(color);
        canvas.DrawText(blob, x, y, paint);
    }
}
