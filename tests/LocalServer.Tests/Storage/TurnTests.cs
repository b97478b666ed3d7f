namespace LocalServer.Tests.Storage;

public sealed class TurnTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("a gift to nobody", typeof(Refusal))]
    [InlineData("a gift to another realm", typeof(Refusal))]
    [InlineData("a fault", typeof(InvalidOperationException))]
    public async Task WhatEndsBadlyLeavesNothingBehind(string ending, Type thrown)
    {
        await using var server = new TestServer(folder);
        var game = server.Game;
        int[] uids = [.. new[] { "giver", "taker", "stranger" }.Select(device => game.MakeGuest(device, StartingState.New))];
        game.Players.Change(uids[2], stranger => stranger.Section<Profile>().Realm = 2);
        game.Schedule.Handlers["pot.pay"] = (_, _) => { };
        game.Do(turn => turn.Keep(7, new Pot { Gold = 1 }));
        bool isTold = false;

        Assert.Throws(thrown, () => game.Players.Change(uids[0], giver =>
        {
            var turn = giver.Turn;
            giver.Pay(Goods.Gold(500));
            turn.Neighbour(uids[1]).Give(Goods.Gold(400));
            turn.Record<Pot>(turn.NewId<Pot>()).Gold = 100;
            turn.Delete<Pot>(7);
            turn.Agenda.Plan(turn.Now + 5, "pot.pay");
            turn.Afterwards(() => isTold = true);
            _ = ending switch
            {
                "a gift to nobody" => turn.Other(999_999),
                "a gift to another realm" => turn.Neighbour(uids[2]),
                _ => throw new InvalidOperationException(),
            };
        }));

        Assert.All(uids, uid => Assert.Equal(10_000, game.Players.Look(uid)!.Section<Purse>()[PlayerValue.Gold]));
        Assert.Equal(["7"], game.Do(turn => turn.Ids<Pot>()));
        Assert.Equal(1, game.Do(turn => turn.NewId<Pot>()));
        Assert.Null(game.Do(turn => turn.Agenda.When("pot.pay")));
        Assert.False(isTold);
    }

    [Fact]
    public async Task AFaultWhileTheReplyIsFilledTakesThePaymentBack()
    {
        await using var server = new TestServer(folder);
        var client = server.Client();
        int uid = (int)(await client.SignIn())["uid"]!;
        // The reward is given, and then the player's record fails on points that aren't there.
        server.Game.Players.Change(uid, player => player.Section<Vigour>().NightmareStamina = null!);

        Assert.Equal(ErrorCode.ServerFault, await client.Code("GameService.getReward"));
        Assert.Equal(10_000, server.Game.Players.Look(uid)!.Section<Purse>()[PlayerValue.Gold]);
        server.Faults.Clear();
    }

    [Fact]
    public async Task RecordsBelongToTheirRealmAndOutliveARestart()
    {
        await using (var first = new TestServer(folder))
        {
            first.Game.Do(turn =>
            {
                for (int i = 0; i < 11; i++)
                    turn.Record<Pot>(turn.NewId<Pot>(first: 8)).Gold = i + 1;
                turn.Delete<Pot>(9);
                turn.Keep(3, new Pot());
                // Only looked at.
                turn.Record<Pot>(4);
                turn.Record(5, () => new Pot { Gold = 99 });
                Assert.Equal([0, 1, 3, 4], turn.Records<Pot>().Take(4).Select(pot => pot.Gold));
            });
            first.Game.Do(turn => turn.Delete<Pot>(10));
        }

        await using var server = new TestServer(folder);
        Assert.Equal([0, 1, 4, 5], server.Game.Do(turn => turn.Records<Pot>().Take(4).Select(pot => pot.Gold).ToList()));
        Assert.Null(server.Game.Do(turn => turn.Find<Pot>(5)));
        Assert.Empty(server.Game.Do(turn => turn.Ids<Pot>(), realm: 2));
        Assert.Equal(19, server.Game.Do(turn => turn.NewId<Pot>(), realm: 2));
    }

    [Fact]
    public async Task ARequestRepeatedAfterARestartGetsItsFirstAnswer()
    {
        string form;
        byte[]? answer;
        await using (var first = new TestServer(folder))
        {
            var client = first.Client();
            await client.SignIn();
            for (int flag = 2; flag < 70; flag++)
                await client.Post("FlagService.setFlag", ("id", flag));
            form = client.Form("GameService.getReward");
            answer = await client.Send(form);
            Assert.Equal(AnswerMemory.Most, first.Game.Rows.Of($"answers/{client.Uid}").Count);
            Assert.DoesNotContain(client.Token, string.Concat(first.Game.Rows.Of($"answers/{client.Uid}").Keys));
        }

        await using var server = new TestServer(folder);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(answer, await server.Client().Send(form));
        Assert.Equal(12_000, (int)(await server.Client().SignIn())["playerInfo"]!["gold"]!);
    }

    [Fact]
    public async Task LuckGoesOnAfterARestartAsIfThereHadBeenNone()
    {
        await using var unbroken = new TestServer();
        int[] expected = [Roll(unbroken), Roll(unbroken), Roll(unbroken)];

        var rolled = new List<int>();
        for (int start = 1; start <= 3; start++)
        {
            await using var server = new TestServer(folder, options => options with { Seed = start });
            rolled.Add(Roll(server));
        }

        Assert.Equal(expected, rolled);
        Assert.Distinct(rolled);

        static int Roll(TestServer server)
        {
            int uid = server.Game.MakeGuest("device", StartingState.New);
            return server.Game.Do(turn => turn.Other(uid).Random.Next());
        }
    }

    [Fact]
    public async Task OfAnInhabitantOnlyWhatPlayChangedIsStored()
    {
        await using var server = new TestServer(folder);
        server.Game.Players.MakeInhabitant = blank =>
        {
            blank.Section<Profile>().Name = "Ansa";
            blank.Section<Purse>().Amounts[PlayerValue.Gold] = 5;
            return blank.Uid == 12;
        };

        server.Game.Players.Change(12, ansa => ansa.Section<Purse>().Amounts[PlayerValue.Gold] += ansa.Section<Profile>().Name.Length);

        Assert.Equal(9, server.Game.Players.Look(12)!.Section<Purse>()[PlayerValue.Gold]);
        Assert.Equal([nameof(Purse)], server.Game.Rows.Of("player/12").Keys);
        Assert.Null(server.Game.Players.Look(13));
    }

    [Fact]
    public async Task LookingAtTheHomeScreenChangesNothing()
    {
        await using var server = new TestServer();
        int uid = server.Game.MakeGuest("device", StartingState.Rich);
        server.Clock.Advance(TimeSpan.FromDays(3));

        var changed = server.Game.Do(turn =>
        {
            turn.Other(uid).Fill(SharedRecord.Home, turn.Other(uid).Info());
            return turn.Transaction.Seal().Select(row => $"{row.Owner} {row.Name}").ToList();
        });

        Assert.Empty(changed);
    }

    private sealed class Pot
    {
        public int Gold { get; set; }
    }
}
