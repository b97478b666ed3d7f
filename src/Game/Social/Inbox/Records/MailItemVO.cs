namespace Game.Social.Inbox.Records;

/// <summary>One mail, received or sent.</summary>
public sealed class MailItemVO
{
    public const int UNREAD = 0;
    public const int READ = 1;
    public const int PUBLIC = 1;

    /// <summary>Begins a field of a system mail that is the key of a text.</summary>
    public const string SYSTEM_MAIL_KEY = "@key.";

    /// <summary>Larger ids are newer.</summary>
    public int mailId;

    /// <summary>Goes back to the server with every request about the mail.</summary>
    public int month;

    public int status;
    public int sendTimestamp;
    public string? title;

    /// <summary>0 for a system mail.</summary>
    public int senderUid;

    public string? sendTime;
    public string? senderName;

    /// <summary>The card that is shown with the mail; 0 for none.</summary>
    public int leader;

    public string? sendToName;
    public int sendToUid;
    public string? body;
    public bool isInbox = true;

    /// <summary>A <see cref="PUBLIC"/> mail can't be answered, and its sender can't be blocked.</summary>
    public int type;

    public bool IsFromSystem() => senderUid == 0;

    public bool IsUnread() => isInbox && status == UNREAD;

    /// <summary>The sender of a received mail, the recipient of a sent one.</summary>
    public int OtherUid() => isInbox ? senderUid : sendToUid;

    /// <summary>A field of this mail as the player reads it. Only the system's mail can name texts.</summary>
    public string? Shown(string? field) =>
        IsFromSystem() && field?.StartsWith(SYSTEM_MAIL_KEY, StringComparison.Ordinal) == true
            ? DataStr.getString(field[SYSTEM_MAIL_KEY.Length..])
            : field;
}
