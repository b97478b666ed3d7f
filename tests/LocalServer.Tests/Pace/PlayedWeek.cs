using System.Globalization;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Pace;
using LocalServer.Quests;

namespace LocalServer.Tests.Pace;

/// <summary>
/// The first week of a newcomer who plays an hour and a bit each day, always at the same time, and joins in all that is open.
/// VALMOOR_DAYS=21 plays on, for the print-out; VALMOOR_HOUR=18 and VALMOOR_SEED=2 play at another time of the day and with other luck,
/// VALMOOR_MODES=5 joins in only that many modes a day.
/// </summary>
public sealed class PlayedWeek : IAsyncLifetime
{
    public const int Days = 7;

    /// <summary>Left for the quests once all modes are played, however long those took.</summary>
    private const int WalkMinutes = 15;

    private static readonly int DaysToPlay = Math.Max(Days, Setting("DAYS", 0));

    private readonly TestServer server = new(change: options => options with { Seed = Setting("SEED", 1) });

    internal Beginner Hero { get; private set; } = null!;

    /// <summary>After the first hour, through which stamina has lasted without a break.</summary>
    internal Player FirstHour { get; private set; } = null!;

    internal Player LastDay { get; private set; } = null!;

    internal Player DayBefore { get; private set; } = null!;

    internal Player ThirdDay { get; private set; } = null!;

    /// <summary>On how many days each mode went well.</summary>
    internal Dictionary<string, int> Successes { get; } = Mode.All.ToDictionary(mode => mode.Name, _ => 0);

    /// <summary>At the end of each day.</summary>
    internal List<int> Levels { get; } = [];

    internal int GemsADay { get; private set; }

    internal int Defeats { get; private set; }

    /// <summary>A line for each day, and what was won and spent.</summary>
    internal List<string> Report { get; } = [];

    public async ValueTask InitializeAsync()
    {
        server.Clock.Advance(TimeSpan.FromHours((Setting("HOUR", 12) + 12) % 24));
        Hero = await Beginner.Arrive(server);
        var start = Hero.Time;
        int welcome = Hero.Now.Tally(Deed.GemsGained);
        for (int day = 0; day < DaysToPlay; day++)
        {
            if (day + 1 == Days)
                DayBefore = Hero.Now;
            await PlayDay(start.AddDays(day));
            Levels.Add(Hero.Level);
            if (Levels.Count == 3)
                ThirdDay = Hero.Now;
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
        await JoinIn(begin.DayOfYear);
        await Hero.Travel(Hero.Time.AddMinutes(WalkMinutes), drinksTea: true);
        await Hero.Travel(begin.AddMinutes(90), drinksTea: true, QuestMap.NightmareSet);
        await Hero.Improve();
        await Errands.Run(Hero);
    }

    /// <summary>Plays each open mode, or on each day others until enough have gone well.</summary>
    private async Task JoinIn(int day)
    {
        var open = Mode.All.Where(mode => Hero.Now.HasUnlocked(mode.Feature)).ToList();
        int wanted = Setting("MODES", open.Count);
        int first = wanted < open.Count ? day * wanted % open.Count : 0;
        foreach (var mode in open.Skip(first).Concat(open.Take(first)).TakeWhile(_ => wanted > 0))
        {
            if (!await mode.Play(Hero))
                continue;
            Successes[mode.Name]++;
            wanted--;
        }
    }

    private static int Setting(string name, int usual) =>
        Environment.GetEnvironmentVariable("VALMOOR_" + name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : usual;

    private void Describe(int day, TimeSpan played)
    {
        var now = Hero.Now;
        var party = Parties.Current(now);
        Report.Add(
            $"day {day}, {played.TotalMinutes:0} minutes: level {Hero.Level}, strength {party.Strength}, "
            + $"stars {string.Concat(party.Cards.Select(card => card.Data.Star))}, {now.Section<CardCollection>().Cards.Count} cards, "
            + $"{now.Tally(Deed.Summoned)} summons, {now.Tally(Deed.GemsGained) - Hero.GemsReturned} gems earned, "
            + $"{now.Section<Purse>()[PlayerValue.Gold]} gold, {now.Tally(Deed.ItemUsed, subject: 2)} tea, "
            + $"defeats: {string.Join(", ", Hero.Defeats.TakeLast(5))}");
    }
}
