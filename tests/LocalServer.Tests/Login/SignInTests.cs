using LocalServer.Events.Donations;
using LocalServer.Inventory;
using LocalServer.Login;
using LocalServer.Shop.Auctions;
using LocalServer.Social.Post;
using LocalServer.Storage;
using LocalServer.Vip.Ladder;

namespace LocalServer.Tests.Login;

public sealed class SignInTests
{
    [Fact]
    public async Task AGuestKeepsTheirPlayerAndAnAccountLeadsToItFromAnywhere()
    {
        await using var server = new TestServer();
        var first = await server.Client("home").SignIn();
        var again = await server.Client("home").SignIn();
        var (id, token) = server.Game.Accounts.OpenAccount((int)first["uid"]!);
        var elsewhere = await server.Client("away").SignIn(("naid", id), ("access_token", token));
        var thief = await server.Client("away").SignIn(("naid", id), ("access_token", "guess"));

        Assert.Equal((0, 1), ((int)first["userStatus"]!, (int)again["userStatus"]!));
        Assert.Equal((int)first["uid"]!, (int)again["uid"]!);
        Assert.Equal((int)first["uid"]!, (int)elsewhere["uid"]!);
        Assert.Equal(token, (string?)elsewhere["access_token"]);
        Assert.Equal(ErrorCode.UnknownAccount, (int)thief["code"]!);
    }

    [Theory]
    [InlineData("en", 1)]
    [InlineData("de", 3)]
    [InlineData("xx", 1)]
    public async Task ANewcomerComesWhereTheirLanguageIsSpoken(string language, int realm)
    {
        await using var server = new TestServer();
        Assert.Equal(realm, (int)(await server.Client().SignIn(("appLang", language)))["world"]!);
        int prepared = server.Game.MakeGuest("prepared", StartingState.Rich, language);
        Assert.Equal(realm, server.Game.Do(turn => turn.Other(prepared).Section<Profile>().Realm));
    }

