namespace Game.Quests.Dragons;

public class DragonNestVO : BaseVO
{
    public List<DragonNestItemVO>? dragons;
}
