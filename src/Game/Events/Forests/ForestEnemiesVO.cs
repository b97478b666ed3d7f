namespace Game.Events.Forests;

public sealed class ForestEnemiesVO : BaseVO
{
    /// <summary>For each rival's id, the counts by "type_subtype" that a raid would yield.</summary>
    public Dictionary<string, Dictionary<string, int>>? randomPlayers;

    public ForestPredatorVO forestBattle = new();
    public int nextSpendGem;

    [NotOnWire] public List<EnemyInfo> realRandomPlayers = [];

    public void Init() => realRandomPlayers =
    [
        .. (randomPlayers ?? []).Select(rival =>
            new EnemyInfo(rival.Key, [.. rival.Value.Select(loot => FormattableString.Invariant($"{loot.Key}:{loot.Value}"))])),
    ];

    public sealed record EnemyInfo(string enemyId, string[] rewards)
    {
        public List<BaseItemVO> BaseItemVOs => field ??= ItemHelper.GetBaseItemVos(rewards) ?? [];
    }
}
