using LocalServer.Battle;

namespace LocalServer.Quests;

/// <summary>The roamers and ambushes that the player has met on quests. They wait for a while; keepers stand in the <see cref="QuestLog"/>.</summary>
public sealed class BossList
{
    public const string Mode = "quest";

    /// <summary>What the dot game against a roamer earns: card shards.</summary>
    internal const int ScoreItem = 10064;

    private const int StaysSeconds = 6 * 3600;

    public List<int> Ids { get; set; } = [];

    public IEnumerable<Boss> Waiting(Player player) =>
        Ids.Select(id => player.Turn.Find<Boss>(id)).OfType<Boss>().Where(boss => boss.IsHere(player.Now));

    public Boss Meet(Player player, Boss boss)
    {
        foreach (int gone in Ids.Except(Waiting(player).Select(waiting => waiting.Id)).ToList())
        {
            player.Turn.Delete<Boss>(gone);
            Ids.Remove(gone);
        }

        Ids.Add(boss.Release(player.Turn, Mode, player.Uid, StaysSeconds).Id);
        return boss;
    }

    [StartsWith(StartingState.Settled)]
    public static void MeetFirst(Player player) => player.Section<BossList>().Meet(player, Quest.Named("0_0_1").BossOf(kind: 7001));

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["bossList"] = player.Section<BossList>().Describe(player);

    internal JsonArray Describe(Player player) => Wire.List(Waiting(player).Select(boss => boss.ToJson(player.Now)));
}
