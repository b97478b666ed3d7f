using LocalServer.Battle;

namespace LocalServer.Quests;

/// <summary>The bosses that a player has met in one mode. They wait for a while.</summary>
public abstract class WaitingBosses(string mode)
{
    private const int StaysSeconds = 6 * Calendar.Hour;

    public List<int> Ids { get; set; } = [];

    public IEnumerable<Boss> Waiting(Player player) =>
        Ids.Select(id => player.Turn.Find<Boss>(id)).OfType<Boss>().Where(boss => boss.IsHere(player.Now));

    /// <summary>The client forgets bosses by their kind, so two of a kind must not wait together.</summary>
    public bool Holds(Player player, int kind) => Waiting(player).Any(boss => boss.Kind == kind);

    public Boss Meet(Player player, Boss boss, int seconds = StaysSeconds)
    {
        foreach (int gone in Ids.Except(Waiting(player).Select(waiting => waiting.Id)).ToList())
        {
            player.Turn.Delete<Boss>(gone);
            Ids.Remove(gone);
        }

        Ids.Add(boss.Release(player.Turn, mode, player.Uid, Math.Min(seconds, StaysSeconds)).Id);
        return boss;
    }

    /// <param name="mapSet">Only those of its quests.</param>
    internal JsonArray Describe(Player player, string mapSet = "") =>
        Wire.List(Waiting(player).Where(boss => boss.Place.StartsWith(mapSet, StringComparison.Ordinal)).Select(boss =>
        {
            var record = boss.ToJson(player.Now);
            record["createTime"] = Wire.ShownDate(player, boss.Found);
            return record;
        }));
}
