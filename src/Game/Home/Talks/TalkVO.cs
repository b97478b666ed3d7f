namespace Game.Home.Talks;

/// <summary>A line of a dialogue.</summary>
public sealed class TalkVO
{
    /// <summary>The key of its text.</summary>
    public string? stringId;

    public int talkType;
    public TalkHeadIcon? who;
    public ArenaRewardVO? reward;

    /// <summary>The boss to fight when the line is closed.</summary>
    public string? battleId;
}
