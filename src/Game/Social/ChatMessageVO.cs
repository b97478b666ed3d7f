namespace Game.Social;

/// <summary>One received chat line.</summary>
public class ChatMessageVO : BaseVO
{
    public bool readed;

    /// <summary>The line was written in the world channel.</summary>
    [NotOnWire]
    public bool isGlobalMessage;

    /// <summary>The type of the frame that brought the line.</summary>
    [NotOnWire]
    public int Type;

    public int ch;
    public string? body;

    /// <summary>Who wrote the line.</summary>
    public string? uid;

    /// <summary>When it was written, in UTC.</summary>
    [NotOnWire]
    public DateTime _t;

    public PlayerInfo? ext;

    /// <summary>When it was written, in seconds since 1970.</summary>
    public long ts;

    public string? ThumbnailName;

    public string? Text => body;
    public PlayerInfo? sender => ext;
    public DateTime Time => _t.ToLocalTime();
}
