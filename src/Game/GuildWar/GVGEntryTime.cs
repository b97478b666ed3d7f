namespace Game.GuildWar;

public class GVGEntryTime
{
}
