using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

/// <summary>
/// Reads lists. A list with gaps reaches us as a map with numbers for names, an empty one now and then as an empty map:
/// both are lists.
/// </summary>
internal sealed class ListConverter<T>(NullabilityInfo? declaredEntry) : Converter<List<T?>>
{
    private readonly EntryReader<T> entries = new(declaredEntry);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out List<T?>? value)
    {
        if (reader.TokenType is not (JsonTokenType.StartArray or JsonTokenType.StartObject))
            return Refuse(ref reader, out value);

        value = [];
        bool numbered = true;
        while (reader.Read() && reader.TokenType is not (JsonTokenType.EndArray or JsonTokenType.EndObject))
        {
            if (reader.TokenType == JsonTokenType.PropertyName)
            {
                numbered &= int.TryParse(reader.ValueSpan, NumberStyles.None, CultureInfo.InvariantCulture, out _);
                reader.Read();
            }

            if (entries.TryRead(ref reader, out var item))
                value.Add(item);
        }

        return numbered;
    }
}
