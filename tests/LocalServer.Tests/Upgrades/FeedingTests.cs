using LocalServer.Upgrades;

namespace LocalServer.Tests.Upgrades;

/// <summary>Feeding is felt from the first card on, and the way to the top keeps its length.</summary>
public sealed class FeedingTests
{
    private const int CandleStub = 1001;

    private static readonly World.World World = LocalServer.World.World.Load();

    /// <summary>What a player of two weeks has fed, by stars; the candle stubs stand first.</summary>
    private static readonly int[] FedInTwoWeeks = [148, 97, 99, 217, 129, 284, 24];

    /// <param name="stars">Of the card that learns.</param>
    /// <param name="feeders">The stars of the day's spare cards, 0 for a candle stub.</param>
    [Theory]
    [InlineData(4, 1, "0", 2, 3)]
    [InlineData(5, 10, "111111112222222", 3, 4)]
    [InlineData(7, 12, "222241", 1, 2)]
    [InlineData(7, 23, "4332222311", 1, 2)]
    [InlineData(8, 28, "5555555511", 1, 2)]
    public void ADaysSpareCardsBringALevelOrMore(int stars, int level, string feeders, int least, int most)
    {
        var card = CardOf(stars);
        card.Level = level;

        foreach (char feeder in feeders)
            Enhancing.Feed(card, CardOf(feeder - '0'), bonus: 0);

        Assert.InRange(card.Level - level, least, most);
    }

    [Fact]
    public void TheWayToTheTopTakesAsManyCardsAsItAlwaysDid()
    {
        var pupil = CardOf(9);
        int taught = FedInTwoWeeks.Select((count, stars) => count * ExperienceFrom(pupil, stars)).Sum();
        int way = Enhancing.ExperienceBetween(1, higherLevel: 40, stars: 6);

        // Six of these cards reached their highest level with what two weeks had brought, and a seventh most of it.
        Assert.InRange((double)taught / way, 6.7, 6.76);
    }

    private static int ExperienceFrom(OwnedCard pupil, int stars)
    {
        (pupil.Level, pupil.Experience) = (54, 0);
        Enhancing.Feed(pupil, CardOf(stars), bonus: 0);
        return pupil.Experience;
    }

    private static OwnedCard CardOf(int stars) =>
        new() { Id = stars == 0 ? CandleStub : World.Cards.First(card => card.Star == stars && card is { EvolveLevel: 1, IsLesson: false }).Id };
}
