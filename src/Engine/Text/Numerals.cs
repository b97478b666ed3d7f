using System.Globalization;

namespace Engine.Text;

/// <summary>How a language writes numbers: "12,450.5" in English, "12.450,5" in German. Client and server fill their texts with it.</summary>
public sealed class Numerals(string thousands, string point)
{
    public static readonly Numerals English = new(",", ".");

    /// <summary>For texts with numbers of a form of their own, such as "0.##".</summary>
    public NumberFormatInfo Format { get; } = NumberFormatInfo.ReadOnly(new() { NumberGroupSeparator = thousands, NumberDecimalSeparator = point });

    public string Write(long number) => number.ToString("N0", Format);

    /// <summary>What stands in a text for this value.</summary>
    public string Write(object? value) => value is int or long or float or double or decimal
        ? ((IFormattable)value).ToString("#,0.#######", Format)
        : Convert.ToString(value, Format) ?? "";
}
