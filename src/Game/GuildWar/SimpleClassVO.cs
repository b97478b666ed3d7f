namespace Game.GuildWar;

public class SimpleClassVO : BaseVO
{
    public int selectedClass;
}
