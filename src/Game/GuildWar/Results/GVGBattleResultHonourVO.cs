namespace Game.GuildWar.Results;

/// <summary>A guild's best player by one measure.</summary>
public sealed class GVGBattleResultHonourVO
{
    /// <summary>Ends the names of its text and its picture.</summary>
    public string? honourType;

    /// <summary>The player's own place, or -1.</summary>
    public int ownRank;

    /// <summary>Empty when nobody has earned it.</summary>
    public string? firstPlayerName;

    public int firstPlayerLeader;
    public int firstPlayerScore;
}
