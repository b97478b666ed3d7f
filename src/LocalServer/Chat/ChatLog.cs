using System.Text.Json.Serialization;

namespace LocalServer.Chat;

/// <summary>The newest lines of a channel, stored under its number.</summary>
internal sealed class ChatLog
{
    private const int Remembered = 20;

    public List<ChatLine> Lines { get; set; } = [];

    [JsonIgnore]
    public long LastTime => Lines.Count == 0 ? 0 : Lines[^1].Time;

    public ChatLine Add(ChatLine line)
    {
        Lines.Add(line);
        if (Lines.Count > Remembered)
            Lines.RemoveAt(0);
        return line;
    }
}
