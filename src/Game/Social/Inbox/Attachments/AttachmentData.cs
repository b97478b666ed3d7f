namespace Game.Social.Inbox.Attachments;

/// <summary>Rewards that wait in the mailbox.</summary>
public sealed class AttachmentData
{
    public int ID;
    public int Month;

    /// <summary>Where they come from: the text is "attachment.source." and this.</summary>
    public string? Title;

    /// <summary>The rank that has won them; 0 for none.</summary>
    public int Rank;

    /// <summary>Days until the attachment expires; 0 for one that stays.</summary>
    public int LifeTime;

    /// <summary>0 until the player has seen it.</summary>
    public int Status;

    public List<QuestRewardNewVO>? Rewards;

    /// <summary>Claimed since the list arrived.</summary>
    [NotOnWire] public bool bReceived;

    public bool IsNew => Status == 0 && !bReceived;
}
