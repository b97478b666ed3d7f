namespace Game.GuildWar;

public class GuildWarLeaderboardVO
{
}
