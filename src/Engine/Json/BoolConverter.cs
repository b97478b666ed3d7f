using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads truth values, also written as numbers or texts: 0, 1, "0", "1", "true".</summary>
internal sealed class BoolConverter : Converter<bool>
{
    protected override bool TryReadValue(ref Utf8JsonReader reader, out bool value)
    {
        if (reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName
            && bool.TryParse(TextConverter.ReadText(ref reader), out value))
            return true;

        bool fits = Converters.For<double>().TryRead(ref reader, out double number);
        value = number != 0;
        return fits;
    }
}
