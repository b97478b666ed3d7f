using System.Globalization;

namespace Game.Social.Chat;

/// <summary>One received chat line.</summary>
public sealed class ChatMessageVO : BaseVO
{
    public bool readed;

    /// <summary>The line was written in the world channel.</summary>
    [NotOnWire] public bool isGlobalMessage;

    /// <summary>The type of the frame that brought the line.</summary>
    [NotOnWire] public int Type;

    public int ch;
    public string? body;

    /// <summary>Who wrote the line.</summary>
    public string? uid;

    /// <summary>When it was written, in UTC.</summary>
    [NotOnWire] public DateTime _t;

    public PlayerInfo? ext;

    /// <summary>When it was written, in seconds since 1970.</summary>
    public long ts;

    public string? ThumbnailName;

    public string? Text => body;
    public PlayerInfo? sender => ext;
    public DateTime Time => TimeZoneInfo.ConvertTimeFromUtc(_t, Clock.Source.Zone);
    public string ShortTime => Time.ToString("t", CultureInfo.CurrentCulture);
    public bool IsOwn => uid == PlayerInfoProxy.GetPlayerInfo()?.uid;

    /// <summary>Opens the profile of whoever wrote the line.</summary>
    public void ShowSender()
    {
        if (IsOwn)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PLAYER_INFO);
        else if (uid != null)
            PlayerInfoProxy.Instance?.GetOtherPlayerInfo(uid);
    }
}
