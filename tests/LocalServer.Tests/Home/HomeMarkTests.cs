using LocalServer.Events.Boat;
using LocalServer.Inventory;

namespace LocalServer.Tests.Home;

public sealed class HomeMarkTests
{
    /// <summary>By the icon's name: a moment at which it shows, and the requests that take what waits behind it.</summary>
    [Theory]
    [InlineData("event.1", "donation.repair", 2, "DonateCardsService.refund cardId=$0", "DonateCardsService.refund cardId=$1")]
    [InlineData("event.2", "boat.open", 1, "CardService.getFuseCard star=2")]
    [InlineData("event.3", "forest.finished", 1, "ForestCollectService.claimReward forestType=$0")]
    [InlineData("event.5", "snowball", 3, "SnowFightService.enter")]
    [InlineData("event.6", "scratch", 6, "ScratchCardsService.scratch target=0", "ScratchCardsService.scratch target=1", "ScratchCardsService.scratch target=2",
        "ScratchCardsService.scratch target=3", "ScratchCardsService.scratch target=4", "ScratchCardsService.scratch target=5")]
    [InlineData("event.7", "bingo", 1, "CardsBingoService.getCards")]
    [InlineData("event.8", "guess", 1, "GuessCardsService.enter", "GuessCardsService.claim target=0")]
    [InlineData("event.10", "dailyChest", 1, "DailyChestService.claim testOffset=$0")]
    [InlineData("slots", "slotMachine", 5, "SlotMachineService.getLottery cost=500")]
    [InlineData("harvest", "harvest", 1, "MiniGameService.getMiniGame gameId=$0", "MiniGameService.playMiniGame gameId=$0 position=1 batch=0")]
    [InlineData("festival", "festival.winter", 3, "FestivalGameService.getGameInfo gameId=2", "FestivalGameService.refreshGame gameId=2",
        "FestivalGameService.refreshGame gameId=2", "FestivalGameService.refreshGame gameId=2")]
    [InlineData("pumpkin", "festival.autumn", 2, "HalloweenEventService.claim pumpkinId=1 pumpkinVersion=0", "HalloweenEventService.claim pumpkinId=2 pumpkinVersion=0")]
    [InlineData("events", "event.gems", 1, "SpendGemsEventService.giveRewards id=101")]
    public async Task AnIconIsMarkedUntilWhatWaitsBehindItIsTaken(string icon, string moment, int waiting, params string[] requests)
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client("device");
        await client.SignIn();
        server.Game.Reach(moment, client.Number);
        server.Game.Players.Change(client.Number, player => player.Pay([.. player.Section<Backpack>().All]));
        if (icon == "events")
            server.Game.Players.Change(client.Number, player => player.Pay(Goods.Gems(60)));
        if (icon == "event.2")
            server.Game.Players.Change(client.Number, player => player.Section<MagicBoat>().Fusions[2] = new Fusion { Ready = player.Now, Cards = [Goods.Card(60)] });

        var home = await client.Post("UserService.loadInfo");
        Assert.Equal(waiting, MarkOf(home));
        string[] names = icon switch
        {
            "event.1" => [.. (await client.Post("DonateCardsService.getRepairInfo"))["donateCards"]!.AsArray().Select(card => $"{card!["cardId"]}")],
            "event.3" => [(await client.Post("ForestCollectService.getcollectInfo"))["forestPlayerInfo"]!.AsObject().First().Key],
            "event.10" => [$"{(await client.Post("DailyChestService.getInfo"))["todayId"]}"],
            "harvest" => [$"{home["miniGame"]!["id"]}"],
            _ => [],
        };
        foreach (string request in requests)
        {
            string filled = names.Index().Aggregate(request, (text, name) => text.Replace($"${name.Index}", name.Item, StringComparison.Ordinal));
            string[] parts = filled.Split(' ', 2);
            Assert.Equal(0, (int)(await client.PostForm(parts[0], parts.ElementAtOrDefault(1) ?? "", ' '))["code"]!);
        }

        if (icon is not "event.3")
            Assert.Equal(0, MarkOf(await client.Post("UserService.loadInfo")));

        int MarkOf(JsonObject reply) => (int?)reply["marks"]?[icon] ?? 0;
    }
}
