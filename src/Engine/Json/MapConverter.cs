using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

/// <summary>
/// Reads maps in the order of the text. A map whose names happen to be 0, 1, 2 ... reaches us as a list, an empty one
/// as an empty list: the positions are the keys then.
/// </summary>
internal sealed class MapConverter<TKey, TValue>(NullabilityInfo? declaredValue) : Converter<Dictionary<TKey, TValue?>>
    where TKey : notnull
{
    private readonly Converter<TKey> keys = Converters.For<TKey>();
    private readonly EntryReader<TValue> values = new(declaredValue);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out Dictionary<TKey, TValue?>? value)
    {
        if (reader.TokenType == JsonTokenType.StartArray)
            return TryReadList(ref reader, out value);
        if (reader.TokenType != JsonTokenType.StartObject)
            return Refuse(ref reader, out value);

        value = [];
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            bool named = keys.TryRead(ref reader, out var key);
            reader.Read();
            if (values.TryRead(ref reader, out var item) && named)
                value[key!] = item;
        }

        return true;
    }

    private bool TryReadList(ref Utf8JsonReader reader, out Dictionary<TKey, TValue?>? value)
    {
        value = [];
        for (int i = 0; reader.Read() && reader.TokenType != JsonTokenType.EndArray; i++)
        {
            if (values.TryRead(ref reader, out var item) && Json.Map<TKey>(i) is { } key)
                value[key] = item;
        }

        return true;
    }
}
