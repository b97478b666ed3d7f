namespace Game.Towers.WorldBosses;

public sealed class WorldBossItemVO : BossItemVO, IWorldBossCellVO
{
    /// <summary>The number by which anybody can search for it.</summary>
    public int code;

    // 0 may be released, 1 is released, -1 can't be.
    public int guildRelease;
    public int worldRelease;

    public string? finderName;

    /// <summary>A battle costs no more mana than this; 0 for no limit.</summary>
    public int costLimit;

    public int totalJoined;
    public int totalBattles;
    public int myBattles;
    public int myDamage;

    /// <summary>1 when the reward has been claimed.</summary>
    public int claimReward;

    /// <summary>It was killed.</summary>
    public bool result;

    // Who did the most damage.
    public string? mvp;
    public int mvpBattles;
    public int mvpDamage;

    public List<WorldBossFightLogVO>? logs;

    public int cellId => battleId;
}
