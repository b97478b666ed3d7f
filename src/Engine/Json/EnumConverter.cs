using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads enumerations by name or number.</summary>
internal sealed class EnumConverter<T> : Converter<T>
    where T : struct, Enum
{
    protected override bool TryReadValue(ref Utf8JsonReader reader, out T value)
    {
        if (reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName)
            return Enum.TryParse(TextConverter.ReadText(ref reader), out value);

        bool fits = Converters.For<long>().TryRead(ref reader, out long number);
        value = (T)Enum.ToObject(typeof(T), number);
        return fits;
    }
}
