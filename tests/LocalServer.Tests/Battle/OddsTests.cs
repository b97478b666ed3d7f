using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.People;

namespace LocalServer.Tests.Battle;

/// <summary>What players meet in an arena, with all that both sides wear.</summary>
public sealed class OddsTests
{
    private const int Draws = 10, Battles = 12;

    /// <summary>Other battles than those by which rivals are chosen.</summary>
    private const int FirstBattle = 1000;

    /// <summary>Each of these players has other cards, and some have none that fight well together.</summary>
    private static readonly int[] Seeds = [1, 2, 3, 4, 5, 6];

    [Fact]
    public async Task RivalsAreBeatenAsOftenAsTheirDifficultySays()
    {
        double[][] rates = await Task.WhenAll(Seeds.Select(Measure));

        Assert.InRange(rates.Average(rate => rate[0]), 0.8, 0.97);
        Assert.InRange(rates.Average(rate => rate[1]), 0.5, 0.75);
        Assert.InRange(rates.Average(rate => rate[2]), 0.2, 0.45);
        Assert.All(rates, rate => Assert.InRange(rate[1], 0.3, 0.9));
    }

    [Fact]
    public async Task RivalsOfBeginnersKeepTheirPromiseToo()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        double[][] rates = [];
        player.Change(hero =>
        {
            hero.Section<Progress>().Level = 10;
            rates = [.. Seeds.Select(seed =>
            {
                // Most of their cards are of one clan, and some rivals' clan has the better of it.
                var party = PartyMaker.Recruit(strength: 1_600, openSquads: 2, new Random(seed), (Clan)(1 + seed % 3));
                hero.Section<CardCollection>().Cards = [.. party.Cards];
                Parties.SetCurrent(hero, party);
                return Rates(hero);
            })];
        });

        double[] promised = [0.9, 0.6, 0.3];
        Assert.All(rates, rate => Assert.InRange(rate[0], 0.5, 1));
        Assert.InRange(rates.Average(rate => rate.Zip(promised, (won, expected) => Math.Abs(won - expected)).Average()), 0, 0.15);
    }

    private static async Task<double[]> Measure(int seed)
    {
        await using var server = new TestServer(change: options => options with { Seed = seed });
        var player = await TestPlayer.JoinRich(server);
        double[] rates = [];
        player.Change(hero => rates = Rates(hero));
        return rates;
    }

    private static double[] Rates(Player hero) => [.. Enum.GetValues<Difficulty>().Select(difficulty =>
        Enumerable.Range(0, Draws).Average(_ =>
        {
            var rival = Side.Of(hero.Turn.Other(Rivals.For(hero, difficulty)[0].Uid));
            return Enumerable.Range(FirstBattle, Battles).Average(battle => Resolver.Fight(Side.Of(hero), rival, Rules.Usual, battle).Won ? 1.0 : 0);
        }))];
}
