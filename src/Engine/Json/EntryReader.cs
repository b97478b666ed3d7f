using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

/// <summary>
/// Reads the entries of a list or the values of a map. One that is null or unreadable is dropped, so that no loop has to look out
/// for it. Where entries are declared nullable it stays as null, and positions keep their meaning.
/// </summary>
/// <param name="declared">The entry's type as the member declares it; null for a collection that is no member of a record.</param>
internal sealed class EntryReader<T>(NullabilityInfo? declared)
{
    private readonly Converter<T> converter = Converters.For<T>(declared);

    private readonly bool keepsNull = declared == null
        ? typeof(T) == typeof(object) || Nullable.GetUnderlyingType(typeof(T)) != null
        : declared.ReadState == NullabilityState.Nullable;

    /// <summary>False for an entry to leave out.</summary>
    public bool TryRead(ref Utf8JsonReader reader, out T? entry)
    {
        if (converter.TryRead(ref reader, out entry) && entry != null)
            return true;
        entry = default;
        return keepsNull;
    }
}
