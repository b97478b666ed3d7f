namespace Game.Social.Announcements;

/// <summary>All announcements. Answers "MessageService.getMsg".</summary>
public sealed partial class SystemMessageListVO : BaseVO
{
    public List<SystemMessageVO>? msg;

    /// <summary>When the list came, in real seconds since the start: its count-downs go on from then, whenever it is shown.</summary>
    public float ReceivedAt { get; } = Clock.RealTime;

    public bool hasMsgs => msg is { Count: > 0 };

    /// <summary>Those whose count-down hasn't ended since. What the others tell of is over.</summary>
    public IEnumerable<SystemMessageVO> Current =>
        (msg ?? []).Where(message => message.leftTime <= 0 || Clock.RealTime - ReceivedAt < message.leftTime);

    /// <summary>How many the player hasn't opened yet.</summary>
    public int UnReadMsg => Current.Count(static message => !message.IsRead);
}
