namespace Game.Towers.WorldBosses;

public sealed record WorldBossTabItem(WorldBossTab tab, WorldBossItemVO item);
