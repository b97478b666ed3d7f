namespace Game.Towers.WorldBosses;

public class WorldBossVO : BaseVO
{
    public WorldBossItemVO? boss;
}
