using LocalServer.Home;
using LocalServer.Pace;

namespace LocalServer.Tests.Time;

public sealed class CalendarTests
{
    private const int Step = 30 * Calendar.Minute;
    private const long SomeMidnight = 22_000L * Calendar.Day;

    private static readonly CalendarLine War = new("war", Cycle: 100, Shift: 30, [("enrol", 20), ("battle", 50)], Slot: "");

    [Theory]
    [InlineData(29, -1, "", 0, 50)]
    [InlineData(30, 0, "enrol", 20, 50)]
    [InlineData(49, 0, "enrol", 1, 50)]
    [InlineData(50, 0, "battle", 50, 150)]
    [InlineData(99, 0, "battle", 1, 150)]
    [InlineData(100, 0, "", 0, 150)]
    [InlineData(130, 1, "enrol", 20, 150)]
    public void PhasesFollowFromTheClock(long now, long edition, string phase, int left, long nextBattle)
    {
        var period = War.At(now);
        Assert.Equal((edition, phase, left), (period.Edition, period.Phase, period.Left(now)));
        Assert.Equal(nextBattle, War.Next(now, "battle").Start);
    }

    [Fact]
    public void WhatIsNotRunningRefuses()
    {
        var open = Calendar.Next("boat", SomeMidnight);

        Assert.Equal(open, Calendar.Running("boat", open.End - 1, "open"));
        Assert.Equal(ErrorCode.NotRunning, Assert.Throws<Refusal>(() => Calendar.Running("boat", open.End)).Code);
    }

    [Fact]
    public async Task AnIconCountsDownWhileItsLineRuns()
    {
        await using var server = new TestServer();
        var journey = new Journey(server.Game, server.Game.MakeGuest("device", StartingState.Rich));
        var boat = journey.WaitFor("boat");
        var home = new JsonObject();

        journey.Do(player =>
        {
            HomeIcons.Add(home, type: 20, seconds: 0, subtype: 0);
            HomeIcons.AddWhileRunning(player, home, Feature.Events, "donation", type: 1);
            HomeIcons.AddWhileRunning(player, home, Feature.Events, "boat", type: 2);
        });

        var icons = home["eventInfo"]!.AsArray().Select(icon => ((int)icon!["eventType"]!, (int)icon["countDown"]!));
        Assert.Equal([(2, boat.Left(journey.Now)), (20, 0)], icons);
    }

    [Fact]
    public void WhoPlaysAnHourADayMeetsEveryPhaseWithinSixDays()
    {
        var missed =
            from line in Calendar.Lines
            from start in TimesOver(Math.Max(line.Cycle, Calendar.Day) * 3)
            from phase in line.Phases
            where !Enumerable.Range(0, 6).Any(day => Meets(line, phase.Name, start + day * Calendar.Day))
            select $"{line.Key} {phase.Name}";

        Assert.Empty(missed.Distinct());

        static bool Meets(CalendarLine line, string phase, long from) =>
            line.At(from).Phase == phase || line.Next(from, phase).Start < from + Calendar.Hour;
    }

    [Fact]
    public void LinesOfOneSlotTakeTurns()
    {
        var slots = Calendar.Lines.Where(line => line.Slot != "").ToLookup(line => line.Slot);
        Assert.Equal(["festival_info", "icon1", "icon2", "icon3", "miniGame", "questActivity"], slots.Select(slot => slot.Key).Order());

        var crowded =
            from slot in slots
            from now in TimesOver(60L * Calendar.Day)
            let running = slot.Where(line => line.At(now).IsRunning).Select(line => line.Key).ToList()
            where running.Count > 1
            select string.Join(" and ", running);

        Assert.Empty(crowded.Distinct());
    }

    private static IEnumerable<long> TimesOver(long seconds) => Enumerable.Range(0, (int)(seconds / Step)).Select(i => SomeMidnight + (long)i * Step);
}
