namespace Game.GuildWar;

public static class GvGCurrentSeasonStatus
{
    public const int OFF_SEASON = 10;
    public const int PRE_SEASON = 11;
    public const int POST_SEASON = 12;
}
