namespace Game.Social.Announcements;

/// <summary>Announcements to all players.</summary>
[StartupModel(23)]
public sealed class GameMessageProxy() : Proxy(NAME)
{
    public const string NAME = "GameMessageProxy";

    private const long CacheSeconds = 900;

    private SystemMessageListVO? mCachedMsg;
    private long mCacheTimestamp;

    /// <summary>The server's day of the last list. The next one has other news.</summary>
    private long cachedDay;

    /// <summary>Announcements wait until the tutorial is over or the player has come home once.</summary>
    private bool locked = true;

    private static long Today => ApplicationProxy.GameTime / Utils.secondsPerDay;

    public void unLock() => locked = false;

    /// <summary>Brings the announcements, from the server when the last ones are old.</summary>
    public void getSystemMessage()
    {
        if (locked)
            return;
        if (Utils.getUnixTime_UTC_NOW() - mCacheTimestamp <= CacheSeconds && cachedDay == Today)
        {
            SendNotification(ApplicationFacade.MSG_SYSMSG_REPLY, mCachedMsg);
            return;
        }

        Ask<SystemMessageListVO>("MessageService.getMsg", [], Keep);
    }

    public bool HasUnreadMsg() => mCachedMsg is { UnReadMsg: > 0 };

    /// <summary>Refusals come here as well, so that nobody is troubled by them: the last list does instead, however old it is.</summary>
    private void Keep(SystemMessageListVO reply)
    {
        if (reply.success)
        {
            reply.msg = reply.msg?.OrderByDescending(message => message.leftTime).ToList();
            mCachedMsg = reply;
            (mCacheTimestamp, cachedDay) = (Utils.getUnixTime_UTC_NOW(), Today);
        }

        SendNotification(ApplicationFacade.MSG_SYSMSG_REPLY, mCachedMsg ?? reply);
    }
}
