using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Snow that was shaped by hand: a ball, a heap that grows with its stars, or a field with a dent for each cell.</summary>
internal sealed class SnowPainter(SnowPainter.Shape shape) : Painter
{
    private const int FieldColumns = 12, FieldRows = 7;
    private static readonly SKColor
        Light = SKColor.Parse("FFFFFF"), Body = SKColor.Parse("D6E6FA"), Shade = SKColor.Parse("7F9BD0"), Line = SKColor.Parse("33467C");

    public enum Shape { Ball, Heap, Field }

    protected override SKSizeI UsualSize => shape switch
    {
        Shape.Ball => new(40, 40),
        Shape.Heap => new(64, 64),
        _ => new(780, 455),
    };

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        switch (shape)
        {
            case Shape.Ball:
                DrawBall(canvas, new(size.Width / 2, size.Height / 2), size.Width * 0.44f);
                break;
            case Shape.Heap:
                DrawHeap(canvas, size, Math.Clamp(subject.Look.Stars, 1, 3) + 1);
                break;
            default:
                DrawField(canvas, size, new Random(subject.Seed));
                break;
        }
    }

    private static void DrawBall(SKCanvas canvas, SKPoint middle, float radius)
    {
        using (var line = Brush.Solid(Line))
            canvas.DrawCircle(middle, radius, line);
        using (var body = Brush.Radial(middle.X - radius * 0.35f, middle.Y - radius * 0.4f, radius * 1.5f, Light, Body, Shade))
            canvas.DrawCircle(middle, radius * 0.9f, body);
        using var crumb = Brush.Solid(Shade.Fade(0.35f));
        canvas.DrawOval(middle.X + radius * 0.3f, middle.Y + radius * 0.1f, radius * 0.16f, radius * 0.1f, crumb);
        canvas.DrawOval(middle.X - radius * 0.15f, middle.Y + radius * 0.42f, radius * 0.14f, radius * 0.08f, crumb);
    }

    /// <summary>Balls piled up on a drift, a row more than the heap has stars.</summary>
    private static void DrawHeap(SKCanvas canvas, SKSize size, int rows)
    {
        float radius = size.Width * (rows == 2 ? 0.21f : rows == 3 ? 0.165f : 0.132f);
        float foot = size.Height * 0.86f;
        using (var shadow = Brush.Solid(Line.Fade(0.35f)).Blur(size.Width * 0.04f))
            canvas.DrawOval(size.Width / 2, foot, size.Width * 0.46f, size.Height * 0.09f, shadow);
        for (int row = 0; row < rows; row++)
        {
            int balls = rows - row;
            for (int i = 0; i < balls; i++)
                DrawBall(canvas, new(size.Width / 2 + (i - (balls - 1) / 2f) * radius * 1.75f, foot - radius * (0.85f + 1.5f * row)), radius);
        }

        using var drift = Brush.Down(foot - size.Height * 0.1f, foot + size.Height * 0.08f, Light, Body);
        canvas.DrawOval(size.Width / 2, foot + size.Height * 0.01f, size.Width * 0.45f, size.Height * 0.075f, drift);
    }

    private static void DrawField(SKCanvas canvas, SKSize size, Random chance)
    {
        float cell = size.Width / FieldColumns;
        using var lit = Brush.Solid(Light.Fade(0.30f)).Blur(cell * 0.05f);
        using var dent = Brush.Solid(Line.Fade(0.17f)).Blur(cell * 0.06f);
        for (int i = 0; i < FieldColumns * FieldRows; i++)
        {
            float x = (i % FieldColumns + 0.5f) * cell + cell * 0.06f * (chance.NextSingle() - 0.5f);
            float y = (i / FieldColumns + 0.62f) * size.Height / FieldRows;
            float width = cell * (0.36f + 0.05f * chance.NextSingle());
            canvas.DrawOval(x, y + cell * 0.05f, width, cell * 0.22f, lit);
            canvas.DrawOval(x, y, width, cell * 0.2f, dent);
        }
    }
}
