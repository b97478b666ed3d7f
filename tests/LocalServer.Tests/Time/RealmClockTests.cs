using LocalServer.Storage;

namespace LocalServer.Tests.Time;

public sealed class RealmClockTests
{
    private static readonly DateTimeOffset Start = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Minutes after the start: when the machine's calendar is put to another time, by how many hours, and when the realm is asked.
    /// </summary>
    [Theory]
    [InlineData("3:+2 4 5:0 20", 0)]
    [InlineData("3:-72 4 5:0 20", 0)]
    [InlineData("3:+2 4 7 8 9", 2)]
    // It has been a little late for a long time. That says nothing of the year that is there for a moment.
    [InlineData("3:+0.001 4 8:+8640 8 8:0.001 9", 0.001)]
    // The program starts before the network has put the clock right.
    [InlineData("0:+8 1 10", 8)]
    public void OnlyACalendarThatStaysAheadIsBelieved(string story, double hoursAhead)
    {
        var machine = new MachineClock(Start);
        var clock = new RealmClock(machine, null);
        double minute = 0, error = 0;
        foreach (string step in story.Split(' '))
        {
            double[] numbers = [.. step.Split(':').Select(number => double.Parse(number, System.Globalization.CultureInfo.InvariantCulture))];
            machine.Advance(TimeSpan.FromMinutes(numbers[0] - minute));
            minute = numbers[0];
            if (numbers.Length > 1)
            {
                machine.AdjustTime(machine.GetUtcNow().AddHours(numbers[1] - error));
                error = numbers[1];
            }

            _ = clock.Now;
        }

        Assert.Equal(hoursAhead, (clock.Now - Start).TotalHours - minute / 60, 6);
    }

    [Theory]
    [InlineData(1970, null)]
    [InlineData(2037, null)]
    [InlineData(1970, 2030)]
    [InlineData(2037, 2030)]
    public void ACalendarThatCantBeRightCountsForNothing(int year, int? stored)
    {
        var machine = new MachineClock(new DateTimeOffset(year, 1, 2, 0, 0, 0, TimeSpan.Zero));
        var clock = new RealmClock(machine, stored == null ? null : new StoredClock(Start, Start, [0]));
        machine.Advance(TimeSpan.FromHours(1));
        _ = clock.Now;
        machine.Advance(TimeSpan.FromHours(1));
        Assert.Equal(stored ?? 2026, clock.Now.Year);
        Assert.Equal(clock.Now, clock.Store().Calendar);
    }

    /// <summary>It has no clock, but its agenda shows when each entry was planned.</summary>
    [Fact]
    public void AnOlderDatabaseOpensByTheLatestTimeThatItKnows()
    {
        var rows = new RowStore(null);
        Assert.Null(StoredClock.Load(rows));
        foreach (int hours in new[] { 1, 3, 2 })
        {
            byte[] entry =
                Wire.Bytes(new JsonObject { ["At"] = Start.AddDays(9).ToUnixTimeSeconds(), ["Planned"] = Start.AddHours(hours).ToUnixTimeSeconds() });
            rows.Write([new Row(Owner.Agenda, $"{hours}", entry)]);
        }

        var clock = new RealmClock(new MachineClock(Start), StoredClock.Load(rows));
        Assert.Equal(Start.AddHours(3), clock.Now);
    }

    /// <summary>A wrong clock leads the realm ahead once. Later ones that are behind lead it no further.</summary>
    [Fact]
    public void ALeadStaysAsItIs()
    {
        var truth = Start;
        StoredClock? stored = null;
        var leads = new List<double>();
        foreach (double error in new[] { 0, 360, 0, 0, -3, -3, 0, -0.25, 0 })
        {
            truth += TimeSpan.FromDays(1.2);
            var clock = new RealmClock(new MachineClock(truth.AddDays(error)), stored);
            leads.Add(Math.Round((clock.Now - truth).TotalDays, 1));
            stored = clock.Store();
        }

        // When the calendar is put back nobody knows how long the server was off, so time stands still once.
        Assert.Equal([0, 360, 358.8, 359, 357.8, 356.6, 359, 358.8, 359], leads);
    }

    /// <summary>Starts, each by how many days after the last one, by how many the clock is wrong then, and by how many the realm is ahead.</summary>
    [Fact]
    public void ARealmThatIsAheadBelievesNoMoreThanAMonth()
    {
        var truth = Start;
        StoredClock? stored = null;
        foreach (var (away, error, lead) in (ReadOnlySpan<(double, double, double)>)
            [(1, 360, 360), (1, 0, 359), (60, 0, 329), (1, 200, 358), (1, 0, 357), (1, 100, 386), (1, 0, 385), (400, 0, 0)])
        {
            truth += TimeSpan.FromDays(away);
            var clock = new RealmClock(new MachineClock(truth.AddDays(error)), stored);
            Assert.Equal((away, error, lead), (away, error, (clock.Now - truth).TotalDays));
            stored = clock.Store();
        }
    }

    /// <summary>Sessions with gaps between them. Some begin under a wrong clock, which may be put right while they run.</summary>
    /// <param name="least">How wrong it may be, in days.</param>
    /// <param name="most">Likewise.</param>
    /// <param name="lead">The realm is ahead by this many days at most when the clock is right again and the server was off for a day.</param>
    [Theory]
    [InlineData(-0.5, 0.5, 0)]
    [InlineData(-400, 0, 0)]
    [InlineData(-400, 400, 401)]
    public void TimeNeverRunsBackAndARightClockIsBelievedAgain(double least, double most, double lead)
    {
        for (int seed = 0; seed < 2000; seed++)
        {
            var luck = new Random(seed);
            var truth = Start;
            var error = TimeSpan.FromDays(least + luck.NextDouble() * (most - least));
            StoredClock? stored = null;
            string story = "";
            for (int session = 0; session < 10; session++)
            {
                var away = TimeSpan.FromDays(luck.NextDouble() * 2.5);
                truth += away;
                bool isRight = luck.NextDouble() < 0.6;
                var machine = new MachineClock(isRight ? truth : truth + error);
                var clock = new RealmClock(machine, stored);
                double ahead = (clock.Now - truth).TotalDays;
                story += FormattableString.Invariant(
                    $"\naway {away.TotalDays:0.00}, wrong by {(isRight ? 0 : error.TotalDays):0.00}: ahead by {ahead:0.00}");
                Assert.True(stored == null || clock.Now >= stored.Realm, story);
                Assert.True(!isRight || away.TotalDays < 1 || (ahead >= 0 && ahead <= lead), story);

                var played = TimeSpan.FromHours(luck.NextDouble() * 2);
                machine.Advance(played);
                truth += played;
                _ = clock.Now;
                if (luck.NextDouble() < 0.3)
                    machine.AdjustTime(truth);
                stored = clock.Store();
            }
        }
    }
}
