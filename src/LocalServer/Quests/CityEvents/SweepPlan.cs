using System.Globalization;
using LocalServer.World;

namespace LocalServer.Quests.CityEvents;

/// <summary>A length of sweep, what it costs, and between which bounds its haul lies.</summary>
/// <param name="Bonus">Score on top of the haul's.</param>
public sealed record SweepPlan(int Id, int Seconds, Goods[] Price, SweepHaul Least, SweepHaul Most, int Bonus)
{
    public static IReadOnlyList<SweepPlan> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "sweeps.table")).Select(row => new SweepPlan(
            row.Number("plan"), row.Number("minutes") * Calendar.Minute,
            Goods.List(row["price"]), Bound(row, 0), Bound(row, 1), row.Number("bonus"))),
    ];

    public static SweepPlan Of(int id) => All.FirstOrDefault(plan => plan.Id == id) ?? throw new Refusal(ErrorCode.NotThere);

    public bool EndsWithin(CityEvent fair) => Seconds < fair.SecondsLeft;

    public SweepHaul Draw(Random luck) => new(
        luck.Next(Least.BossCards, Most.BossCards + 1), luck.Next(Least.Cards, Most.Cards + 1),
        luck.Next(Least.Score, Most.Score + 1) + Bonus, luck.Next(Least.Twins, Most.Twins + 1));

    public JsonObject ToJson() => new()
    {
        ["plan"] = Id, ["time"] = Seconds, ["coinadd"] = Bonus,
        ["item1_id"] = Price[0].Id, ["item1_num"] = Price[0].Count,
        ["item2_id"] = Price[1].Id, ["item2_num"] = Price[1].Count,
        ["bosscard_min"] = Least.BossCards, ["bosscard_max"] = Most.BossCards,
        ["normalcard_min"] = Least.Cards, ["normalcard_max"] = Most.Cards,
        ["score_min"] = Least.Score, ["score_max"] = Most.Score,
        ["goldenarse_min"] = Least.Twins, ["goldenarse_max"] = Most.Twins,
    };

    private static SweepHaul Bound(DataRow row, int which)
    {
        return new SweepHaul(Of("bossCards"), Of("cards"), Of("score"), Of("twins"));

        int Of(string column) => int.Parse(row[column].Split('-')[which], CultureInfo.InvariantCulture);
    }
}
