namespace Game.Battle.Results;

/// <summary>What a battle against a boss has brought.</summary>
public sealed class RewardInfoVO
{
    // The player's experience before and after.
    public int expFrom;
    public int expTo;

    public int gold;

    /// <summary>Friend points.</summary>
    public int fp;

    public DropVO? drop;
    public DynamicRewardData? extraCityEvent;

    /// <summary>The rewards of a run through the dragon nest.</summary>
    public List<QuestRewardNewVO>? dragon;

    /// <summary>More of them, for a new record.</summary>
    public List<QuestRewardNewVO>? extraDragon;
}
