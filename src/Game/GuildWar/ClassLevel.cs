namespace Game.GuildWar;

public class ClassLevel
{
}
