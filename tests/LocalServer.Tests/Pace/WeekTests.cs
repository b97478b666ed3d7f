using System.Text.RegularExpressions;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.World;

namespace LocalServer.Tests.Pace;

public sealed partial class WeekTests(PlayedWeek week, ITestOutputHelper output) : IClassFixture<PlayedWeek>
{
    /// <summary>Columns of tables that hold a price; all others hold what is given.</summary>
    private static readonly string[] Prices = ["price", "cost", "materials", "items", "fee"];

    /// <summary>Folders whose tables are about what is bought with money and gems.</summary>
    private static readonly string[] Tills = ["Shop", "Vip"];

    [Fact]
    public void AnHourADayLeadsToLevelThirtyThroughEveryMode()
    {
        week.Report.ForEach(output.WriteLine);

        Assert.Equal(3, Parties.OpenSquads(week.FirstHour));
        Assert.True(week.FirstHour.Tally(Deed.CardEvolved) > 0 && week.FirstHour.Tally(Deed.Summoned) >= 3);

        Assert.DoesNotContain(0, week.Successes.Values);
        Assert.InRange(week.LastDay.Section<Progress>().Level, 26, 34);
        Assert.All(Enumerable.Range(1, PlayedWeek.Days - 1), day => Assert.InRange(week.Levels[day] - week.Levels[day - 1], 1, 5));
        Assert.Contains(week.LastDay.Section<CardCollection>().Cards, card => card.Data.Star >= 7);

        // Less than a day brings: there is always something left to buy.
        Assert.InRange(week.LastDay.Section<Purse>()[PlayerValue.Gold], 0, 150_000);

        // Whatever the last day has brought still bought something. Gems are saved up for summons, so theirs are the last days.
        foreach (var (gained, spent, before) in new[]
        {
            (Deed.GoldGained, Deed.GoldSpent, week.DayBefore), (Deed.GemsGained, Deed.GemsSpent, week.ThirdDay),
        })
            Assert.True(
                Since(before, spent) >= 0.6 * Since(before, gained),
                $"{Since(before, gained)} by {gained}, but only {Since(before, spent)} by {spent}");
        Assert.True(week.LastDay.Tally(Deed.CardFoiled) > 0);

        // Play brings about 150 a day; this one leaves nothing out, and gets a full week of the guild's gift chests.
        Assert.InRange(week.GemsADay, 150, 215);

        // Somebody has to stand in the way for a while, and nobody for good.
        Assert.InRange(week.Defeats, 1, 25);

        int Since(Player before, Deed deed) => week.LastDay.Tally(deed) - before.Tally(deed);
    }

    /// <summary>What is taken anywhere can be won, or bought with what is won, without gems. What can be won is taken somewhere.</summary>
    [Fact]
    public async Task EveryItemThatIsNeededCanBeWonAndHasAUseIfItCan()
    {
        var sources = Sources();
        await Luxuries.UseUp(week.Hero);
        var player = week.Hero.Now;
        var odd = player.World.Items
            .Select(item => (
                Name: player.World.TextOf($"item.name.{item.Id}", player.Language),
                HasSource: sources.Contains(Goods.Item(item.Id).Kind),
                HasUse: player.Tally(Deed.ItemSpent, subject: item.Id) > 0))
            .Where(item => item.HasSource != item.HasUse)
            .Select(item => $"{item.Name} {(item.HasUse ? "can't be won" : "has no use")}")
            .ToList();
        Assert.True(odd.Count == 0, string.Join('\n', odd));
    }

    /// <summary>What the week has brought, what the tables give, and what can be had for these things.</summary>
    private HashSet<string> Sources()
    {
        HashSet<string> sources = [Goods.Gold(1).Kind, Goods.Of(PlayerValue.FriendPoints, 1).Kind, Goods.Of(PlayerValue.Feats, 1).Kind];
        sources.UnionWith(week.LastDay.World.Items.Where(item => week.LastDay.Tally(Deed.ItemGained, subject: item.Id) > 0)
            .Select(item => Goods.Item(item.Id).Kind));
        foreach (string file in DataFiles.All("*.table").Where(file => !Tills.Any(file.Split(Path.DirectorySeparatorChar).Contains)))
        {
            foreach (var row in DataRow.Read(file)
                .Where(row => !row.Columns.Contains("table") || !row["table"].StartsWith("chest.", StringComparison.Ordinal)))
                sources.UnionWith(row.Columns.Except(Prices).SelectMany(column => ItemPattern().Matches(row[column])).Select(match => match.Value));
        }

        var trades = Trade.All().ToList();
        string gems = Goods.Gems(1).Kind;
        int known;
        do
        {
            known = sources.Count;
            foreach (var trade in trades.Where(trade => trade.Takes.Keys.All(kind => kind != gems && sources.Contains(kind))))
                sources.UnionWith(trade.Gives.Keys);
        }
        while (sources.Count > known);
        return sources;
    }

    /// <summary>An item as goods name it.</summary>
    [GeneratedRegex(@"(?<!\d)1_\d+(?=:)")]
    private static partial Regex ItemPattern();
}
