using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Rows of scales on a skin.</summary>
internal static class Scales
{
    private static readonly SKColor Shade = SKColor.Parse("2A1040");

    /// <summary>Lays them on the piece that was added last.</summary>
    public static void Lay(Layers layers, SKRect area, float size, float strength = 1)
    {
        using SKPathBuilder dark = new(), light = new();
        int row = 0;
        for (float y = area.Top; y < area.Bottom; y += size * 0.72f, row++)
            for (float x = area.Left + row % 2 * size * 0.5f; x < area.Right; x += size)
            {
                Crescent(dark, x, y, size, 0.28f);
                Crescent(light, x, y - size * 0.16f, size * 0.8f, 0.2f);
            }

        layers.Tint(dark.Detach(), Shade.Fade(0.34f * strength));
        layers.Tint(light.Detach(), SKColors.White.Fade(0.16f * strength));
    }

    private static void Crescent(SKPathBuilder path, float x, float y, float size, float thick)
    {
        path.MoveTo(x - size / 2, y);
        path.QuadTo(x, y + size * 1.1f, x + size / 2, y);
        path.QuadTo(x, y + size * (1.1f - thick * 2), x - size / 2, y);
        path.Close();
    }
}
