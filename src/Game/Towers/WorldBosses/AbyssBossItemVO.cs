namespace Game.Towers.WorldBosses;

public sealed class AbyssBossItemVO : IWorldBossCellVO
{
    public int worldBossId;

    /// <summary>Names its texts.</summary>
    public int bossId;

    public int cardId;
    public int level;

    // Challenges left, and in all.
    public int cnt;
    public int total;

    // What a challenge costs.
    public int ticketId;
    public int ticketCnt;

    public int cellId => worldBossId;
}