    [Fact]
    public async Task EachRealmHasAPlayerOfItsOwn()
    {
        await using var server = new TestServer();
        var client = server.Client();
        int first = (int)(await client.SignIn())["uid"]!;

        Assert.Equal(0, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", 5)))["Result"]!);
        Assert.Equal(1, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", 2)))["Result"]!);
        var second = await client.SignIn();
        Assert.Equal((2, 0), ((int)second["world"]!, (int)second["userStatus"]!));
        Assert.NotEqual(first, (int)second["uid"]!);

        var realms = (await client.Post("GameService.getOnlineServer"))["RealmsInfo"]!.AsArray();
        Assert.Equal([1, 2], realms.Where(r => (string?)r!["PlayerName"] != "").Select(r => (int)r!["WorldID"]!));
        Assert.Equal([1, 2, 3], realms.Select(r => (int)r!["WorldStatus"]!).Distinct().Order());
    }

    [Fact]
    public async Task GemsComeAlongIntoEveryRealmAndANewcomersComeOnce()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(one => one.Give(Goods.Gems(200), Goods.Of(PlayerValue.RealmGems, 7)));
        Assert.Equal((550, 7), await Begin());
        Assert.Equal((550, 0), await Travel("2"));
        Assert.Equal((550, 0), await Begin());

        // As a purchase that was still on its way.
        player.Change(one => one.Give(Goods.Gems(30)));
        Assert.Equal((580, 0), await Travel("2"));
        Assert.Equal((580, 7), await Travel("1"));
        Assert.Equal((580, 0), await Travel("3"));

        async Task<(int Gems, int RealmGems)> Travel(string realm)
        {
            await player.Client.Post("UserService.changeLoginServer", ("desiredWorld", realm));
            return GemsIn(await player.Client.SignIn());
        }

        async Task<(int Gems, int RealmGems)> Begin() =>
            GemsIn(await player.Client.Post("UserService.completeFTE", ("FTEId", 0), ("clan", 1)));

        static (int Gems, int RealmGems) GemsIn(JsonNode reply) =>
            ((int)reply["playerInfo"]!["gems"]!, (int)reply["playerInfo"]!["worldgems"]!);
    }

    [Theory]
    [InlineData(nameof(Purse))]
    [InlineData(nameof(Profile))]
    [InlineData(nameof(CardCollection))]
    [InlineData(nameof(GiftBox))]
    public async Task AHeroWhomNobodyCanReadKeepsThePlayerOutOfNoOtherRealm(string damaged)
    {
        string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
        int first;
        await using (var server = new TestServer(folder))
        {
            var client = server.Client();
            first = (int)(await client.SignIn())["uid"]!;
            await client.Post("UserService.changeLoginServer", ("desiredWorld", 2));
            await client.SignIn();
        }

        using (var database = DatabaseFile.ConnectToExisting(Path.Combine(folder, "realm.db")))
            DatabaseFile.Execute(database, $"UPDATE rows SET json = '[]' WHERE owner = 'player/{first}' AND name = '{damaged}'");
        await using (var server = new TestServer(folder))
        {
            var client = server.Client();
            Assert.Equal(2, (int)(await client.SignIn())["world"]!);
            var realms = (await client.Post("GameService.getOnlineServer"))["RealmsInfo"]!.AsArray();
            Assert.Equal((int)RealmStatus.Maintenance, (int)realms.Single(realm => (int)realm!["WorldID"]! == 1)!["WorldStatus"]!);
            Assert.Equal(0, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", 1)))["Result"]!);
            Assert.Equal(1, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", 3)))["Result"]!);
        }

        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(1, 200_300)]
    [InlineData(2, 0)]
    public async Task AMergeKeepsTheChosenPlayerAndAllGems(int kept, int paid)
    {
        await using var server = new TestServer();
        var client = server.Client();
        int first = (int)(await client.SignIn())["uid"]!;
        await client.Post("UserService.changeLoginServer", ("desiredWorld", 2));
        int second = (int)(await client.SignIn())["uid"]!;
        // Whoever signs in gets these before anybody is given up.
        server.Game.Players.Change(first, player =>
        {
            player.Section<VipStanding>().Experience = player.World.VipLevels[2].Experience;
            player.Give(Goods.Gems(200_000));
        });
        server.Game.Realms[1].MergesInto = 3;
        server.Game.Realms[2].MergesInto = 3;

        var track = (await client.SignIn())["track"]!;
        Assert.Equal(3, (int)track["tarWorldId"]!);
        Assert.Equal([(3, 0), (0, 200_300)], track["selectPlayers"]!.AsArray().Select(hero => ((int)hero!["vipLevel"]!, (int)hero["gems"]!)));
        Assert.Equal(paid, (int)(await client.Post("UserService.askTransData2NewWorld", ("selectWorld", kept)))["gems"]!);

        var moved = await client.SignIn();
        Assert.Equal((kept == 1 ? first : second, 3), ((int)moved["uid"]!, (int)moved["world"]!));
        Assert.Equal(200_300, (int)moved["playerInfo"]!["gems"]!);
        Assert.Equal(ErrorCode.NotThere, await client.Code("UserService.askTransData2NewWorld"));
    }

    [Fact]
    public async Task AMergeSaysBeforehandAllThatItPaysForAPlayer()
    {
        await using var server = new TestServer();
        var givenUp = await TestPlayer.Join(server);
        givenUp.Change(player =>
        {
            Mail.Send(player, "auction_refund", Goods.Gems(500));
            player.Section<DonationStand>().Cards.Add(0, new DonatedCard { CardId = 6, Gems = 90, Donated = 5, Paid = [Goods.Gems(450)] });
            player.Turn.Record<Auction>(Calendar.At(Auction.Key, player.Now).Edition).Bids.Add(new Bid(0, player.Uid, "", Gems: 70));
        });
        await givenUp.Client.Post("UserService.changeLoginServer", ("desiredWorld", 2));
        await givenUp.Client.SignIn();
        server.Game.Realms[1].MergesInto = 3;
        server.Game.Realms[2].MergesInto = 3;

        var heroes = (await givenUp.Client.SignIn())["track"]!["selectPlayers"]!.AsArray();
        Assert.Equal([1020, 300], heroes.Select(hero => (int)hero!["gems"]!));
        Assert.Equal(1020, (int)(await givenUp.Client.Post("UserService.askTransData2NewWorld", ("selectWorld", 2)))["gems"]!);
    }

    [Fact]
    public async Task WhoComesToARealmWhereSomebodyHasTheirNameStaysReachable()
    {
        await using var server = new TestServer();
        var (host, guest) = (await TestPlayer.Join(server, "host"), await TestPlayer.Join(server, "guest"));
        await host.Client.Post("UserService.changeLoginServer", ("desiredWorld", 3));
        host = await TestPlayer.Join(server, "host");
        foreach (var player in new[] { host, guest })
            player.Change(one => one.Section<Profile>().Name = "Sixteen letters!");
        server.Game.Realms[1].MergesInto = 3;
        await guest.Client.SignIn();
        await guest.Client.Post("UserService.askTransData2NewWorld", ("selectWorld", 1));
        await guest.Client.SignIn();

        Assert.Equal("Sixteen letter 2", guest.Now.Section<Profile>().Name);
        Assert.Equal(
            guest.Uid, (int)(await host.Client.Post("MailService.sendMail", ("name", "sixteen letter 2"), ("title", "Welcome")))["sendToUid"]!);
    }

    [Fact]
    public async Task DataAndTextsComeOnlyWhenTheClientLacksThem()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        var first = await client.Post("GameService.upgrade", ("gdsVersion", "0.0.0"), ("stringVersion", "0.0.0"));
        string gds = (string)first["gds"]!["version"]!, str = (string)first["str"]!["version"]!;
        var same = await client.Post("GameService.upgrade", ("gdsVersion", gds), ("stringVersion", str));
        var language = await client.Post("GameService.upgrade", ("gdsVersion", gds), ("stringVersion", str), ("forceString", 1));

        Assert.NotEmpty(first["gds"]!["context"]!["card"]!.AsObject());
        Assert.NotNull(first["str"]!["context"]);
        Assert.Null(same["gds"]!["context"]);
        Assert.Null(same["str"]!["context"]);
        Assert.NotNull(language["str"]!["context"]);
    }

    [Fact]
    public async Task ItemsHaveTheirNamesInThePlayersLanguage()
    {
        await using var server = new TestServer();
        var client = server.Client();
        var changed = (await client.SignIn(("appLang", "de")))["items_changed"]!;
        var all = (await client.Post("ItemService.getItems", ("appLang", "de")))["items"]!;

        Assert.Equal(["Manaflasche", "Manaflasche"], new[] { changed, all }.Select(items => (string?)items[0]!["itemName"]));
        Assert.Equal("Mana Flask", (string?)(await client.Post("ItemService.getItems"))["items"]![0]!["itemName"]);
    }

    [Fact]
    public async Task ATestAsksForAMergeWithAChoice()
    {
        await using var server = new TestServer();
        var client = server.Client();
        server.Game.Trouble.SignInAs = StartingState.Merging;

        var players = (await client.SignIn())["track"]!["selectPlayers"]!.AsArray();
        Assert.Equal([1, 2], players.Select(p => (int)p!["world"]!));
        Assert.All(players, p => Assert.NotNull(p!["leaderCard"]));
        server.Game.Players.Change(
            client.Number, givenUp => Mail.Send(givenUp, "auction_refund", Goods.Gems(20), Goods.Of(PlayerValue.RealmGems, 5)));
        Assert.Equal(320, (int)(await client.Post("UserService.askTransData2NewWorld", ("selectWorld", 2)))["gems"]!);
        Assert.Equal(0, (int)(await client.Post("UserService.loadInfo"))["playerInfo"]!["gems"]!);
        var track = (await client.SignIn())["track"]!;
        Assert.Equal((0, false), ((int)track["tarWorldId"]!, track.AsObject().ContainsKey("selectPlayers")));
    }

    [Fact]
    public async Task ASignInTellsOfNewerClientsAndClosedRealms()
    {
        await using var server = new TestServer();
        var client = server.Client();
        server.Game.Trouble.Upgrade = ClientUpgrade.Forced;
        var forced = (await client.SignIn())["track"]!;
        server.Game.Trouble.Clear();
        server.Game.Realms[1].Status = RealmStatus.Maintenance;
        var closed = (await client.SignIn())["track"]!;

        Assert.Equal((1, 0), ((int)forced["upgrade"]!, (int)forced["toSelectWorld"]!));
        Assert.NotEqual("", (string?)forced["releaseLogs"]);
        Assert.Equal((0, 1), ((int)closed["upgrade"]!, (int)closed["toSelectWorld"]!));
    }

    [Fact]
    public async Task ASuspectedPlayerPassesTheCheckFirst()
    {
        await using var server = new TestServer();
        var client = server.Client();
        server.Game.Trouble.SignInAs = StartingState.Suspected;
        await client.SignIn();
        Assert.NotNull((await client.Post("ItemService.getItems"))["items"]);

        Assert.NotNull((await client.Post("GameService.drawNewPlayerDailyReward"))["limitOpInfo"]);
        var held = await client.Post("GiftBoxService.receiveAllGifts");
        Assert.Null(held["gifts"]);
        await Answer(held, "0");
        await Answer(held, "1");
        held = await client.Post("GiftBoxService.receiveAllGifts");
        Assert.NotNull(held["limitOpInfo"]);
        await Answer(held, "1");
        await Answer(held, "1");
        int gold = (int)(await client.Post("GiftBoxService.receiveAllGifts"))["playerInfo"]!["gold"]!;
        Assert.InRange(gold - (10_000 + 1000 + 3000), 500, 1500); // and what was in the crate

        await client.Post("AntiCheatService.handleAnticheat");
        held = await client.Post("GiftBoxService.getGifts");
        Assert.Empty(held["limitOpInfo"]!["rwd"]!["extra"]!.AsArray());
        await Answer(held, "1");
        Assert.Equal(gold, (int)(await client.Post("FlagService.setFlag", ("id", 2)))["playerInfo"]!["gold"]!);

        for (int i = 0; i < 3; i++)
        {
            await client.Post("AntiCheatService.handleAnticheat");
            await Answer(await client.Post("GiftBoxService.getGifts"), "0");
        }

        Assert.Equal(ErrorCode.Suspended, await client.Code("GiftBoxService.getGifts"));

        Task Answer(JsonObject reply, string result) => client.Post(
            "GameService.checkPassRet", ("checkRet", result), ("checkOp", "any"), ("parameter", (string)reply["limitOpInfo"]!["parameter"]!));
    }
}
