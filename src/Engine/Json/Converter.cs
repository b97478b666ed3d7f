using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads values of one type. The typed half is <see cref="Converter{T}"/>.</summary>
internal abstract class Converter
{
    /// <summary>
    /// Reads the value that the reader stands on and leaves the reader on its last token. False when the text holds
    /// nothing usable there: whoever asked keeps what was there before.
    /// </summary>
    public abstract bool TryReadObject(ref Utf8JsonReader reader, out object? value);
}
