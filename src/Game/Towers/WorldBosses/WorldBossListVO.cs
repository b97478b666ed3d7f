namespace Game.Towers.WorldBosses;

public sealed class WorldBossListVO : BaseVO
{
    public List<WorldBossItemVO>? bosses;
}
