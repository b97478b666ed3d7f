using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LocalServer.Storage;

/// <summary>
/// Reads the long numbers of stored rows, for these are the times: seconds or milliseconds since 1970, and days where the name
/// says so. One that lies further ahead than it can was stored while the machine's clock was wrong, which has been put right
/// since. It counts as now, for what waits for it would wait until the false date.
/// </summary>
/// <param name="ahead">By how much it may lie ahead.</param>
/// <param name="isDay">It counts days.</param>
/// <param name="line">It is an edition of this calendar line.</param>
/// <param name="isOver">That of some state, which begins anew if it is one of a false date.</param>
internal sealed class StoredTime(long ahead = 0, bool isDay = false, string? line = null, bool isOver = false) : JsonConverter<long>
{
    private const long FirstSecond = 1_000_000_000, FirstMillisecond = 1000 * FirstSecond;

    /// <summary>The present second while a row is read.</summary>
    [ThreadStatic]
    private static long? now;

    [ThreadStatic]
    private static long latestStart;

    [ThreadStatic]
    private static bool hasPutRight;

    /// <summary>Reads a row as it is to be understood at this second, and tells whether that differs from what is stored.</summary>
    /// <param name="latest">See <see cref="GameServer.LatestStart"/>.</param>
    public static T ReadAt<T>(long second, long latest, Func<T> read, out bool isPutRight)
    {
        (now, latestStart, hasPutRight) = (second, latest, false);
        try
        {
            return read();
        }
        finally
        {
            isPutRight = hasPutRight;
            now = null;
        }
    }

    /// <summary>Lets the serializer heed the names and marks of a type's properties.</summary>
    public static void Heed(JsonTypeInfo type)
    {
        foreach (var property in type.Properties)
        {
            if (property.AttributeProvider is not PropertyInfo declared)
                continue;
            bool isOptional = property.PropertyType == typeof(long?);
            var mark = declared.GetCustomAttribute<AheadAttribute>();
            var edition = declared.GetCustomAttribute<EditionOfAttribute>();
            bool isDay = declared.Name.EndsWith("Day", StringComparison.Ordinal);
            if (declared.IsDefined(typeof(AmountAttribute)))
                property.CustomConverter = (JsonConverter)Activator.CreateInstance(typeof(Plain<>).MakeGenericType(property.PropertyType))!;
            else if ((isOptional || property.PropertyType == typeof(long)) && (isDay || mark != null || edition != null))
                property.CustomConverter = Of(new StoredTime(mark?.By ?? 0, isDay, edition?.Line ?? mark?.Line, isOver: edition != null), isOptional);
        }
    }

    public override long Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        long time = reader.GetInt64();
        long present = now is { } second ? Present(second, time) : long.MaxValue;
        if (time <= present || time - present <= ahead)
            return time;
        hasPutRight = true;
        return isOver ? -1 : present;
    }

    public override void Write(Utf8JsonWriter writer, long value, JsonSerializerOptions options) => writer.WriteNumberValue(value);

    public override long ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        long.Parse(reader.GetString()!, provider: null);

    public override void WriteAsPropertyName(Utf8JsonWriter writer, long value, JsonSerializerOptions options) =>
        writer.WritePropertyName(Turn.Key(value));

    private static JsonConverter Of(StoredTime time, bool isOptional) => isOptional ? new Optional(time) : time;

    /// <summary>Now, in the unit of this time. Smaller numbers count something else.</summary>
    private long Present(long second, long time) => time switch
    {
        _ when line != null => Calendar.At(line, isOver ? latestStart : second).Edition,
        _ when isDay => second / Calendar.Day,
        >= FirstMillisecond => 1000 * second,
        >= FirstSecond => second,
        _ => long.MaxValue,
    };

    private sealed class Optional(StoredTime time) : JsonConverter<long?>
    {
        public override long? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            time.Read(ref reader, typeof(long), options);

        public override void Write(Utf8JsonWriter writer, long? value, JsonSerializerOptions options) => writer.WriteNumberValue(value!.Value);
    }

    private sealed class Plain<T> : JsonConverter<T>
    {
        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => JsonSerializer.Deserialize<T>(ref reader);

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value);
    }
}
