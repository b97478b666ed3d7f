namespace Game.Quests.Areas;

/// <summary>An area of a map: one quest.</summary>
public sealed class QuestAreaVO : CityAreaBaseVO
{
    /// <summary>Card ids of the rewards.</summary>
    public List<string>? card;

    /// <summary>How many places for reward cards are shown.</summary>
    public int totalReward;

    /// <summary>The boss of a boss quest.</summary>
    public BossItemVO? limit;

    public CityEvent_DynamicAreaData? extraAreaInfo;
}
