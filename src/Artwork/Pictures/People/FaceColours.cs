using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>The colours of a face, whether it is seen from the front or from its side.</summary>
internal static class FaceColours
{
    /// <summary>Lashes and pupils, the line of the mouth, brows, and the shaded and the lit part of an eyeball.</summary>
    public static readonly SKColor
        Lashes = SKColor.Parse("24121F"), MouthLine = SKColor.Parse("3E0F20"), Brows = SKColor.Parse("1A0C1E"),
        EyeShade = SKColor.Parse("C6B4C8"), EyeWhite = SKColor.Parse("FFFBF5");

    /// <summary>Mixed into skin: the red of ears, cheeks and lips, and the paint on lids.</summary>
    public static readonly SKColor
        Ears = SKColor.Parse("C04838"), Cheeks = SKColor.Parse("E0443C"), Lips = SKColor.Parse("C0404A"), LidPaint = SKColor.Parse("7A3C9C");

    public static readonly SKColor Earring = SKColor.Parse("F5C84C");
}
