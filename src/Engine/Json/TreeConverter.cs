using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads a value of any kind as plain maps, lists, texts and numbers.</summary>
internal sealed class TreeConverter : Converter<object>
{
    protected override bool TryReadValue(ref Utf8JsonReader reader, out object? value)
    {
        value = ReadAny(ref reader);
        return true;
    }

    private static object? ReadAny(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.StartObject => ReadMap(ref reader),
        JsonTokenType.StartArray => ReadList(ref reader),
        JsonTokenType.Number => reader.TryGetInt64(out long whole) ? whole : reader.GetDouble(),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        JsonTokenType.Null => null,
        _ => TextConverter.ReadText(ref reader),
    };

    private static Dictionary<string, object?> ReadMap(ref Utf8JsonReader reader)
    {
        var map = new Dictionary<string, object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            string name = TextConverter.ReadText(ref reader);
            reader.Read();
            map[name] = ReadAny(ref reader);
        }

        return map;
    }

    private static List<object?> ReadList(ref Utf8JsonReader reader)
    {
        var list = new List<object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            list.Add(ReadAny(ref reader));
        return list;
    }
}
