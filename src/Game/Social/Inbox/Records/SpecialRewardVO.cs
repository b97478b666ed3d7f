namespace Game.Social.Inbox.Records;

/// <summary>A present of the realm, with the keys of its title and its description.</summary>
public sealed class SpecialRewardVO
{
    public int id;
    public string? subject;
    public string? body;
    public List<QuestRewardNewVO>? rewards;
    public int countDown;
}
