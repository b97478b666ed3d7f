using LocalServer.Inventory;

namespace LocalServer.Tests.Inventory;

public class ItemTests
{
    [Theory]
    [InlineData("ItemService.buyItem", "itemId=10052&itemCount=1&shopIndex=0", ItemError.NotForSale)]
    [InlineData("ItemService.buyItem", "itemId=4&itemCount=999&shopIndex=0", ErrorCode.NotEnoughGems)]
    [InlineData("ItemService.buyItem", "itemId=4&itemCount=-1&shopIndex=0", ErrorCode.Malformed)]
    [InlineData("ItemService.buyItem", "exchangeId=4&itemCount=1&shopIndex=99", ItemError.NotForSale)]
    [InlineData("ItemService.useItem", "itemId=2&itemCount=1", ItemError.StaminaFull)]
    [InlineData("ItemService.useItem", "itemId=10061&itemCount=1", ItemError.NotUsable)]
    [InlineData("ItemService.useItemEx", "itemId=1004&itemCount=1", ErrorCode.NotEnoughItems)]
    [InlineData("ItemService.sellItem", "itemId=2&itemCount=1", ItemError.Worthless)]
    [InlineData("ItemService.sellItem", "itemId=10061&itemCount=10", ErrorCode.NotEnoughItems)]
    [InlineData("ItemService.fuseStone", "id=10062&count=3", ErrorCode.NotEnoughItems)]
    [InlineData("ItemService.fuseStone", "id=4&count=1", ErrorCode.NotThere)]
    [InlineData("PackService.collectCardtoDeck", "content=2_15:1:2,2_15:1:2", ErrorCode.NotThere)]
    [InlineData("PackService.collectCardtoDeck", "content=2_15:1:-1", ErrorCode.Malformed)]
    [InlineData("PackService.collectCardtoDeck", "content=", ErrorCode.Malformed)]
    [InlineData("PackService.sellCardtoDeck", "content=2_15:1:1,1_4:0:1,", ItemError.Worthless)]
    public async Task WhatTheClientShouldNotAskChangesNothing(string action, string form, int code)
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        string before = Belongings(player);

        var reply = await Post(player, action, form);

        Assert.Equal(code, (int)reply["code"]!);
        Assert.Equal(before, Belongings(player));
    }

    [Fact]
    public async Task StonesAreFusedAndSold()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];

        await Post(player, "ItemService.fuseStone", "id=10062&count=2");
        var sale = await Post(player, "ItemService.sellItem", "itemId=10062&itemCount=1");

        Assert.Equal("""[{"itemId":10062,"itemCount":1}]""", sale["userItems"]!.ToJsonString());
        Assert.Equal((1, gold + 260), (player.Now.Section<Backpack>()[10061], player.Now.Section<Purse>()[PlayerValue.Gold]));
    }

    [Fact]
    public async Task AChestGivesWhatItsReplyNames()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        player.Change(p => p.Give(Goods.Item(1002, 3)));
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];

        var reply = await Post(player, "ItemService.useItemEx", "itemId=1002&itemCount=2");

        int found = reply["added"]!.AsArray().Where(thing => (int)thing!["type"]! == 3).Sum(thing => (int)thing!["count"]!);
        Assert.InRange(found, 3000, 6000);
        Assert.Equal((1, gold + found), (player.Now.Section<Backpack>()[1002], player.Now.Section<Purse>()[PlayerValue.Gold]));
    }

    [Fact]
    public async Task TheVaultGivesOutOnlyWhatFindsRoom()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        player.Change(p => p.Section<CardCollection>().Limit = p.Section<CardCollection>().Cards.Count + 2);

        var reply = await player.Client.Post("PackService.collectCardtoDeck");
        Assert.Equal([2, 1], reply["added"]!.AsArray().Select(thing => (int)thing!["count"]!));
        Assert.Equal("inventory.hint.vault", (string?)reply["tip"]![0]!["key"]);
        Assert.Equal(["2_15:1"], player.Now.Section<CardVault>().Content);
        Assert.Equal((0, 1), (player.Now.Section<CardCollection>().Room, player.Now.Section<Backpack>()[4]));
        Assert.Equal(ItemError.NoRoom, (int)(await player.Client.Post("PackService.collectCardtoDeck"))["code"]!);

        // What came back was news, until it is gone.
        Assert.True((bool)player.Now.Info()["globalPackChanged"]!);
        await player.Client.Post("PackService.sellCardtoDeck", ("content", "2_15:1:1"));
        Assert.False((bool)player.Now.Info()["globalPackChanged"]!);
    }

    [Fact]
    public async Task PagesLimitWhatTheBackpackHolds()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        int[] things = [.. player.Now.World.Items.Select(item => item.Id).Where(id => id is not (10061 or 5 or 15002)).Take(47)];
        player.Change(p => p.Give([.. things.Select(id => Goods.Item(id))]));

        // What is there already is filled up, and what is bought needs no room.
        player.Change(p => p.Give(Goods.Item(10061, 995), Goods.Item(5, 2), Goods.Gems(500)));
        Assert.Equal((999, 0), (player.Now.Section<Backpack>()[10061], player.Now.Section<Backpack>()[5]));
        Assert.Equal(["1_10061:5", "1_5:2"], player.Now.Section<CardVault>().Content[^2..]);
        player.Change(p => ItemShop.Buy(p, 5, 1));
        Assert.Equal(1, player.Now.Section<Backpack>()[5]);
        player.Change(p => ItemShop.SpendOrBuy(p, 5));

        await player.Client.Post("ItemService.unLockInventorySlots");
        await Post(player, "PackService.collectCardtoDeck", "content=1_5:0:2,1_10061:0:5");
        Assert.Equal((1004, 2), (player.Now.Section<Backpack>()[10061], player.Now.Section<Backpack>()[5]));
    }

    [Fact]
    public async Task WhatCameAlongFromAnotherRealmIsUsedLast()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        player.Change(Imports.Pack);
        player.Change(p => p.Give(Goods.Item(10061, 4)));
        Assert.Equal("[9]", await Foreign());

        player.Change(p => p.Pay(Goods.Item(10061, 10)));
        player.Change(p => p.Give(Goods.Item(10061, 5)));
        Assert.Equal("[3]", await Foreign());

        async Task<string> Foreign() => (await player.Client.Post("ItemService.getPrivateInventoryEx"))["numbersOfGlobal"]!.ToJsonString();
    }

    private static async Task<TestPlayer> Stocked(TestServer server)
    {
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Pay([.. p.Section<Backpack>().All]);
            p.Give(Goods.Item(10061, 9));
            p.Section<CardVault>().Content.Clear();
            p.Section<CardVault>().Store(Goods.Card(15, 2), Goods.Item(4), Goods.Card(15));
        });
        return player;
    }

    private static Task<JsonObject> Post(TestPlayer player, string action, string form) =>
        player.Client.PostForm(action, form);

    private static string Belongings(TestPlayer player) =>
        string.Join(',', player.Now.Section<Backpack>().All.Concat(player.Now.Section<CardVault>().Stacks)) + player.Now.Info();
}
