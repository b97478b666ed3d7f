namespace Game.GuildWar;

public class ClassVO
{
}
