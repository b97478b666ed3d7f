namespace LocalServer.Tests.Cards;

public sealed class CollectionTests
{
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
}
