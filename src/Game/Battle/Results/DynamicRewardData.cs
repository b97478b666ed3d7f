namespace Game.Battle.Results;

/// <summary>The item of a city event that a battle has brought.</summary>
public sealed class DynamicRewardData
{
    public int id;
    public string? name;
    public string? des;
    public int count;

    /// <summary>The step of the event's score that was reached.</summary>
    public int score;

    /// <summary>The reward of that step; null when none was reached.</summary>
    public QuestRewardNewVO? rewards;
}
