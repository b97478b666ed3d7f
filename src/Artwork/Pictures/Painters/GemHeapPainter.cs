using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A heap of as many cut stones as it has stars, before the thing that they came in.</summary>
internal sealed class GemHeapPainter : Painter
{
    private const float Side = 160, Floor = 150;

    /// <summary>From one stone to the next, in parts of its size.</summary>
    private const float Aside = 0.74f, Up = 0.5f;

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        int stones = Math.Max(1, subject.Look.Stars), rows = Enumerable.Range(1, stones).First(rows => rows * (rows + 1) / 2 >= stones);
        float stone = Side * 0.95f / (Aside * (rows - 1) + 1);
        if (subject.Look.Glyph is { } glyph)
        {
            using var vessel = new Depiction(glyph, SKRect.Create(12, 2, 136, 136), subject.Tone());
            vessel.Draw(canvas);
            stone = Side / 4;
        }

        using var gem = Picture(stone, canvas);
        var (chance, smooth) = (new Random(stones), new SKSamplingOptions(SKFilterMode.Linear));
        for (int row = rows - 1; row >= 0; row--)
        {
            float width = rows - 1 - row;
            for (int place = 0; place <= width; place++)
            {
                canvas.Save();
                canvas.Translate(Side / 2 + (place - width / 2) * stone * Aside, Floor - stone * (0.42f + Up * row));
                canvas.RotateDegrees(chance.Next(-24, 25));
                canvas.DrawImage(gem, SKRect.Create(-stone / 2, -stone / 2, stone, stone), smooth);
                canvas.Restore();
            }
        }
    }

    /// <summary>Painted once for all of the heap.</summary>
    private static SKImage Picture(float side, SKCanvas canvas)
    {
        int pixels = (int)MathF.Ceiling(side * Brushwork.ZoomOf(canvas));
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        GemPainter.Draw(surface.Canvas, pixels, Tone.Find("blue")!);
        return surface.Snapshot();
    }
}
