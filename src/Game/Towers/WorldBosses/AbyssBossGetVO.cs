namespace Game.Towers.WorldBosses;

public class AbyssBossGetVO : BaseVO
{
    public List<AbyssBossItemVO>? boss;
}
