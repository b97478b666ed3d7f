namespace Game.Player.DailyQuests;

/// <summary>A quest after it was claimed, or the one that took its place.</summary>
public sealed class DailyQuestClaimRefreshVO : BaseVO
{
    public DailyQuestMissionVO? m_mission;
    public int completedCount;
}
