namespace LocalServer.Pvp.Leaderboards;

public static class LeaderboardError
{
    public const int RankingOver = 10328;
}
