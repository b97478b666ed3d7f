namespace Game.Social.Announcements;

/// <summary>An announcement to all players.</summary>
public sealed class SystemMessageVO
{
    public int id;
    public string? title;
    public string? body;
    public string? type;
    public string? link;
    public int important;

    /// <summary>"url" or "button": what the link button does.</summary>
    public string? targetType;

    /// <summary>A web address or the name of a module.</summary>
    public string? targetDetail;

    /// <summary>What the module is opened with.</summary>
    public string? postid;

    /// <summary>Seconds that the message's count-down goes on; below 0 for none.</summary>
    public int leftTime;

    /// <summary>The player has opened it on this machine.</summary>
    public bool IsRead => ProxyManager.GetProxy<PlayerSettingsProxy>()?.SystemMsgReadStatus(Utils.IntToString(id)) == true;
}
