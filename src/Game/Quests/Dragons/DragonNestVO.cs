namespace Game.Quests.Dragons;

public sealed class DragonNestVO : BaseVO
{
    public List<DragonNestItemVO>? dragons;
}
