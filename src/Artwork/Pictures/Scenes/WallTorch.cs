using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A burning torch in an iron bracket on a wall.</summary>
internal static class WallTorch
{
    /// <summary>What torches and lamps on walls shed on the stones around them.</summary>
    public static readonly SKColor Shine = SKColor.Parse("FFB050");

    private static readonly SKColor Ink = SKColor.Parse("17101C"), Iron = SKColor.Parse("4E5468");

    /// <param name="flame">Its middle.</param>
    /// <param name="size">Half its height; the whole torch is 3.6 times as high.</param>
    public static void Draw(SKCanvas canvas, SKPoint flame, float size)
    {
        var grip = flame + new SKPoint(0, size * 1.45f);
        DrawIron(canvas, grip, size * 0.34f, size * 0.72f);
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
        {
            using var nail = Brush.Solid(Iron.Mix(SKColors.White, 0.5f));
            canvas.DrawCircle(grip.X, grip.Y + end * size * 0.55f, size * 0.08f, nail);
        }

        using (var torch = new Figure("primitive-torch", SKRect.Create(flame.X - size * 1.3f, flame.Y - size * 1.2f, size * 2.6f, size * 3.6f), -45))
            torch.Draw(canvas, Tone.Find("fire")!);
        DrawIron(canvas, grip - new SKPoint(0, size * 0.2f), size * 0.42f, size * 0.11f);
        DrawIron(canvas, grip + new SKPoint(0, size * 0.3f), size * 0.36f, size * 0.09f);
    }

    /// <summary>A piece around a middle, which the flame lights up from above.</summary>
    private static void DrawIron(SKCanvas canvas, SKPoint middle, float across, float down)
    {
        var area = new SKRect(middle.X - across, middle.Y - down, middle.X + across, middle.Y + down);
        float round = MathF.Min(across, down) * 0.5f;
        using (var ink = Brush.Solid(Ink).Line(across * 0.35f))
            canvas.DrawRoundRect(area, round, round, ink);
        using var fill = Brush.Down(area.Top, area.Bottom, Iron.Mix(SKColor.Parse("FFC070"), 0.6f), Iron, Iron.Mix(Ink, 0.4f));
        canvas.DrawRoundRect(area, round, round, fill);
    }
}
