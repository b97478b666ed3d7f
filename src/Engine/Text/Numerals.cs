using System.Globalization;

namespace Engine.Text;

/// <summary>Numbers in texts are plain, in every language: "12450", "0.5". Client and server fill their texts with it.</summary>
public static class Numerals
{
    /// <summary>What stands in a text for this value. A fraction loses the digits that only its storage adds.</summary>
    public static string Write(object? value) => value switch
    {
        float number => number.ToString("G7", CultureInfo.InvariantCulture),
        double number => number.ToString("G15", CultureInfo.InvariantCulture),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
