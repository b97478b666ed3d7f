using System.Text.Encodings.Web;
using System.Text.Json;

namespace LocalServer.Requests;

/// <summary>How values are written into answers.</summary>
public static class Wire
{
    private static readonly JsonWriterOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static JsonArray List<T>(IEnumerable<T> values) => [.. values.Select(v => v as JsonNode ?? JsonValue.Create(v))];

    public static byte[] Bytes(JsonNode node)
    {
        using var stream = new MemoryStream(4096);
        using (var writer = new Utf8JsonWriter(stream, Options))
            node.WriteTo(writer);
        return stream.ToArray();
    }
}
