namespace Game.Towers.WorldBosses;

public sealed class WorldBossVO : BaseVO
{
    public WorldBossItemVO? boss;
}
