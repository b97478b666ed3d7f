namespace Game.Social.Inbox.Records;

/// <summary>A player whose mail is blocked.</summary>
public sealed class BlackListItemVO
{
    public int uid;
    public string? name;
    public int leader;
    public int timestamp;
}
