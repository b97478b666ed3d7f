using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>The colours of someone's clothes.</summary>
/// <param name="Cloth">That of their card.</param>
/// <param name="Second">Of linings, lapels and sashes, well apart from the first.</param>
/// <param name="Trim">Of borders and buttons.</param>
internal sealed record Outfit(SKColor Cloth, SKColor Second, SKColor Trim)
{
    private static readonly Dictionary<string, SKColor> Dyes = new()
    {
        ["pine"] = SKColor.Parse("2C6A54"), ["navy"] = SKColor.Parse("284A84"), ["wine"] = SKColor.Parse("84263E"),
        ["plum"] = SKColor.Parse("5A387E"), ["teal"] = SKColor.Parse("1E6676"), ["amber"] = SKColor.Parse("A8622A"),
        ["coal"] = SKColor.Parse("3C3650"), ["sky"] = SKColor.Parse("5F96CC"), ["moss"] = SKColor.Parse("76863A"), ["linen"] = Linen,
    };

    /// <summary>What those wear whose line names no lining.</summary>
    private static readonly SKColor[] Usual = [.. Dyes.Values.Take(6)];

    public static bool HasDye(string name) => Dyes.ContainsKey(name);

    public static Outfit Of(Person person, SKColor cloth)
    {
        // Whoever is of stone or gold is so from head to foot.
        if (person.Has("marble") || person.Has("gilded"))
            return new(cloth, cloth.Mix(Shade, 0.4f), cloth.Mix(SKColors.White, 0.35f));
        var second = person.Lining is { } dye ? Dyes[dye]
            : Enumerable.Range(0, Usual.Length).Select(i => Usual[(person.Taste + i) % Usual.Length])
                .FirstOrDefault(dye => IsApart(dye, cloth) && IsApart(dye, person.Skin), Linen);
        return new(cloth, second, IsApart(Gold, cloth) ? Gold : Linen);
    }

    private static bool IsApart(SKColor one, SKColor other)
    {
        int red = one.Red - other.Red, green = one.Green - other.Green, blue = one.Blue - other.Blue;
        return red * red + green * green + blue * blue > 120 * 120;
    }
}
