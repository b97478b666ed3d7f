using LocalServer.Battle;

namespace LocalServer.Quests;

/// <summary>The bosses that the player has found on quests.</summary>
public sealed class BossList
{
    public const string Mode = "quest";

    private const int StaysSeconds = 6 * 3600;

    public List<int> Ids { get; set; } = [];

    public IEnumerable<Boss> Waiting(Player player) =>
        Ids.Select(id => player.Turn.Find<Boss>(id)).OfType<Boss>().Where(boss => boss.IsHere(player.Now));

    public Boss Meet(Player player, Boss boss, string quest)
    {
        foreach (int gone in Ids.Except(Waiting(player).Select(waiting => waiting.Id)).ToList())
        {
            player.Turn.Delete<Boss>(gone);
            Ids.Remove(gone);
        }

        boss.Place = quest;
        Ids.Add(boss.Release(player.Turn, Mode, player.Uid, StaysSeconds).Id);
        return boss;
    }

    [StartsWith(StartingState.Settled)]
    public static void MeetFirst(Player player) => player.Section<BossList>().Meet(player, Boss.Of(kind: 7001, level: 3, strength: 260), quest: "0_0_1");

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["bossList"] = player.Section<BossList>().Describe(player);

    internal JsonArray Describe(Player player) => Wire.List(Waiting(player).Select(boss => boss.ToJson(player.Now)));
}
