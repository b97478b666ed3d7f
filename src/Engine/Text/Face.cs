using SkiaSharp;

namespace Engine.Text;

/// <summary>A typeface, ready to be measured and drawn at any size.</summary>
internal sealed class Face
{
    private readonly SKFont exact;
    private readonly SKFont drawn;
    private readonly Lazy<Dictionary<ushort, ushort>> figures;
    private readonly float scale;

    /// <param name="scale">What the font size is multiplied by, for typefaces with small letters.</param>
    public Face(SKTypeface typeface, float scale = 1)
    {
        Typeface = typeface;
        this.scale = scale;
        figures = new(() => LiningFigures.Of(typeface));
        exact = new SKFont(typeface, Math.Max(typeface.UnitsPerEm, 16))
        {
            Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None,
        };
        drawn = new SKFont(typeface) { Subpixel = true, Hinting = SKFontHinting.Slight, Edging = SKFontEdging.Antialias };
        float capitals = exact.Metrics.CapHeight / exact.Size;
        CapHeight = (capitals is > 0.3f and < 1.2f ? capitals : 0.7f) * scale;
    }

    public SKTypeface Typeface { get; }

    /// <summary>The height of capitals as a part of the font size.</summary>
    public float CapHeight { get; }

    public bool Has(int character) => exact.ContainsGlyph(character);

    public ushort Find(int character)
    {
        ushort glyph = exact.GetGlyph(character);
        return character is >= '0' and <= '9' ? figures.Value.GetValueOrDefault(glyph, glyph) : glyph;
    }

    /// <summary>The width of a glyph as a part of the font size.</summary>
    public float WidthOf(ushort glyph)
    {
        Span<float> width = stackalloc float[1];
        exact.GetGlyphWidths([glyph], width, []);
        return width[0] / exact.Size * scale;
    }

    /// <summary>The font for drawing; good until the next call.</summary>
    public SKFont At(float size, float stretch)
    {
        drawn.Size = size * scale;
        drawn.ScaleX = stretch;
        return drawn;
    }
}
