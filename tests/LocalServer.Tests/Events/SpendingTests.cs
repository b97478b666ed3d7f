using LocalServer.Pace;

namespace LocalServer.Tests.Events;

public sealed class SpendingTests
{
    [Fact]
    public async Task SpendingIsCountedInEachEditionAndPaidOnce()
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(ErrorCode.NothingToClaim, await Claim());
        server.Game.Players.Change(client.Number, p =>
        {
            p.Section<Progress>().Level = Unlocks.LevelOf(Feature.Events);
            p.Pay(Goods.Gems(60));
        });

        var spending = await Spending();
        Assert.Equal((60, 1, 0), ((int)spending["curConsumption"]!, Status(spending, 0), Status(spending, 1)));
        Assert.Equal(0, await Claim());
        Assert.Equal(ErrorCode.AlreadyClaimed, await Claim());
        Assert.Equal(2, Status(await Spending(), 0));
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Equal((0, 0), ((int)(await Spending())["curConsumption"]!, Status(await Spending(), 0)));

        Task<int> Claim() => client.Code("SpendGemsEventService.giveRewards", ("id", 101));
        async Task<JsonNode> Spending() =>
            (await client.Post("GameService.getEventCenterInfo"))["EventItems"]!.AsArray().First(e => (int)e!["id"]! == 1)!["consumptionInfo"]!;
        static int Status(JsonNode spending, int tier) => (int)spending["consumptionItems"]![tier]!["status"]!;
    }
}
