namespace Game.GuildWar;

public sealed class GuildWarLeaderboardItem : GuildItem
{
    public int victory;
    public int defeat;
    public int serverId;
}
