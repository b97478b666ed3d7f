using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>The colours of someone's clothes.</summary>
/// <param name="Cloth">That of their card.</param>
/// <param name="Second">Of linings, lapels and sashes, well apart from the first.</param>
/// <param name="Trim">Of borders and buttons.</param>
internal sealed record Outfit(SKColor Cloth, SKColor Second, SKColor Trim)
{
    private static readonly SKColor[] Dyes = [.. new[] { "2C6A54", "284A84", "84263E", "5A387E", "1E6676", "A8622A" }.Select(SKColor.Parse)];

    public static Outfit Of(Person person, SKColor cloth)
    {
        // Whoever is of stone or gold is so from head to foot.
        if (person.Has("marble") || person.Has("gilded"))
            return new(cloth, cloth.Mix(Shade, 0.4f), cloth.Mix(SKColors.White, 0.35f));
        var second = Enumerable.Range(0, Dyes.Length).Select(i => Dyes[(person.Taste + i) % Dyes.Length]).FirstOrDefault(dye => IsApart(dye, cloth) && IsApart(dye, person.Skin), Linen);
        return new(cloth, second, IsApart(Gold, cloth) ? Gold : Linen);
    }

    private static bool IsApart(SKColor one, SKColor other)
    {
        int red = one.Red - other.Red, green = one.Green - other.Green, blue = one.Blue - other.Blue;
        return red * red + green * green + blue * blue > 120 * 120;
    }
}
