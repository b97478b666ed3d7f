namespace LocalServer.Tests;

public class RewardTests
{
    [Fact]
    public async Task AClanIsChosenOnceAndAStagePaysOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        int before = (int)(await client.SignIn())["playerInfo"]!["curCard"]!;

        var info = await Complete("0", clan: "2");
        Assert.Equal((2, 1, before + 5), ((int)info["clan"]!, (int)info["fte"]!, (int)info["curCard"]!));
        info = await Complete("0", clan: "1");
        Assert.Equal((2, before + 5), ((int)info["clan"]!, (int)info["curCard"]!));
        info = await Complete("102", clan: "1");
        Assert.Equal((1, "001", 2), ((int)info["fte"]!, (string)info["fteEx"]!, (int)info["clan"]!));

        async Task<JsonNode> Complete(string stage, string clan) =>
            (await client.Post("UserService.completeFTE", ("FTEId", stage), ("clan", clan)))["playerInfo"]!;
    }

    [Fact]
    public async Task TheHandbookPaysForEachDiscoveryOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Players.Change(client.Number, p =>
        {
            p.Give(Goods.Card(42), Goods.Card(64), Goods.Card(550000));
            p.Section<CardCollection>().Cards.Clear();
        });

        var book = await client.Post("CardService.getCardHandbook");
        Assert.Equal([1, 2, 3, 7, 15, 42, 55, 64], Collected(book, "cards", "baseId"));
        Assert.Equal([111, 129, 130], Collected(book, "groups", "groupId"));
        Assert.Equal(4, (int)(await Claim("cards", "42,64,64,90,"))["gems"]!);
        Assert.Equal(2, (int)(await Claim("cards", "42,55,"))["gems"]!);
        Assert.Equal(5, (int)(await Claim("groups", "111,101,"))["gems"]!);
        Assert.Equal(ErrorCode.NothingToClaim, (int)(await Claim("groups", "111,"))["code"]!);

        Task<JsonObject> Claim(string type, string ids) =>
            client.Post("CardService.getCardHandbookReward", ("rewardType", type), ("rewardIds", ids));

        static IEnumerable<int> Collected(JsonObject book, string list, string id) =>
            book[list]!.AsArray().Where(entry => (int)entry!["collect"]! == 1).Select(entry => (int)entry![id]!).Order();
    }

    [Fact]
    public async Task SpendingIsCountedInEachEditionAndPaidOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(ErrorCode.NothingToClaim, await Claim());
        server.Game.Players.Change(client.Number, p => p.Pay(Goods.Gems(60)));

        var spending = await Spending();
        Assert.Equal((60, 1, 0), ((int)spending["curConsumption"]!, Status(spending, 0), Status(spending, 1)));
        Assert.Equal(0, await Claim());
        Assert.Equal(ErrorCode.AlreadyClaimed, await Claim());
        Assert.Equal(2, Status(await Spending(), 0));
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Equal((0, 0), ((int)(await Spending())["curConsumption"]!, Status(await Spending(), 0)));

        async Task<int> Claim() => (int)(await client.Post("SpendGemsEventService.giveRewards", ("id", "101")))["code"]!;
        async Task<JsonNode> Spending() => (await client.Post("GameService.getEventCenterInfo"))["EventItems"]!.AsArray().First(e => (int)e!["id"]! == 1)!["consumptionInfo"]!;
        static int Status(JsonNode spending, int tier) => (int)spending["consumptionItems"]![tier]!["status"]!;
    }

    [Fact]
    public async Task GiftsComeInTheirTimeAndOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(300, (int)(await client.Post("UserService.loadInfo"))["specialGift"]!["countDown"]!);

        Assert.False(await Comes());
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.True(await Comes());
        Assert.False(await Comes());
        server.Clock.Advance(TimeSpan.FromMinutes(15));
        Assert.True(await Comes());

        int gid = (int)(await client.Post("GiftBoxService.getGifts"))["gifts"]![0]!["giftGid"]!;
        Assert.True((bool)(await client.Post("GiftBoxService.receiveGift", ("giftGid", $"{gid}")))["success"]!);
        Assert.Equal(ErrorCode.AlreadyClaimed, (int)(await client.Post("GiftBoxService.receiveGift", ("giftGid", $"{gid}")))["code"]!);
        Assert.Equal(2, (await client.Post("GiftBoxService.receiveAllGifts"))["gifts"]!.AsArray().Count);

        async Task<bool> Comes() => (bool)(await client.Post("MailService.claimSpecialGifts"))["success"]!;
    }

    [Fact]
    public async Task AnAchievementPaysWhenItIsReached()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(ErrorCode.NothingToClaim, await Claim());
        server.Game.Players.Change(client.Number, p => p.Give(Goods.Of(PlayerValue.Level, 5)));
        Assert.Equal(0, await Claim());
        Assert.Equal(ErrorCode.AlreadyClaimed, await Claim());

        async Task<int> Claim() => (int)(await client.Post("AchieveService.getAchieveReward", ("id", "1")))["code"]!;
    }

    [Fact]
    public async Task ARareCardTakesItsTimeToUnlock()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Players.Change(client.Number, p => p.Give(Goods.Card(85)));
        string rare = "6";

        Assert.Equal((1, 0), await Toggle(rare));
        Assert.Equal((2, 3600), await Toggle(rare));
        Assert.Equal((1, 0), await Toggle(rare));
        await Toggle(rare);
        server.Clock.Advance(TimeSpan.FromHours(1));
        var cards = (await client.Post("CardService.getCardsEnhance"))["cards"]!.AsArray();
        Assert.Equal(0, (int)cards.Single(c => (int)c!["gid"]! == 6)!["lock_state"]!);
        await Toggle("1");
        Assert.Equal((0, 0), await Toggle("1"));

        async Task<(int, int)> Toggle(string gid)
        {
            var card = (await client.Post("CardService.toogleCardLockState", ("gid", gid)))["lockcard"]!;
            return ((int)card["lock_state"]!, (int)card["unlock_countdown"]!);
        }
    }

    [Fact]
    public async Task AtTheEndOfASeasonAPlayerMovesWithWhatTheyChose()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        int uid = client.Number;
        server.Game.Players.Change(uid, p => p.Give(Goods.Card(85), Goods.Gems(50)));

        var offers = (await client.Post("MigrationService.getInfo"))["targets"]!.AsArray();
        Assert.Equal([(1, 2), (2, 3)], offers.Select(o => ((int)o!["type"]!, (int)o["target"]!)));
        await client.Post("CardService.getCardHandbookReward", ("rewardType", "cards"), ("rewardIds", "85"));
        server.Game.Players.Change(uid, p => p.Section<Achievements>().Claimed.Add(11));
        Assert.False((bool)(await client.Post("MigrationService.apply", ("target", "3"), ("saveList", "[6,99]")))["success"]!);
        Assert.True((bool)(await client.Post("MigrationService.apply", ("target", "3"), ("saveList", "[6]")))["success"]!);
        Assert.Equal(10944, (int)(await client.Post("MigrationService.apply", ("target", "2")))["code"]!);
        Assert.Equal(1, (int)(await client.SignIn())["world"]!);

        server.Clock.Advance(TimeSpan.FromDays(28));
        var moved = await client.SignIn();
        Assert.Equal((uid, 3, 352), ((int)moved["uid"]!, (int)moved["world"]!, (int)moved["playerInfo"]!["gems"]!));
        Assert.Equal(6, (int)moved["playerInfo"]!["curCard"]!);
        Assert.Contains(server.Game.Players.Look(uid)!.Section<CardCollection>().Cards, card => card.Id == 85);
        var page = (await client.Post("CardService.getCardHandbook"))["cards"]!.AsArray().Single(c => (int)c!["baseId"]! == 85)!;
        Assert.Equal((1, 1), ((int)page["collect"]!, (int)page["reward"]!));
        Assert.True((bool)(await client.Post("AchieveService.getAchieve"))["items"]!.AsArray().Single(a => (int)a!["ID"]! == 11)!["bClaimed"]!);
    }
}
