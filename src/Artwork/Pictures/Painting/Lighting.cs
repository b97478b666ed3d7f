using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>
/// The light in which a figure stands: from the upper left, from behind at the right, from the ground, and what reaches its shadows.
/// </summary>
internal readonly record struct Lighting(SKColor Key, SKColor Back, SKColor Ground, SKColor Shade)
{
    public static Lighting DayOn(Tone tone) => new(SKColor.Parse("FFF4E0"), SKColor.Parse("B8B0E0"), tone.Light, SKColor.Parse("7A6C94"));
}
