namespace Game.Towers.WorldBosses;

public sealed class AbyssBossGetVO : BaseVO
{
    public List<AbyssBossItemVO>? boss;
}
