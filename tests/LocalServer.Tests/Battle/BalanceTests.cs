using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.Tests.Battle;

/// <summary>What the modes rely on when they choose an opponent. Run these after changing a skill, a combo or a card.</summary>
public sealed class BalanceTests
{
    private const int Battles = 400;

    public static TheoryData<int, int> Stages => new() { { 500, 1 }, { 1_600, 2 }, { 6_000, 3 }, { 40_000, 3 } };

    [Theory]
    [MemberData(nameof(Stages))]
    public void EasyNormalAndHardRivalsAreWhatTheyPromise(int strength, int squads)
    {
        double[] rates = [.. new[] { 0.75, 0.95, 1.15 }.Select(factor => WinRate(Duels(strength, squads, factor)))];

        Assert.InRange(rates[0], 0.84, 0.97);
        Assert.InRange(rates[1], 0.52, 0.7);
        Assert.InRange(rates[2], 0.2, 0.38);
        Assert.InRange(Duels(strength, squads, factor: 1).Average(battle => battle.Rounds), 6, 18);
    }

    [Theory]
    [MemberData(nameof(Stages))]
    public void ABossOfOnesOwnStrengthIsUsuallyBeaten(int strength, int squads)
    {
        var luck = new Random(1);
        var figures = World.World.Load().Bosses.All;

        var battles = Enumerable.Range(0, Battles).Select(seed =>
            Resolver.Fight(Recruit(strength, squads, luck), Boss.Of(figures[seed % figures.Count].Id, level: 1, strength), Rules.Usual, seed));

        Assert.InRange(WinRate(battles), 0.6, 0.9);
    }

    [Theory]
    [InlineData(Clan.Valmoor, Clan.Demon)]
    [InlineData(Clan.Demon, Clan.Zidar)]
    [InlineData(Clan.Zidar, Clan.Valmoor)]
    public void EachClanHasTheBetterOfOneOther(Clan hunter, Clan prey)
    {
        var luck = new Random(1);

        var battles = Enumerable.Range(0, Battles).Select(seed =>
            Resolver.Fight(Recruit(6_000, 3, luck, hunter), Recruit(6_000, 3, luck, prey), Rules.Usual, seed));

        Assert.InRange(WinRate(battles), 0.6, 0.85);
    }

    [Fact]
    public void CountedBattlesEndAsTheShownOnesDo()
    {
        var luck = new Random(1);
        for (int pair = 0; pair < 20; pair++)
        {
            Side own = Recruit(6_000, 3, luck) with { SkillChance = 30 }, rival = Recruit(6_000, 3, luck);
            int won = Enumerable.Range(0, 10).Count(seed => Resolver.Fight(own, rival, Rules.Usual, seed).Won);
            Assert.Equal(won, Resolver.CountVictories(own, rival, Rules.Usual, battles: 10));
        }
    }

    private static Side Recruit(int strength, int squads, Random luck, Clan? clan = null) => new(PartyMaker.Recruit(strength, squads, luck, clan));

    private static IEnumerable<Outcome> Duels(int strength, int squads, double factor)
    {
        var luck = new Random(1);
        return Enumerable.Range(0, Battles).Select(seed =>
            Resolver.Fight(Recruit(strength, squads, luck), Recruit((int)(strength * factor), squads, luck), Rules.Usual, seed));
    }

    private static double WinRate(IEnumerable<Outcome> battles) => battles.Average(battle => battle.Won ? 1.0 : 0);
}
