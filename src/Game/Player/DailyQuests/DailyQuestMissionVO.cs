namespace Game.Player.DailyQuests;

public sealed class DailyQuestMissionVO
{
    public const int CLAIMABLE = 1;
    public const int CLAIMED = 2;

    /// <summary>Its place among the day's quests, from 1.</summary>
    public int index;
    public int missionID;

    /// <summary>From 0, common, to 5, legendary.</summary>
    public int missionRarity;

    /// <summary>0 for a quest that can't be swapped.</summary>
    public int missionState;

    /// <summary>0 while it is open, then <see cref="CLAIMABLE"/> and <see cref="CLAIMED"/>.</summary>
    public int claimState;
    public List<DailyQuestGoalVO>? goals;
    public List<QuestRewardNewVO>? rewards;
}
