using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.Json;

namespace Engine.Json;

/// <summary>
/// Reads and writes JSON by the names of a record's public fields and settable properties, letter case included.
/// A server that is loose with types is understood: numbers may come as text, an empty map as an empty list.
/// What a text lacks or holds in unreadable form keeps the value that the record starts with. Entries of lists and maps
/// that are null or unreadable are dropped, unless they are declared nullable: <c>List&lt;CardVO?&gt;</c>.
/// </summary>
public static class Json
{
    [ThreadStatic]
    private static string? lastError;

    /// <summary>A text had a member, given by name, that the record lacks. Tests listen, for it is mostly a misspelling.</summary>
    public static event Action<Type, string>? MemberSkipped;

    /// <summary>Why the last reading on this thread gave nothing, with the place in the text; null when it went well.</summary>
    public static string? LastError => lastError;

    /// <summary>The record in a text, or the default value with the reason in <see cref="LastError"/>.</summary>
    public static T? Read<T>(string text) => Read<T>(Encoding.UTF8.GetBytes(text));

    public static object? Read(string text, Type type)
    {
        lastError = null;
        try
        {
            var reader = Begin(Encoding.UTF8.GetBytes(text));
            bool fits = Converters.For(type).TryReadObject(ref reader, out object? value);
            return End(ref reader, fits, type) ? value : null;
        }
        catch (JsonException error)
        {
            lastError = error.Message;
            return null;
        }
    }

    public static bool TryRead<T>(string text, [NotNullWhen(true)] out T? value)
    {
        value = Read<T>(text);
        return lastError == null && value != null;
    }

    /// <summary>
    /// The text as plain values: maps as <c>Dictionary&lt;string, object?&gt;</c> in the text's order, lists as
    /// <c>List&lt;object?&gt;</c>, numbers as long or double, texts, truth values and null.
    /// </summary>
    public static object? ReadTree(string text) => Read<object>(text);

    /// <summary>Turns plain values, as <see cref="ReadTree"/> gives them, into a record.</summary>
    public static T? Map<T>(object? tree) => Read<T>(JsonWriter.Write(tree));

    /// <summary>The compact text of a value, the members of records in declared order and enumerations as numbers.</summary>
    public static string Write(object? value) => Encoding.UTF8.GetString(JsonWriter.Write(value));

    internal static void Skipping(Type record, ref Utf8JsonReader name) => MemberSkipped?.Invoke(record, name.GetString()!);

    private static T? Read<T>(ReadOnlySpan<byte> utf8)
    {
        lastError = null;
        try
        {
            var reader = Begin(utf8);
            bool fits = Converters.For<T>().TryRead(ref reader, out var value);
            return End(ref reader, fits, typeof(T)) ? value : default;
        }
        catch (JsonException error)
        {
            lastError = error.Message;
            return default;
        }
    }

    private static Utf8JsonReader Begin(ReadOnlySpan<byte> utf8)
    {
        var reader = new Utf8JsonReader(utf8);
        reader.Read();
        return reader;
    }

    private static bool End(ref Utf8JsonReader reader, bool fits, Type type)
    {
        // Anything but blanks after the value makes this throw.
        reader.Read();
        if (!fits)
            lastError = $"The text holds no {type.Name}.";
        return fits;
    }
}
