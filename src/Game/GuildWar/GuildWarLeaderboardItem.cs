namespace Game.GuildWar;

public class GuildWarLeaderboardItem
{
}
