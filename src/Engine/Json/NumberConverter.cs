using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads numbers, also written as texts. A fraction is cut off where a whole number is wanted.</summary>
internal sealed class NumberConverter<T>(NumberStyles style) : Converter<T>
    where T : struct, INumber<T>
{
    private const int LongestNumber = 64;

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T value)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.Number:
                return TryParse(reader.ValueSpan, out value);

            case JsonTokenType.String or JsonTokenType.PropertyName when reader.ValueSpan.Length <= LongestNumber:
                return TryParse(reader.ValueSpan, out value);

            case JsonTokenType.True or JsonTokenType.False:
                value = reader.TokenType == JsonTokenType.True ? T.One : T.Zero;
                return true;

            default:
                return Refuse(ref reader, out value);
        }
    }

    private bool TryParse(ReadOnlySpan<byte> text, out T value)
    {
        if (T.TryParse(text, style, CultureInfo.InvariantCulture, out value))
            return T.IsFinite(value);
        if (style == NumberStyles.Float || !double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double real))
            return false;

        double whole = Math.Truncate(real);
        value = T.CreateSaturating(whole);
        return double.CreateSaturating(value) == whole;
    }
}
