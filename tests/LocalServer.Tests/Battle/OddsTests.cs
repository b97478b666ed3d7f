using LocalServer.Battle;
using LocalServer.People;

namespace LocalServer.Tests.Battle;

/// <summary>What players meet in an arena, with all that both sides wear.</summary>
public sealed class OddsTests
{
    private const int Battles = 80;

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

    private static async Task<double[]> Measure(int seed)
    {
        await using var server = new TestServer(change: options => options with { Seed = seed });
        var player = await TestPlayer.JoinRich(server);
        double[] rates = [];
        player.Change(hero => rates = [.. Enum.GetValues<Difficulty>().Select(difficulty => Enumerable.Range(0, Battles).Average(battle =>
        {
            var rival = hero.Turn.Other(Rivals.For(hero, difficulty)[0].Uid);
            return Resolver.Fight(Side.Of(hero), Side.Of(rival), Rules.Usual, battle).Won ? 1.0 : 0;
        }))]);
        return rates;
    }
}
