using System.Globalization;

namespace Engine.Text;

/// <summary>
/// Numbers in texts are plain, in every language: "12450". Only fractions have the language's own mark, as in "0.5" and "0,5". Client and server
/// fill their texts with it.
/// </summary>
public static class Numerals
{
    /// <summary>What stands in a text for this value. A fraction loses the digits that only its storage adds.</summary>
    /// <param name="language">The text's; none for a number that stands alone.</param>
    public static string Write(object? value, string language = "") => value switch
    {
        float number => number.ToString("G7", CultureInfo.GetCultureInfo(language)),
        double number => number.ToString("G15", CultureInfo.GetCultureInfo(language)),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
