namespace Game.Towers.WorldBosses;

public class WorldBossListVO : BaseVO
{
    public List<WorldBossItemVO>? bosses;
}
