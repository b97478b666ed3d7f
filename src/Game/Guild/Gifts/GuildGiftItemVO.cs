namespace Game.Guild.Gifts;

/// <summary>A chest on the gift page.</summary>
public sealed class GuildGiftItemVO
{
    public const int Locked = 0;
    public const int Ready = 1;
    public const int Collected = 2;

    /// <summary>Its gift level.</summary>
    public int id;

    public int chestid;
    public int state;
    public bool repeat;

    /// <summary>How often a repeating chest can be collected now.</summary>
    public int giftLeftTimes;

    /// <summary>What it may hold.</summary>
    public List<QuestRewardNewVO>? reward;
}
