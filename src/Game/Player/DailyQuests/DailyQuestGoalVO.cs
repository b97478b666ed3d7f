namespace Game.Player.DailyQuests;

public sealed class DailyQuestGoalVO
{
    public int goalID;

    /// <summary>The key of a text, and what fills its places.</summary>
    public string? desc;
    public List<object?>? args;
}
