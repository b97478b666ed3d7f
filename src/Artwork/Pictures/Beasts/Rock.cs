using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Blocks of stone or ice, whose facets catch the light by turns.</summary>
internal static class Rock
{
    public static void Add(Layers layers, SKColor colour, params SKPoint[] corners)
    {
        layers.Add(Polygon.Of(corners), colour);
        var middle = new SKPoint(corners.Average(p => p.X) - 2, corners.Average(p => p.Y) - 3);
        using SKPathBuilder light = new(), dark = new();
        for (int i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            // Turned to the upper left or away from it.
            float lit = middle.X + middle.Y - (from.X + to.X + from.Y + to.Y) / 2;
            if (MathF.Abs(lit) > 4)
                (lit > 0 ? light : dark).AddPoly([from, to, middle], true);
        }

        layers.Tint(light.Detach(), SKColors.White.Fade(0.26f));
        layers.Tint(dark.Detach(), Dusk.Fade(0.22f));
    }
}
