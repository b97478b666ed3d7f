namespace Game.GuildWar.Classes;

public class SimpleClassVO : BaseVO
{
    public int selectedClass;
}
