using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>What clothes and things are made of, whoever has them, the shade on skin and that on all else.</summary>
internal static class Palette
{
    public static readonly SKColor
        Gold = SKColor.Parse("E3A93C"), Steel = SKColor.Parse("A3B1C6"), Mail = SKColor.Parse("6C7690"), Iron = SKColor.Parse("5E6678");
    public static readonly SKColor
        Leather = SKColor.Parse("7A4C36"), Wood = SKColor.Parse("94623A"), Straw = SKColor.Parse("D8B45A"), Linen = SKColor.Parse("EFE3D2");
    public static readonly SKColor
        Red = SKColor.Parse("C23A3A"), Horn = SKColor.Parse("E8D9B6"), Fur = SKColor.Parse("E8D8C0"),
        Shade = SKColor.Parse("5A2038"), Dusk = SKColor.Parse("2A1040");
}
