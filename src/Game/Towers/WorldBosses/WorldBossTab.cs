namespace Game.Towers.WorldBosses;

/// <summary>The lists of the screen. The first four have a tab, the others a button in the tool bar.</summary>
public enum WorldBossTab { MyDiscovery, GuildReleased, WorldReleased, MyJoined, Rewards, Logs, Abyss }
