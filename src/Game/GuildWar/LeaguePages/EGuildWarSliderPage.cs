namespace Game.GuildWar.LeaguePages;

public enum EGuildWarSliderPage
{
    EGWSP_Leaderboard,
    EGWSP_Max,
}
