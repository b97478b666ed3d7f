namespace Game.GuildWar;

public class GVGSeasonType
{
}
