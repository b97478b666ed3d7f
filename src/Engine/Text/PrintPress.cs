using SkiaSharp;

namespace Engine.Text;

/// <summary>Gathers letters into parts of one colour, each made of runs of one typeface.</summary>
internal ref struct PrintPress(List<PrintPart> parts, float size, float stretch)
{
    private static readonly SKTextBlobBuilder Builder = new();
    private static ushort[] glyphs = new ushort[64];
    private static SKPoint[] points = new SKPoint[64];

    private Face? face;
    private Color? color;
    private int count;
    private bool hasRuns;

    public Color? Color
    {
        readonly get => color;
        set
        {
            if (color == value)
                return;
            EndPart();
            color = value;
        }
    }

    public void Add(in Glyph glyph, float x, float y)
    {
        if (face != glyph.Face)
            EndRun();
        face = glyph.Face;
        if (count == glyphs.Length)
        {
            Array.Resize(ref glyphs, count * 2);
            Array.Resize(ref points, count * 2);
        }

        glyphs[count] = glyph.Id;
        points[count] = new SKPoint(x, y);
        count++;
    }

    public void EndPart()
    {
        EndRun();
        if (hasRuns && Builder.Build() is { } blob)
            parts.Add(new PrintPart(blob, color));
        hasRuns = false;
    }

    private void EndRun()
    {
        if (count == 0)
            return;
        Builder.AddPositionedRun(glyphs.AsSpan(0, count), face!.At(size, stretch), points.AsSpan(0, count));
        count = 0;
        hasRuns = true;
    }
}
