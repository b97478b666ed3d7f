using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>The water before a ship on a card.</summary>
internal static class CardWaves
{
    /// <param name="level">Where the ship floats.</param>
    public static void Draw(SKCanvas canvas, SKSize size, float level, float hue)
    {
        const int Rows = 5;
        float reach = size.Width * 0.085f;
        for (int row = 0; row < Rows; row++)
        {
            float
                y = level - reach * 0.55f + row * row * reach * 0.32f, length = reach * (1.3f + 0.5f * row),
                rise = reach * (0.13f + 0.05f * row), shift = row * 0.37f % 1 * length;
            using var builder = new SKPathBuilder();
            builder.MoveTo(-length, size.Height);
            builder.LineTo(-length, y);
            // Each wave is hollow, and its crest leans.
            for (float x = -length + shift; x < size.Width + length; x += length)
                builder.QuadTo(x - length * 0.35f, y + rise, x, y - rise * 0.5f);
            builder.LineTo(size.Width + length * 2, size.Height);
            using var wave = builder.Detach();
            float depth = (float)row / Rows;
            using (var water = Brush.Down(
                y - rise, y + reach * 1.6f, Colours.Of(hue, 0.50f - 0.22f * depth, 0.36f), Colours.Of(hue, 0.28f - 0.14f * depth, 0.34f)))
                canvas.DrawPath(wave, water);
            using var foam = Brush.Solid(SKColors.White.Fade(0.45f - 0.25f * depth)).Line(MathF.Max(1, reach * 0.045f));
            canvas.DrawPath(wave, foam);
        }
    }
}
