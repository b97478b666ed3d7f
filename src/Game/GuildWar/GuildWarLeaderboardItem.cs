namespace Game.GuildWar;

public class GuildWarLeaderboardItem : GuildItem
{
    public int victory;
    public int defeat;
    public int serverId;
}
