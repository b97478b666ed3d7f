using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>Colours that people, beasts and their things share.</summary>
internal static class Palette
{
    public static readonly SKColor
        Gold = SKColor.Parse("E3A93C"), Steel = SKColor.Parse("A3B1C6"), Mail = SKColor.Parse("6C7690"), Iron = SKColor.Parse("5E6678");
    public static readonly SKColor
        Leather = SKColor.Parse("7A4C36"), Wood = SKColor.Parse("94623A"), Straw = SKColor.Parse("D8B45A"), Linen = SKColor.Parse("EFE3D2");
    public static readonly SKColor
        Red = SKColor.Parse("C23A3A"), Horn = SKColor.Parse("E8D9B6"), Pelt = SKColor.Parse("E8D8C0");

    /// <summary>Mixed into human skin where it lies in the shade.</summary>
    public static readonly SKColor Shade = SKColor.Parse("5A2038");

    /// <summary>Mixed into all else that lies in the shade.</summary>
    public static readonly SKColor Dusk = SKColor.Parse("2A1040");

    /// <summary>The darkest of all: pupils, nostrils, open mouths.</summary>
    public static readonly SKColor Ink = SKColor.Parse("1C0F1E");
}
