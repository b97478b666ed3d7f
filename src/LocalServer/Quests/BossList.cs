namespace LocalServer.Quests;

/// <summary>The bosses that wait for the player.</summary>
public sealed class BossList
{
    public List<BossFight> Fights { get; set; } = [];

    public int NextBattleId { get; set; } = 1;

    public IEnumerable<BossFight> At(long now) => Fights.Where(fight => fight.IsHere(now));

    /// <summary>The fight of this id, or a refusal when somebody was faster.</summary>
    public BossFight Find(int battleId, long now) => At(now).FirstOrDefault(f => f.BattleId == battleId) ?? throw new Refusal(QuestError.BossGone);

    public BossFight Meet(Player player, int card, int level, string quest)
    {
        Fights.RemoveAll(fight => !fight.IsHere(player.Now));
        var boss = new BossFight
        {
            BattleId = NextBattleId++, Card = card, Level = level, Quest = quest, Found = player.Now,
            Health = BossFight.FullHealth(player.World, card, level),
        };
        Fights.Add(boss);
        return boss;
    }

    [StartsWith(StartingState.Settled)]
    public static void MeetFirst(Player player) => player.Section<BossList>().Meet(player, card: 107, level: 3, quest: "0_0_1");

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["bossList"] = player.Section<BossList>().Describe(player);

    internal JsonArray Describe(Player player) => Wire.List(At(player.Now).Select(fight => fight.ToJson(player)));
}
