using LocalServer.Inventory;
using LocalServer.MiniGames.Slots;
using LocalServer.Rewards;
using LocalServer.Shop.Payments;

namespace LocalServer.Tests.Inventory;

public sealed class ItemTests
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

        var reply = await player.Client.Post(action, TestClient.Pairs(form));

        Assert.Equal(code, (int)reply["code"]!);
        Assert.Equal(before, Belongings(player));
    }

    [Fact]
    public async Task StonesAreFusedAndSold()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];

        await player.Client.Post("ItemService.fuseStone", ("id", 10062), ("count", 2));
        var sale = await player.Client.Post("ItemService.sellItem", ("itemId", 10062), ("itemCount", 1));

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

        var reply = await player.Client.Post("ItemService.useItemEx", ("itemId", 1002), ("itemCount", 2));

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
        Assert.Equal(ItemError.NoRoom, await player.Client.Code("PackService.collectCardtoDeck"));

        // What came back was news, until it is gone.
        Assert.True((bool)player.Now.Info()["globalPackChanged"]!);
        await player.Client.Post("PackService.sellCardtoDeck", ("content", "2_15:1:1"));
        Assert.False((bool)player.Now.Info()["globalPackChanged"]!);
    }

    [Fact]
    public async Task ChestsThatAreFoundWaitForRoomInTheBackpack()
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        int[] things = [.. player.Now.World.Items.Select(item => item.Id).Where(id => id is not (10061 or 1001 or 1002 or 15002)).Take(46)];
        player.Change(p => p.Give([.. things.Select(id => Goods.Item(id)), Goods.Item(1002, 98), Goods.Gems(500)]));

        // What is there already is filled up, and only chests wait.
        player.Change(p => p.GiveFinds(Goods.Item(1002, 3), Goods.Item(1001), Goods.Item(10061, 20)));
        Assert.Equal(
            (99, 0, 29), (player.Now.Section<Backpack>()[1002], player.Now.Section<Backpack>()[1001], player.Now.Section<Backpack>()[10061]));
        Assert.Equal(["1_1002:2", "1_1001:1"], player.Now.Section<CardVault>().Content[^2..]);
        Assert.Equal(ItemError.NoRoom, await player.Client.Code("PackService.collectCardtoDeck", ("content", "1_1001:0:1")));

        await player.Client.Post("ItemService.unLockInventorySlots");
        await player.Client.Post("PackService.collectCardtoDeck", ("content", "1_1002:0:2,1_1001:0:1"));
        Assert.Equal((101, 1), (player.Now.Section<Backpack>()[1002], player.Now.Section<Backpack>()[1001]));
    }

    /// <summary>What always finds room makes pages of its own. Their free cells are there to see, so chests lie there too.</summary>
    [Theory]
    [InlineData(49, 64, 80, 15)]
    [InlineData(64, 64, 80, 0)]
    [InlineData(65, 80, 100, 15)]
    public async Task ChestsFindRoomOnThePagesThatOtherThingsHaveFilled(int stacks, int slots, int price, int room)
    {
        await using var server = new TestServer();
        var player = await Stocked(server);
        int stack = player.Now.World.Item(10061)!.Stack;
        player.Change(p => p.Give(Goods.Item(10061, stacks * stack - 9), Goods.Gems(price)));
        int gems = player.Now.Section<Purse>()[PlayerValue.Gems];

        var pages = await player.Client.Post("ItemService.getPrivateInventoryEx");
        Assert.Equal((slots, price), ((int)pages["slotNum"]!, (int)pages["slotCost"]![$"{slots}"]!));
        Assert.Equal(room * 99, player.Now.Section<Backpack>().RoomFor(player.Now, 1002));

        await player.Client.Post("ItemService.unLockInventorySlots");
        Assert.Equal((room + 16) * 99, player.Now.Section<Backpack>().RoomFor(player.Now, 1002));
        Assert.Equal(gems - price, player.Now.Section<Purse>()[PlayerValue.Gems]);
    }

    /// <summary>What a mode counts, gives for free or sells is there although the backpack's pages are full.</summary>
    [Theory]
    [InlineData("forest", "ForestCollectService.getcollectInfo", "", 10185, 3)]
    [InlineData("rich", "ArenaService.getTournamentArena", "", 10171, 1)]
    [InlineData("rich", "MazeService.enter", "type=1", 201, 3)]
    [InlineData("worldBoss", "WorldBossService.getBosses", "", 10042, 2)]
    [InlineData("festival.winter", "FestivalGameService.getGameInfo", "gameId=2", 10176, 3)]
    [InlineData("snowball", "SnowFightService.enter", "", 10192, 3)]
    [InlineData("guess", "GuessCardsService.enter", "", 4, 1)]
    [InlineData("harvest", "MiniGameService.getMiniGame", "gameId=1", 12, 2)]
    [InlineData("scratch", "ScratchCardsService.getInfo", "", 10191, 6)]
    [InlineData("slotMachine", "SlotMachineService.buyitem", "type=chips&itemId=10129&cost=100", 10129, 100)]
    [InlineData("guild.member", "ItemService.buyItem", "shopIndex=2&itemId=2&itemCount=1", 2, 1)]
    [InlineData("rich", "ItemService.buyItem", "shopIndex=1&exchangeId=701002&itemCount=1", 1002, 1)]
    [InlineData("rich", "ItemService.buyItem", "shopIndex=5&exchangeId=5201003&itemCount=1", 1003, 1)]
    public async Task FullPagesShutNoMode(string moment, string action, string form, int item, int count)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Reach(moment, player.Uid);
        player.Change(p =>
        {
            p.Section<BackpackPages>().Count = 1;
            p.Pay(Goods.Item(item, p.Section<Backpack>()[item]));
        });

        await player.Client.Post(action, TestClient.Pairs(form));

        Assert.Equal(count, player.Now.Section<Backpack>()[item]);
    }

    [Fact]
    public async Task FullPagesTakeAWinAtTheSlotsAndWhatComesWithGems()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Reach("slotMachine", player.Uid);
        player.Change(p =>
        {
            p.Section<BackpackPages>().Count = 1;
            p.Pay(Goods.Item(SlotActions.Chip, p.Section<Backpack>()[SlotActions.Chip]), Goods.Item(1004, p.Section<Backpack>()[1004]));
            p.Section<SlotDay>().FreeChips = 100_000;
            PaymentActions.Deliver(p, GemPackage.All.Single(package => package.Name == "hoard"), p.Now);
        });
        Assert.Equal(2, player.Now.Section<Backpack>()[1004]);

        int won = 0;
        while (won == 0)
            won = (int)(await player.Client.Post("SlotMachineService.getLottery", ("cost", 100)))["SlotMachineRewards"]!["rewardJeton"]!;
        Assert.Equal(won, player.Now.Section<Backpack>()[SlotActions.Chip]);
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

    private static string Belongings(TestPlayer player) =>
        string.Join(',', player.Now.Section<Backpack>().All.Concat(player.Now.Section<CardVault>().Stacks)) + player.Now.Info();
}
