using LocalServer.Deeds;
using LocalServer.Events;
using LocalServer.MiniGames;
using LocalServer.MiniGames.Harvest;
using LocalServer.MiniGames.ScratchCards;
using LocalServer.MiniGames.Slots;

namespace LocalServer.Tests.MiniGames;

public sealed class LuckRulesTests
{
    [Fact]
    public void OnlyThreeOfAKindWinAndTheHouseKeepsALittle()
    {
        var luck = new Random(1);
        var draws = Enumerable.Range(0, 100_000).Select(_ => Reels.Draw(luck)).ToList();

        Assert.DoesNotContain(draws, draw => draw.Rate > 0 != draw.Line.All(symbol => symbol != "" && symbol == draw.Line[0]));
        Assert.InRange(draws.Average(draw => draw.Rate), 0.88, 0.99);
    }

    [Fact]
    public async Task FreeChipsAreBetFirstAndAllowancesHoldAtEveryCounter()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server, "slotMachine");
        Assert.Equal(MiniGameError.NotEnoughChips, await client.Code("SlotMachineService.getLottery", ("cost", 600)));

        await client.Post("SlotMachineService.buyitem", ("type", "chips"), ("itemId", 10129), ("cost", 2000));
        var draw = await client.Post("SlotMachineService.getLottery", ("cost", 600));
        Assert.Equal(0, (int)draw["bindJeton"]!);
        Assert.Equal(1_900 + 600 * (int)draw["SlotMachineRewards"]!["rate"]!, (int)draw["normalJeton"]!);
        Assert.Throws<Refusal>(() => server.Game.Players.Change(uid, player => LocalServer.Inventory.ItemShop.Buy(player, SlotActions.Chip, 1)));

        // Gold buys chips, but gems take chips that were won, and aren't among the prizes before.
        server.Game.Players.Change(uid, player => player.Section<SlotPlay>().ChipsWon = 0);
        Assert.False(await SellsGems());
        Assert.Equal(MiniGameError.NotEnoughWon, await client.Code("SlotMachineService.buyitem", ("type", "gems"), ("itemId", 10158), ("cost", 1)));
        server.Game.Players.Change(uid, player => player.Section<SlotPlay>().ChipsWon = 5_000);
        Assert.True(await SellsGems());
        int gems = Amount(server, uid, PlayerValue.RealmGems);
        await client.Post("SlotMachineService.buyitem", ("type", "gems"), ("itemId", 10158), ("cost", 30));
        Assert.Equal(MiniGameError.AllowanceUsed, await client.Code("SlotMachineService.buyitem", ("type", "gems"), ("itemId", 10158), ("cost", 1)));
        Assert.Equal(gems + 30, Amount(server, uid, PlayerValue.RealmGems));

        server.Clock.Advance(
            TimeSpan.FromSeconds(Calendar.At("slotMachine", server.Game.Now.ToUnixTimeSeconds()).End - server.Game.Now.ToUnixTimeSeconds()));
        Assert.Equal(ErrorCode.NotRunning, await client.Code("SlotMachineService.getLottery", ("cost", 100)));

        async Task<bool> SellsGems() =>
            (await client.Post("ItemService.getItems"))["slotMachineItems"]!.ToJsonString().Contains("10158", StringComparison.Ordinal);
    }

    [Fact]
    public async Task TheWheelTakesPlainGemsTwiceAsManyEachTime()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server, "wheel");
        var (gems, realmGems) = (Amount(server, uid, PlayerValue.Gems), Amount(server, uid, PlayerValue.RealmGems));
        for (int spin = 0; spin < 4; spin++)
            realmGems += (int)(await client.Post("TurntableService.getWorldGems"))["rewardWorldGem"]!;

        Assert.Equal((gems - 300, realmGems), (Amount(server, uid, PlayerValue.Gems), Amount(server, uid, PlayerValue.RealmGems)));
    }

    [Theory]
    [InlineData("scratch", "ScratchCardsService.scratch", "target", "5")]
    [InlineData("wheel", "TurntableService.getWorldGems", "any", "0")]
    [InlineData("slotMachine", "SlotMachineService.getLottery", "cost", "100")]
    public async Task ATurnCountsWhicheverGameItIs(string game, string action, string name, string value)
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server, game);
        await client.Post(action, (name, value));
        Assert.Equal(1, server.Game.Players.Look(uid)!.Tally(Deed.GamePlayed));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task AFinishedCardIsHandedOutOnceAfterTheEventHasEnded(bool comesInTime)
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server, "scratch");
        int seconds = (int)(await client.Post("ScratchCardsService.getInfo"))["endCountDown"]!;
        await client.Post("ScratchCardsService.scratch", ("target", 5));
        Assert.Equal(MiniGameError.AlreadyScratched, await client.Code("ScratchCardsService.scratch", ("target", 5)));
        Assert.Equal(ErrorCode.NothingToClaim, await client.Code("ScratchCardsService.claim"));
        var uncovered = (await client.Post("ScratchCardsService.scratchAll"))["mapInfo"]!.AsArray();
        Assert.Equal(6, uncovered.Count(cell => (int)cell! == 1));
        Assert.Equal(ErrorCode.NotEnoughItems, await client.Code("ScratchCardsService.scratchAll"));
        server.Game.Players.Change(uid, player => player.Give(Goods.Item(ScratchActions.Ticket, 6)));
        await client.Post("ScratchCardsService.scratchAll");

        server.Clock.Advance(TimeSpan.FromSeconds(seconds + (comesInTime ? 60 : 3_600)));
        Assert.Equal(comesInTime ? ErrorCode.NotRunning : EventError.Over, await client.Code("ScratchCardsService.scratchAll"));
        Assert.Equal(comesInTime, (await client.Post("ScratchCardsService.claim")).ContainsKey("reward"));
        server.Clock.Advance(TimeSpan.FromHours(1));
        Assert.Equal(EventError.Over, await client.Code("ScratchCardsService.claim"));
        Assert.Equal(1, server.Game.Do(turn => turn.Other(uid).Section<ScratchSeries>().Claimed));
    }

    [Fact]
    public async Task ABegunScratchCardWaitsForTheNextEvent()
    {
        await using var server = new TestServer();
        var (client, _) = await Enter(server, "scratch");
        int card = (int)(await client.Post("ScratchCardsService.getInfo"))["cardId"]!;
        await client.Post("ScratchCardsService.scratch", ("target", 5));
        server.Clock.Advance(TimeSpan.FromDays(6));

        var next = await client.Post("ScratchCardsService.getInfo");
        Assert.Equal((card, 1, 1), ((int)next["cardId"]!, (int)next["map"]![5]!, next["map"]!.AsArray().Count(cell => (int)cell! == 1)));
    }

    [Fact]
    public async Task ASeriesOfScratchCardsWaitsForTheNextEventUntilItsLastCardIsTaken()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server, "scratch");
        server.Game.Players.Change(uid, player => player.Give(Goods.Item(ScratchActions.Ticket, 100)));
        foreach (int left in new[] { 2, 1, 0, 2 })
        {
            await client.Post("ScratchCardsService.scratchAll");
            await client.Post("ScratchCardsService.claim");
            server.Clock.Advance(TimeSpan.FromDays(6));
            Assert.Equal(left > 0 ? left : 3, (int)(await client.Post("ScratchCardsService.getInfo"))["leftCards"]!);
        }
    }

    [Fact]
    public async Task OnlyTheRunningHarvestCanBePlayed()
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client();
        await client.SignIn();

        for (int turn = 0; turn < 2; turn++)
        {
            var home = new JsonObject();
            HarvestActions.AddTo(server.Game.Players.Look(client.Number)!, home);
            int running = (int)home["miniGame"]!["id"]!;
            Assert.Equal(EventError.Over, (int)(await Play(3 - running))["code"]!);
            Assert.NotNull((await Play(running))["reward"]);
            server.Clock.Advance(TimeSpan.FromSeconds((int)home["miniGame"]!["countdown"]!));
        }

        Task<JsonObject> Play(int edition) =>
            client.Post("MiniGameService.playMiniGame", ("gameId", edition), ("position", 1), ("batch", 0));
    }

    private static int Amount(TestServer server, int uid, PlayerValue value) => server.Game.Do(turn => turn.Other(uid).Section<Purse>()[value]);

    private static async Task<(TestClient Client, int Uid)> Enter(TestServer server, string moment)
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client("device");
        await client.SignIn();
        int uid = client.Number;
        server.Game.Reach(moment, uid);
        server.Game.Players.Change(uid, player => player.Pay([.. player.Section<Backpack>().All]));
        return (client, uid);
    }
}
