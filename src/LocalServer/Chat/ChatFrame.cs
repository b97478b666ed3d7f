using System.Text;
using System.Text.Json;

namespace LocalServer.Chat;

/// <summary>The lines on the wire: { type, data }, where data is the Base64 of a JSON text.</summary>
internal static class ChatFrame
{
    public const int Line = 2;
    public const int History = 18;
    public const int SignedIn = 20;

    private static readonly JsonSerializerOptions Strict = new() { AllowDuplicateProperties = false };

    public static byte[] Write(int type, JsonNode payload) => Encoding.ASCII.GetBytes(
        $$"""{"type":{{type}}, "data":"{{Convert.ToBase64String(Wire.Bytes(payload))}}"}""" + "\r\n");

    /// <summary>The frame's type and payload, or none for what isn't a frame.</summary>
    public static (int Type, JsonObject Payload)? Read(string line)
    {
        try
        {
            var frame = JsonSerializer.Deserialize<Frame>(line);
            if (frame?.data == null)
                return null;
            return (frame.type, frame.data.Length == 0
                ? []
                : JsonSerializer.Deserialize<JsonObject>(Convert.FromBase64String(frame.data), Strict) ?? []);
        }
        // A name that occurs twice raises an ArgumentException.
        catch (Exception e) when (e is JsonException or FormatException or ArgumentException)
        {
            return null;
        }
    }

    /// <summary>Where a client speaks and what it says, in one line, or none when that is no text.</summary>
    public static (int Channel, string Text)? ReadLine(JsonObject payload)
    {
        try
        {
            return payload.Deserialize<Speech>() is { body: { } text } speech ? (speech.ch, text.ReplaceLineEndings(" ").Trim()) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private sealed record Frame(int type, string? data);

    private sealed record Speech(int ch, string? body);
}
