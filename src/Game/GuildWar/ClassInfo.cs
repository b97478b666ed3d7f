namespace Game.GuildWar;

public class ClassInfo
{
}
