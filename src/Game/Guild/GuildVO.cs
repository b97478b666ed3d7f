namespace Game.Guild;

/// <summary>The player's guild, or what it takes to get into one.</summary>
public class GuildVO : GuildInfoVO
{
    /// <summary>One of <see cref="StatuesCode"/>.</summary>
    public int status;

    // What founding a guild takes.
    public int needGold;
    public int needGem;
    public int needFriendPoint;
    public int needLevel;

    public int joinNeedLevel;

    /// <summary>The player's class in the guild war; below 1 for none.</summary>
    public int myClass;

    public int CurActionPoint = -1;
    public int MaxActionPoint = -1;
    public bool gvgAvailable;
}
