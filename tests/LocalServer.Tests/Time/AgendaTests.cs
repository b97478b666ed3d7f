namespace LocalServer.Tests.Time;

public sealed class AgendaTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(1, false)]
    [InlineData(100, false)]
    [InlineData(50, true)]
    public async Task TheOutcomeDoesNotDependOnWhenAnybodyLooks(int secondsBetweenLooks, bool restarts)
    {
        var server = Start();
        server.Game.Do(turn =>
        {
            turn.Agenda.Plan(turn.Now + 40, "bell", 2);
            turn.Agenda.Plan(turn.Now + 10, "bell", 1);
            turn.Agenda.Plan(turn.Now + 5, "bell", 3);
            turn.Agenda.Plan(turn.Now + 95, "bell", 3);
            turn.Agenda.Plan(turn.Now + 20, "bell", 4);
        }, realm: 2);
        server.Game.Do(turn => turn.Agenda.Cancel("bell", 4), realm: 2);

        for (int passed = secondsBetweenLooks; passed <= 100; passed += secondsBetweenLooks)
        {
            if (restarts)
            {
                var now = server.Clock.GetUtcNow();
                await server.DisposeAsync();
                server = Start(now);
            }

            server.Clock.SetUtcNow(DateTimeOffset.FromUnixTimeSeconds(server.Game.Founded + passed));
            await server.Client().Post("GameService.upgrade");
        }

        Assert.Equal(["1 at 10", "2 at 40", "1 at 40", "1 at 70", "3 at 95", "1 at 100"], server.Game.Do(Rung, realm: 2));
        await server.DisposeAsync();
    }

    [Theory]
    [InlineData("refuses", 1, 3660)]
    [InlineData("lapses", 0, null)]
    [InlineData("fails", 1, 3660)]
    [InlineData("never ends", 1, 3660)]
    public async Task AnEntryThatGoesWrongIsUndoneAndHoldsNobodyUp(string how, int faults, int? nextTry)
    {
        await using var server = Start();
        server.Game.Schedule.Handlers["broken"] = (turn, _) =>
        {
            Rung(turn).Add("broken");
            Refusal.Unless(how is not ("refuses" or "lapses"), ErrorCode.NotThere);
            turn.Agenda.Plan(how == "fails" ? throw new InvalidOperationException() : turn.Now, "broken");
        };
        if (how == "lapses")
            server.Game.Schedule.Lapsing.Add("broken");
        server.Game.Do(turn =>
        {
            turn.Agenda.Plan(turn.Now + 1, "broken");
            turn.Agenda.Plan(turn.Now + 2, "bell", 2);
        });

        server.Clock.Advance(TimeSpan.FromMinutes(1));

        Assert.True((bool)(await server.Client().SignIn())["success"]!);
        Assert.Equal(["2 at 2"], server.Game.Do(Rung));
        Assert.Equal(nextTry, server.Game.Do(turn => turn.Agenda.When("broken")) - server.Game.Founded);
        Assert.Equal(faults, server.Faults.Count);
        server.Faults.Clear();
    }

    [Fact]
    public async Task AJourneyPlaysByTheRulesAndTimeStaysAheadAfterARestart()
    {
        DateTimeOffset arrived;
        await using (var first = Start())
        {
            var journey = new Journey(first.Game, first.Game.MakeGuest("device", StartingState.Settled));
            journey.Do(player => player.Turn.Agenda.Plan(player.Now + 9, "bell", 2));
            journey.RiseTo(8);
            journey.Wait(Calendar.Day);
            journey.Post("GameService.getReward");
            Assert.Throws<Refusal>(() => journey.Post("GameService.getReward"));

            journey.Wait(Calendar.Day);
            journey.Post("GameService.getReward");
            journey.Reach("alchemy");
            arrived = first.Game.Now;

            Assert.Equal((8, 2), journey.Ask(player => (player.Section<Progress>().Level, player.Section<LoginBonus>().DaysTaken)));
            Assert.InRange(Calendar.At("alchemy", journey.Now).Left(journey.Now), Calendar.Day, 2 * Calendar.Day);
            Assert.Equal(["2 at 9"], first.Game.Do(Rung));
        }

        await using var server = Start();
        Assert.Equal(arrived, server.Game.Now);
    }

    [Fact]
    public async Task EveryMomentCanBeReached()
    {
        foreach (string moment in Journey.Moments)
        {
            await using var server = new TestServer();
            server.Game.Reach(moment, server.Game.MakeGuest("device", StartingState.Settled));
            var client = server.Client();
            await client.SignIn();
            Assert.True((bool)(await client.Post("UserService.loadInfo"))["success"]!, moment);
        }
    }

    private static List<string> Rung(Turn turn) => turn.Record<Belfry>().Rung;

    /// <summary>Bell 1 rings every 30 seconds, the others once.</summary>
    private TestServer Start(DateTimeOffset? now = null)
    {
        var server = new TestServer(folder, start: now);
        server.Game.Schedule.Handlers["bell"] = (turn, entry) =>
        {
            Rung(turn).Add($"{entry.Id} at {turn.Now - turn.Server.Founded}");
            if (entry.Id == 1)
                turn.Agenda.Plan(turn.Now + 30, entry.Kind, entry.Id);
        };
        return server;
    }

    private sealed class Belfry
    {
        public List<string> Rung { get; set; } = [];
    }
}
