namespace Game.GuildWar;

/// <summary>The seasons that the league's leaderboard can show.</summary>
public static class GVGSeasonType
{
    public const int CURRENT_SEASON = 1;
    public const int PREVIOUS_SEASON = 2;
}
