namespace Game.Towers.WorldBosses;

public sealed class WorldBossClaimVO : BaseVO
{
    /// <summary>The row whose reward this is; none when all were claimed.</summary>
    [NotOnWire] public WorldBossItemVO? claimItem;

    public List<QuestRewardNewVO>? rewards;
}
