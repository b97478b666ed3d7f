namespace Game.Home.Talks;

/// <summary>Who speaks.</summary>
public sealed class TalkHeadIcon
{
    /// <summary>"card", "boss" or "npc".</summary>
    public string? type;

    public int imgID;
    public int id;
    public bool isFoil;
}
