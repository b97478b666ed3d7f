using System.Text;
using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads texts, and numbers and truth values as they are written.</summary>
internal sealed class TextConverter : Converter<string>
{
    public static string ReadText(ref Utf8JsonReader reader)
    {
        try
        {
            return reader.GetString()!;
        }
        catch (InvalidOperationException)
        {
            // Half of a surrogate pair, left where somebody cut a text: one odd name must not cost the whole reply.
            return Encoding.UTF8.GetString(reader.ValueSpan);
        }
    }

    protected override bool TryReadValue(ref Utf8JsonReader reader, out string? value)
    {
        if (reader.TokenType is JsonTokenType.StartObject or JsonTokenType.StartArray)
            return Refuse(ref reader, out value);

        value = reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName
            ? ReadText(ref reader)
            : Encoding.UTF8.GetString(reader.ValueSpan);
        return true;
    }
}
