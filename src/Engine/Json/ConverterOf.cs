using System.Text.Json;

namespace Engine.Json;

internal abstract class Converter<T> : Converter
{
    /// <summary>As <see cref="Converter.TryReadObject"/>. Null is a value only for types that have one.</summary>
    public bool TryRead(ref Utf8JsonReader reader, out T? value)
    {
        if (reader.TokenType != JsonTokenType.Null)
            return TryReadValue(ref reader, out value);

        value = default;
        return value == null;
    }

    public sealed override bool TryReadObject(ref Utf8JsonReader reader, out object? value)
    {
        bool fits = TryRead(ref reader, out var typed);
        value = typed;
        return fits;
    }

    /// <summary>Reads anything but null. A name of a map is read like a text, so that maps can have keys of any type.</summary>
    protected abstract bool TryReadValue(ref Utf8JsonReader reader, out T? value);

    /// <summary>Passes over a value that doesn't fit.</summary>
    protected static bool Refuse(ref Utf8JsonReader reader, out T? value)
    {
        if (reader.TokenType != JsonTokenType.PropertyName)
            reader.Skip();
        value = default;
        return false;
    }
}
