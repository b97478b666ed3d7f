using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Snow that was shaped by hand: a ball, a heap that grows with its stars, or a field of trodden cells behind a wall of blocks with lanterns.
/// </summary>
internal sealed class SnowPainter(SnowPainter.Shape shape) : Painter
{
    private const int FieldColumns = 12, FieldRows = 7;

    /// <summary>Of a cell, and of the room for the wall at the sides and above and below.</summary>
    private const float Cell = 65, Aside = 36, Above = 18;

    private static readonly SKColor
        Light = SKColor.Parse("FFFFFF"), Body = SKColor.Parse("D6E6FA"), Shade = SKColor.Parse("7F9BD0"), Line = SKColor.Parse("33467C");
    private static readonly SKColor Dusk = SKColor.Parse("A9B9DF"), Fire = SKColor.Parse("FFB84A");

    public enum Shape { Ball, Heap, Field }

    protected override SKSizeI UsualSize => shape switch
    {
        Shape.Ball => new(40, 40),
        Shape.Heap => new(64, 64),
        _ => new((int)(FieldColumns * Cell + 2 * Aside), (int)(FieldRows * Cell + 2 * Above)),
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
        var board = SKRect.Create(Aside, Above, FieldColumns * Cell, FieldRows * Cell);
        canvas.Scale(size.Width / (board.Right + Aside), size.Height / (board.Bottom + Above));
        using (var ground = Brush.Down(board.Top, board.Bottom, Dusk, Body.Mix(Dusk, 0.45f), Body.Mix(Dusk, 0.1f)).Blur(7))
            canvas.DrawRoundRect(SKRect.Inflate(board, 8, 2), 24, 24, ground);
        for (int i = 0; i < FieldColumns * FieldRows; i++)
            DrawCell(canvas, chance, new(board.Left + (i % FieldColumns + 0.5f) * Cell, board.Top + (i / FieldColumns + 0.56f) * Cell));

        var (left, right, top, bottom) = (board.Left - 16, board.Right + 16, board.Top + 24, board.Bottom);
        SKPoint[] lanterns = [new(left, top), new(right, top), new(left, bottom), new(right, bottom)];
        canvas.Save();
        canvas.ClipRect(board);
        canvas.SaveLayer();
        foreach (var lantern in lanterns)
            Pictures.Light.Glow(canvas, lantern, 190, Fire.Fade(0.55f), 0.8f);
        // No wall ends their light below.
        using (var end = Brush.Down(board.Bottom - Cell, board.Bottom, SKColors.Black, SKColors.Black.Fade(0)).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(end);
        canvas.Restore();
        canvas.Restore();
        DrawWall(canvas, chance, board);
        foreach (var foot in lanterns)
        {
            Pictures.Light.Glow(canvas, foot - new SKPoint(0, 14), 20, Fire.Fade(0.8f));
            using var lantern = new Figure("old-lantern", SKRect.Create(foot.X - 15, foot.Y - 32, 30, 34));
            lantern.Draw(canvas, Tone.Find("gold")!);
        }
    }

    /// <summary>Trodden down, so that its far edge lies in the shade and snow is heaped up at its near one.</summary>
    private static void DrawCell(SKCanvas canvas, Random chance, SKPoint middle)
    {
        const int Corners = 12;
        // Nearly as square as the cell
        using var hollow = Curves.Closed([.. Enumerable.Range(0, Corners).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Corners);
            float far = (26 + 3.4f * chance.NextSingle()) / MathF.Cbrt(MathF.Pow(MathF.Abs(sine), 3) + MathF.Pow(MathF.Abs(cosine), 3));
            return new SKPoint(sine * far, cosine * far * 0.88f);
        })]);
        using SKPaint
            heap = Brush.Solid(Light.Mix(Body, 0.3f)), dent = Brush.Solid(Shade.Mix(Dusk, 0.4f)),
            floor = Brush.Down(-26, 26, Dusk.Mix(Shade, 0.15f), Body.Mix(Dusk, 0.35f));
        foreach (var (paint, down, size) in (ReadOnlySpan<(SKPaint, float, float)>)[(heap, 2.4f, 1.02f), (dent, 0, 1), (floor, 1.8f, 0.95f)])
        {
            canvas.Save();
            canvas.Translate(middle.X, middle.Y + down);
            canvas.Scale(size);
            canvas.DrawPath(hollow, paint);
            canvas.Restore();
        }
    }

    /// <summary>Blocks of snow around the field but for its lower side, from where balls fly.</summary>
    private static void DrawWall(SKCanvas canvas, Random chance, SKRect board)
    {
        for (float x = board.Left - 34; x < board.Right + 20;)
        {
            float wide = 30 + 22 * chance.NextSingle();
            Block(x, board.Top - 14 - 3 * chance.NextSingle(), MathF.Min(wide, board.Right + 34 - x), 17);
            x += wide;
        }

        foreach (float left in (ReadOnlySpan<float>)[board.Left - 34, board.Right + 4])
        {
            for (float y = board.Top + 2; y < board.Bottom - 4;)
            {
                float tall = MathF.Min(20 + 14 * chance.NextSingle(), board.Bottom + 6 - y);
                Block(left + 5 * chance.NextSingle(), y, 24 + 4 * chance.NextSingle(), tall);
                y += tall;
            }
        }

        void Block(float x, float y, float wide, float tall)
        {
            var block = SKRect.Create(x + 1, y + 1, wide - 2, tall - 2);
            using SKPaint line = Brush.Solid(Line).Line(2.4f), face = Brush.Down(y, y + tall, Light.Mix(Body, 0.4f), Body.Mix(Dusk, 0.4f), Shade);
            canvas.DrawRoundRect(block, 7, 7, line);
            canvas.DrawRoundRect(block, 7, 7, face);
        }
    }
}
