using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A frame of gold pearls on a band around woven cloth. Its edges and its centre go on without a seam when they are repeated.</summary>
internal sealed class ChainFramePainter : Painter
{
    /// <summary>From pearl to pearl, and from thread to thread.</summary>
    private const int Step = 24;
    private const int Side = Step * 4;

    public override Borders BordersOf(Look look) => Borders.All(Step);

    protected override SKSizeI UsualSize => new(Side, Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var band = SKRect.Create(Step / 2f, Step / 2f, Side - Step, Side - Step);
        using (var cloth = Brush.Solid(SKColor.Parse("241A3C")))
            canvas.DrawRect(band, cloth);
        PaintThreads(canvas, band);
        using (var edge = Brush.Solid(SKColor.Parse("5A3A12")).Line(8))
            canvas.DrawRect(band, edge);
        using (var gold = Brush.Solid(SKColor.Parse("C08A38")).Line(5))
            canvas.DrawRect(band, gold);

        var corner = subject.Tone("violet");
        for (int i = 0; i < 4; i++)
        {
            for (int k = 0; k < 4; k++)
            {
                bool isCorner = i is 0 or 3 && k is 0 or 3;
                if (isCorner)
                    PaintPearl(canvas, i, k, 9.5f, corner.Light, corner.Base);
                else if (i is 0 or 3 || k is 0 or 3)
                    PaintPearl(canvas, i, k, 6, SKColor.Parse("FFE9A0"), SKColor.Parse("B07A2C"));
            }
        }
    }

    private static void PaintThreads(SKCanvas canvas, SKRect cloth)
    {
        using var thread = Brush.Solid(SKColor.Parse("8D7BB8").Fade(0.22f)).Line(1.5f);
        canvas.Save();
        canvas.ClipRect(cloth);
        for (int start = -Side; start < Side; start += Step)
        {
            canvas.DrawLine(start, 0, start + Side, Side, thread);
            canvas.DrawLine(start, Side, start + Side, 0, thread);
        }

        canvas.Restore();
    }

    private static void PaintPearl(SKCanvas canvas, int column, int row, float radius, SKColor light, SKColor dark)
    {
        float x = (column + 0.5f) * Step;
        float y = (row + 0.5f) * Step;
        using var edge = Brush.Solid(SKColor.Parse("2A1808"));
        canvas.DrawCircle(x, y, radius + 1.5f, edge);
        using var body = Brush.Radial(x - radius / 3, y - radius / 3, radius * 1.4f, light, dark);
        canvas.DrawCircle(x, y, radius, body);
    }
}
