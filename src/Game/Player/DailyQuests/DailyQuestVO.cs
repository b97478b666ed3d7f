namespace Game.Player.DailyQuests;

/// <summary>Answer of "DailyService.getinfo": today's quests.</summary>
public sealed class DailyQuestVO : BaseVO
{
    /// <summary>How many quests can still be swapped today, and how many on a whole day.</summary>
    public int refreshCount;
    public int totalCount;
    public List<DailyQuestMissionVO>? m_mission;
    public int completedCount;

    /// <summary>What the first, the second and each further claimed quest of the day brings on top.</summary>
    public List<List<QuestRewardNewVO>>? completeRewards;
}
