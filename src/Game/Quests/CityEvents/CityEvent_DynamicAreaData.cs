namespace Game.Quests.CityEvents;

public sealed class CityEvent_DynamicAreaData
{
    public string? name;
    public string? des;

    /// <summary>Item id of the event's score.</summary>
    public int scoreId;

    public List<QuestRewardNewVO>? drops;
}
