using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace LocalServer.Requests;

/// <summary>How values are written into answers.</summary>
public static class Wire
{
    private static readonly JsonWriterOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static JsonArray List<T>(IEnumerable<T> values) => [.. values.Select(v => v as JsonNode ?? JsonValue.Create(v))];

    /// <summary>A map by ids, which are written as text there.</summary>
    public static JsonObject Map<T>(IEnumerable<T> rows, Func<T, int> id, Func<T, JsonNode?> value) =>
        new(rows.Select(row => KeyValuePair.Create(id(row).ToString(CultureInfo.InvariantCulture), value(row))));

    /// <summary>A time in Unix seconds as the client reads dates.</summary>
    public static string Date(long seconds) =>
        DateTimeOffset.FromUnixTimeSeconds(seconds).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>
    /// A time that the client shows as it comes: by the clock on this machine's wall and as its country writes it, like the client's own.
    /// Some screens cut it at its first blank, behind the date.
    /// </summary>
    public static string ShownDate(Player player, long seconds)
    {
        var time = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(seconds), player.Server.Options.Clock.LocalTimeZone);
        return time.ToString("d", CultureInfo.CurrentCulture).Replace(' ', '\u00A0') + " " + time.ToString("t", CultureInfo.CurrentCulture);
    }

    public static byte[] Bytes(JsonNode node)
    {
        using var stream = new MemoryStream(4096);
        using (var writer = new Utf8JsonWriter(stream, Options))
            node.WriteTo(writer);
        return stream.ToArray();
    }
}
