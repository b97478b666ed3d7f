using System.Runtime.InteropServices;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Large gold lettering, as for a level-up or a victory.</summary>
internal sealed class TitlePainter : Painter
{
    protected override SKSizeI UsualSize => new(480, 96);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        string text = subject.Look.Text ?? NameReader.Title(subject.Name);
        var tone = subject.Tone("gold");
        using var font = new SKFont(subject.Typeface, size.Height * 0.72f) { Edging = SKFontEdging.Antialias };
        ushort[] letters = Letters(font, text);
        float width = font.MeasureText(letters);
        float room = size.Width - size.Height * 0.24f;
        if (width > room)
            font.Size *= room / width;

        using var shape = font.GetTextPath(MemoryMarshal.AsBytes<ushort>(letters), SKTextEncoding.GlyphId, SKPoint.Empty);
        if (shape.IsEmpty)
            return;

        var bounds = shape.TightBounds;
        canvas.Translate(size.Width / 2 - bounds.MidX, size.Height / 2 - bounds.MidY);
        Relief.Glow(canvas, shape, tone.Base.Fade(0.5f), font.Size * 0.12f);
        Relief.Draw(canvas, shape, tone, font.Size * 1.3f);
    }

    /// <summary>Among capitals, figures stand as high as they do.</summary>
    private static ushort[] Letters(SKFont font, string text)
    {
        var figures = LiningFigures.Of(font.Typeface);
        return [.. font.GetGlyphs(text).Select(glyph => figures.GetValueOrDefault(glyph, glyph))];
    }
}
