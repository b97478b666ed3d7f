namespace Game.Social.Chat;

/// <summary>Tells new lines from those that the server replays after every connect.</summary>
public sealed class ChatLineSieve
{
    private static readonly long LastPossibleSecond = DateTimeOffset.MaxValue.ToUnixTimeSeconds() - Utils.secondsPerDay;

    /// <summary>Who said what in the second of the newest line.</summary>
    private readonly HashSet<(string? Uid, string? Body)> ofLastSecond = [];

    private long lastMsgUnixTime;

    public bool IsNew(ChatMessageVO line)
    {
        // The reader of an old connection may still be at work beside that of the new one.
        lock (ofLastSecond)
        {
            if (line.ts <= 0 || line.ts > LastPossibleSecond || line.ts < lastMsgUnixTime)
                return false;
            if (line.ts > lastMsgUnixTime)
                ofLastSecond.Clear();
            lastMsgUnixTime = line.ts;
            return ofLastSecond.Add((line.uid, line.body));
        }
    }
}
