namespace Game.Pvp.Leaderboards;

/// <summary>The tabs of the leaderboards and the first list. Answers "LeaderboardService.getdefaultleaderboard".</summary>
public sealed class DefaultLeaderboardVO : LeaderboardUserVO
{
    public List<FoldableTabConfig>? TabConfigs;
}
