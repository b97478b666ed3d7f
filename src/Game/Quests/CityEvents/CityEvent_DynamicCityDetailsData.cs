namespace Game.Quests.CityEvents;

/// <summary>How the player and the guild stand in a city event.</summary>
public sealed class CityEvent_DynamicCityDetailsData
{
    public string? name;
    public string? des;

    /// <summary>Item id of the event's score.</summary>
    public int scoreId;

    public int score;
    public int rank;
    public int nextRewardScore;
    public List<QuestRewardNewVO>? nextReward;

    // In seconds.
    public int countdown;
    public int hideCountdown;
    public int hideDuration;

    public int guildScore;
    public int guildRank;
}
