using System.Globalization;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Pace;
using LocalServer.Quests;

namespace LocalServer.Tests.Pace;

/// <summary>
/// The first week of a newcomer who plays an hour and a bit each day, always at the same time, and joins in all that is open.
/// VALMOOR_DAYS=21 plays on, for the print-out.
/// </summary>
public sealed class PlayedWeek : IAsyncLifetime
{
    public const int Days = 7;

    private static readonly int DaysToPlay =
        Math.Max(Days, int.Parse(Environment.GetEnvironmentVariable("VALMOOR_DAYS") ?? "0", CultureInfo.InvariantCulture));

    private readonly TestServer server = new();

    internal Beginner Hero { get; private set; } = null!;

    /// <summary>After the first hour, through which stamina has lasted without a break.</summary>
    internal Player FirstHour { get; private set; } = null!;

    internal Player LastDay { get; private set; } = null!;

    /// <summary>On how many days each mode went well.</summary>
    internal Dictionary<string, int> Successes { get; } = Mode.All.ToDictionary(mode => mode.Name, _ => 0);

    internal int GemsADay { get; private set; }

    internal int Defeats { get; private set; }

    /// <summary>A line for each day, and what was won and spent.</summary>
    internal List<string> Report { get; } = [];

    public async ValueTask InitializeAsync()
    {
        Hero = await Beginner.Arrive(server);
        var start = Hero.Time;
        int welcome = Hero.Now.Tally(Deed.GemsGained);
        for (int day = 0; day < DaysToPlay; day++)
        {
            await PlayDay(start.AddDays(day));
            Describe(day + 1, Hero.Time - start.AddDays(day));
            if (day + 1 != Days)
                continue;
            (LastDay, Defeats) = (Hero.Now, Hero.Defeats.Count);
            GemsADay = (LastDay.Tally(Deed.GemsGained) - welcome - Hero.GemsReturned) / Days;
            Report.Add(string.Join(", ", Successes.Select(mode => $"{mode.Key} {mode.Value}")));
        }

        Report.AddRange(Hero.Ledger.Lines);
    }

    public ValueTask DisposeAsync() => server.DisposeAsync();

    private async Task PlayDay(DateTimeOffset begin)
    {
        await Hero.Return(begin);
        await Hero.Travel(begin.AddHours(1), drinksTea: false);
        FirstHour ??= Hero.Now;
        foreach (var mode in Mode.All.Where(mode => Hero.Now.HasUnlocked(mode.Feature)))
            Successes[mode.Name] += await mode.Play(Hero) ? 1 : 0;
        await Hero.Travel(begin.AddMinutes(75), drinksTea: true);
        await Hero.Travel(begin.AddMinutes(90), drinksTea: true, QuestMap.NightmareSet);
        await Hero.Improve();
        await Errands.Run(Hero);
    }

    private void Describe(int day, TimeSpan played)
    {
        var now = Hero.Now;
        var party = Parties.Current(now);
        Report.Add(
            $"day {day}, {played.TotalMinutes:0} minutes: level {Hero.Level}, strength {party.Strength}, "
            + $"stars {string.Concat(party.Cards.Select(card => card.Data.Star))}, {now.Section<CardCollection>().Cards.Count} cards, "
            + $"{now.Tally(Deed.Summoned)} summons, {now.Tally(Deed.GemsGained) - Hero.GemsReturned} gems earned, "
            + $"{now.Section<Purse>()[PlayerValue.Gold]} gold, {now.Tally(Deed.ItemUsed, subject: 2)} tea, defeats: {string.Join(", ", Hero.Defeats.TakeLast(5))}");
    }
}
