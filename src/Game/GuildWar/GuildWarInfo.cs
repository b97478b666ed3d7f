namespace Game.GuildWar;

public class GuildWarInfo
{
}
