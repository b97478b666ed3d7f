namespace Game.GuildWar;

public class GvGInfo
{
}
