using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Pace;

namespace LocalServer.Tests.Pace;

/// <summary>The first week of a newcomer who plays an hour a day, always at the same time.</summary>
public sealed class WeekTests(ITestOutputHelper output)
{
    private const int Days = 7;

    [Fact]
    public async Task AnHourADayLeadsToLevelThirtyThroughEveryMode()
    {
        await using var server = new TestServer();
        var hero = await Beginner.Arrive(server);
        var start = hero.Time;
        int welcome = hero.Now.Tally(Deed.GemsGained);
        await hero.Travel(start.AddHours(1), drinksTea: false);

        // stamina has carried them so far without a break
        var first = hero.Now;
        Assert.Equal(3, Parties.OpenSquads(first));
        Assert.True(first.Tally(Deed.CardEvolved) > 0 && first.Tally(Deed.Summoned) >= 3);

        var successes = Mode.All.ToDictionary(mode => mode.Name, _ => 0);
        for (int day = 0; day < Days; day++)
        {
            var begin = start.AddDays(day);
            await hero.Return(begin);
            await hero.Travel(begin.AddHours(1), drinksTea: false);
            foreach (var mode in Mode.All.Where(mode => hero.Now.HasUnlocked(mode.Feature)))
                successes[mode.Name] += await mode.Play(hero) ? 1 : 0;
            await hero.Travel(begin.AddMinutes(75), drinksTea: true);
            await hero.Improve();
            Report(hero, day + 1, hero.Time - begin);
        }

        output.WriteLine(string.Join(", ", successes.Select(mode => $"{mode.Key} {mode.Value}")));
        Assert.DoesNotContain(0, successes.Values);
        Assert.InRange(hero.Level, 27, 34);
        Assert.Contains(hero.Now.Section<CardCollection>().Cards, card => card.Data.Star >= 7);

        // about 150 a day, and in the first week the honours on top
        Assert.InRange((hero.Now.Tally(Deed.GemsGained) - welcome - hero.GemsReturned) / Days, 130, 240);

        // somebody has to stand in the way for a while, and nobody for good
        Assert.InRange(hero.Defeats.Count, 3, 25);
    }

    private void Report(Beginner hero, int day, TimeSpan played)
    {
        var now = hero.Now;
        output.WriteLine(
            $"day {day}, {played.TotalMinutes:0} minutes: level {hero.Level}, strength {Parties.Current(now).Strength}, "
            + $"stars {string.Concat(Parties.Current(now).Cards.Select(card => card.Data.Star))}, {now.Section<CardCollection>().Cards.Count} cards, "
            + $"{now.Tally(Deed.Summoned)} summons, {now.Tally(Deed.GemsGained) - hero.GemsReturned} gems earned, "
            + $"{now.Section<Purse>()[PlayerValue.Gold]} gold, {now.Tally(Deed.ItemUsed, subject: 2)} tea, defeats: {string.Join(", ", hero.Defeats)}");
    }
}
