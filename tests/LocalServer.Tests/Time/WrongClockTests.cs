using LocalServer.Events.Boat;

namespace LocalServer.Tests.Time;

/// <summary>The machine's clock ran a year ahead for one evening, and has been put right.</summary>
public sealed class WrongClockTests : IDisposable
{
    private static readonly TimeSpan ahead = TimeSpan.FromDays(365);

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task NothingWaitsForTheFalseDate()
    {
        int uid;
        long answerIn;
        await using (var wrong = new TestServer(folder))
        {
            wrong.Clock.Advance(ahead);
            var client = wrong.Client();
            await client.SignIn();
            uid = client.Number;
            Assert.True((bool)(await client.Post("GameService.getReward"))["success"]!);
            wrong.Game.Players.Change(uid, player =>
            {
                player.Give(Goods.Of(PlayerValue.Level, 10));
                player.Pay(Goods.Of(PlayerValue.Stamina, 5));
                player.Section<MagicBoat>().Fusions[3] = new Fusion { Ready = player.Now + Calendar.Hour };
            });
            answerIn = wrong.Game.Do(turn => turn.Agenda.When("habits.hour", uid)!.Value - turn.Now);
        }

        await using var server = new TestServer(folder);
        var back = server.Client();
        await back.SignIn();
        await back.Post("UserService.loadInfo");
        int stamina = Stamina();
        Assert.Equal(answerIn, server.Game.Do(turn => turn.Agenda.When("habits.hour", uid)!.Value - turn.Now));
        Assert.True(server.Game.Players.Look(uid)!.Section<MagicBoat>().Fusions[3].Ready <= server.Game.Now.ToUnixTimeSeconds());

        server.Clock.Advance(TimeSpan.FromSeconds(2 * Vigour.SecondsPerStamina));
        Assert.Equal(stamina + 2, Stamina());

        // It counts as taken today.
        Assert.False((bool)(await back.Post("GameService.getReward"))["success"]!);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True((bool)(await back.Post("GameService.getReward"))["success"]!);

        int Stamina() => server.Game.Do(turn => turn.Other(uid).Section<Vigour>().Count(turn.Other(uid), PlayerValue.Stamina));
    }
}
