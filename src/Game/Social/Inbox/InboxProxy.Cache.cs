namespace Game.Social.Inbox;

// The received and the sent list and a begun letter are kept between runs, in files for each world and player.
public partial class InboxProxy
{
    private const int MostMails = 100;
    private const string InboxKind = "inbox";
    private const string SentKind = "sent";
    private const string AttachmentKind = "attachment";
    private const string UnreadNoticeKind = "unreadnotice";
    private const string DraftKind = "draft";

    private static readonly string[] Kinds = [InboxKind, SentKind, AttachmentKind, "notification", UnreadNoticeKind, "unreadattachment", DraftKind];

    private GetInboxVO mInboxVO = new();
    private GetInboxVO mSentVO = new();
    private AttachMentVO? mAttachMentVO;
    private bool bInit;

    /// <summary>The highest id that was ever in the inbox; only newer mail is fetched.</summary>
    public int maxMailId { get; private set; }

    /// <summary>How many notices of the last list were unread.</summary>
    public int unreadNotices => Load<int>(UnreadNoticeKind);

    /// <summary>The letter that the player has left, or that the end of the game has interrupted.</summary>
    public MailItemVO? Draft
    {
        get => Load<MailItemVO>(DraftKind);
        set => Write(DraftKind, Json.Write(value));
    }

    /// <summary>Deletes what is kept for a player in a world.</summary>
    public static void ClearCache(string world, string uid)
    {
        foreach (string kind in Kinds)
            deleteFile(PathOf(kind, world, uid));
    }

    public void BootFinished(UserVO player) => Init();

    /// <summary>Loads the lists, once.</summary>
    public void Init()
    {
        if (bInit)
            return;
        bInit = true;
        mSentVO = Load<GetInboxVO>(SentKind) ?? new();
        mInboxVO = Load<GetInboxVO>(InboxKind) ?? new();
        mAttachMentVO = Load<AttachMentVO>(AttachmentKind);
        KeepNewest(mSentVO);
        OrderInbox();
    }

    private static void KeepNewest(GetInboxVO list) => list.mails = [.. list.mails.OrderByDescending(mail => mail.mailId).Take(MostMails)];

    /// <summary>World and uid come from the server, so only their letters and digits reach the file's name.</summary>
    private static string PathOf(string kind, string world, string uid) =>
        CacheFilePath(kind, $"{kind}_{string.Concat(world.Where(char.IsAsciiLetterOrDigit))}_{string.Concat(uid.Where(char.IsAsciiLetterOrDigit))}");

    private static string PathOf(string kind)
    {
        var player = PlayerInfoProxy.GetPlayerInfo();
        return PathOf(kind, player == null ? "" : Utils.IntToString(player.worldId), player?.uid ?? "");
    }

    private static void Write(string kind, string text) => WriteToCacheFile(kind, PathOf(kind), text);

    /// <summary>A file that can't be read is deleted and counts as missing.</summary>
    private static T? Load<T>(string kind)
    {
        string path = PathOf(kind);
        if (!CacheFileExists(path))
            return default;
        try
        {
            if (Json.TryRead(ReadFromCacheFile(path) ?? "", out T? value))
                return value;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The {kind} file can't be read: {error.Message}");
        }

        deleteFile(path);
        return default;
    }

    private void OrderInbox()
    {
        KeepNewest(mInboxVO);
        maxMailId = Math.Max(maxMailId, mInboxVO.mails.FirstOrDefault()?.mailId ?? 0);
    }

    private void SaveInbox()
    {
        OrderInbox();
        foreach (var mail in mInboxVO.mails)
            (mail.sendToName, mail.sendToUid, mail.isInbox) = (PlayerInfoProxy.GetPlayerInfo()?.name, PlayerInfoProxy.OwnUid, true);
        Write(InboxKind, Json.Write(mInboxVO));
        SendNotification(ApplicationFacade.RESPONSE_GET_INBOX, mInboxVO);
    }

    private void SaveSent()
    {
        KeepNewest(mSentVO);
        Write(SentKind, Json.Write(mSentVO));
        Write(AttachmentKind, Json.Write(mAttachMentVO));
        GetSentMail();
    }
}
