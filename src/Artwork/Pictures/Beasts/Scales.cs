using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Rows of scales or feathers on a skin.</summary>
internal static class Scales
{
    /// <summary>How far round the body they reach on either side, in degrees: there they are seen from the side, and so narrow.</summary>
    private const float Turn = 72;

    /// <summary>How much higher a row is at its ends than in its middle, as if one looked down on it a little, in sizes of a scale.</summary>
    private const float Sag = 1.9f;

    /// <summary>Lays them on the piece that was added last, around a body that fills the width of the area.</summary>
    public static void Lay(Layers layers, SKRect area, float size, float strength = 1)
    {
        using SKPathBuilder dark = new(), light = new();
        float half = area.Width / 2, round = Turn * MathF.PI / 180, reach = MathF.Sin(round);
        // As many as give them their size in the middle.
        int count = Math.Max(3, (int)MathF.Round(area.Width * round / reach / size));
        int row = 0;
        for (float level = area.Top; level < area.Bottom + size * Sag; level += size * 0.72f, row++)
        {
            for (int i = 0; i <= count; i++)
            {
                float angle = round * ((i + row % 2 * 0.5f) * 2 / count - 1), narrow = MathF.Cos(angle);
                float x = area.MidX + half * MathF.Sin(angle) / reach, high = size * (0.6f + 0.4f * narrow), y = level - size * Sag * (1 - narrow);
                Crescent(dark, x, y, size * narrow, high, 0.28f);
                Crescent(light, x, y - size * 0.16f, size * 0.8f * narrow, high * 0.8f, 0.2f);
            }
        }

        layers.Tint(dark.Detach(), Dusk.Fade(0.34f * strength));
        layers.Tint(light.Detach(), SKColors.White.Fade(0.16f * strength));
    }

    private static void Crescent(SKPathBuilder path, float x, float y, float wide, float high, float thick)
    {
        path.MoveTo(x - wide / 2, y);
        path.QuadTo(x, y + high * 1.1f, x + wide / 2, y);
        path.QuadTo(x, y + high * (1.1f - thick * 2), x - wide / 2, y);
        path.Close();
    }
}
