namespace Game.Pvp.Leaderboards;

/// <summary>One leaderboard. Answers "LeaderboardService.getleaderboard".</summary>
public class LeaderboardUserVO : BaseVO
{
    public enum ELeaderboardType
    {
        ELT_VIP = 0,
        ELT_ARENA_WIN = 1,
        ELT_CARD_COLLECTION = 2,
        ELT_MAP_EXPLORATION = 3,
        ELT_DECK_RANK = 4,

        /// <summary>This many list types belong to each category.</summary>
        ELT_MAX_TYPE = 10000,
    }

    public int Type;

    /// <summary>The key of the score column's title.</summary>
    public string? SortNameKey;

    public string? SortIconName;

    /// <summary>0 while the player hides their name.</summary>
    public int ShowMyDetails;

    /// <summary>The best first.</summary>
    public List<LeaderboardUserInfo>? TopList;

    public LeaderboardUserInfo? Myself;
}
