namespace Game.Social.Announcements;

/// <summary>All announcements. Answers "MessageService.getMsg".</summary>
public partial class SystemMessageListVO : BaseVO
{
    public List<SystemMessageVO>? msg;

    public bool hasMsgs => msg is { Count: > 0 };

    /// <summary>How many the player hasn't opened yet.</summary>
    public int UnReadMsg => msg?.Count(message => !message.IsRead) ?? 0;
}
