namespace Game.Quests.CityEvents;

/// <summary>A city event's figures while one of its quests is walked.</summary>
public sealed class CityEvent_DynamicQuestEnterData
{
    /// <summary>Item id of the event's score.</summary>
    public int scoreId;

    public string? name;
    public int score = -1;

    /// <summary>-1 for none.</summary>
    public int rank = -1;

    public int nextRewardScore;
    public List<QuestRewardNewVO>? nextReward;
    public List<BossItemVO>? bossList;
    public int scoreItemId = -1;

    /// <summary>Extra score won by this step.</summary>
    public int additionalScore;
}
