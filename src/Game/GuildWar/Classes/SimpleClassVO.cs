namespace Game.GuildWar.Classes;

public sealed class SimpleClassVO : BaseVO
{
    public int selectedClass;
}
