using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Events.Donations;
using LocalServer.Login;
using LocalServer.Pace;
using LocalServer.Requests;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Login;

public sealed class SeasonTests
{
    [Fact]
    public async Task AtTheEndOfASeasonAPlayerMovesWithWhatTheyChose()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        int uid = client.Number;
        server.Game.Players.Change(uid, p => p.Give(Goods.Card(85), Goods.Gems(50)));

        var offers = (await client.Post("MigrationService.getInfo"))["targets"]!.AsArray();
        Assert.Equal([(1, 2), (2, 9)], offers.Select(o => ((int)o!["type"]!, (int)o["target"]!)));
        await client.Post("CardService.getCardHandbookReward", ("rewardType", "cards"), ("rewardIds", 85));
        server.Game.Players.Change(uid, p => p.Section<Achievements>().Claimed.Add(11));
        Assert.False((bool)(await client.Post("MigrationService.apply", ("target", 9), ("saveList", "[6,99]")))["success"]!);
        Assert.True((bool)(await client.Post("MigrationService.apply", ("target", 9), ("saveList", "[6]")))["success"]!);
        Assert.Equal(MoveError.Applied, await client.Code("MigrationService.apply", ("target", 2)));
        Assert.Equal(1, (int)(await client.SignIn())["world"]!);

        server.Game.Players.Change(uid, p => Mail.Send(p, "auction_refund", Goods.Gems(20)));
        server.Clock.Advance(TimeSpan.FromDays(28));
        server.Game.Players.Change(
            uid, p => p.Section<DonationStand>().Cards.Add(0, new DonatedCard { CardId = 6, Gems = 20, Donated = 2, Paid = [Goods.Gems(40)] }));
        var moved = await client.SignIn();
        Assert.Equal((uid, 9, 412), ((int)moved["uid"]!, (int)moved["world"]!, (int)moved["playerInfo"]!["gems"]!));
        Assert.Equal(6, (int)moved["playerInfo"]!["curCard"]!);
        Assert.Contains(server.Game.Players.Look(uid)!.Section<CardCollection>().Cards, card => card.Id == 85);
        var page = (await client.Post("CardService.getCardHandbook"))["cards"]!.AsArray().Single(c => (int)c!["baseId"]! == 85)!;
        Assert.Equal((1, 1), ((int)page["collect"]!, (int)page["reward"]!));
        Assert.Contains(server.Game.Players.Look(uid)!.Section<Mailbox>().Notices, notice => notice.Key == "season_begun");
        Assert.True((bool)(await client.Post("AchieveService.getAchieve"))["items"]!.AsArray().Single(a => (int)a!["ID"]! == 11)!["bClaimed"]!);
    }

    [Fact]
    public async Task WhoBeginsAgainInAnotherClanKeepsTheChosenCardsAndTheCatalog()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int[] met = [.. player.Now.Section<Handbook>().Cards];
        var chosen = player.Now.Section<CardCollection>().Cards[^1];
        await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", $"[{chosen.Gid}]"));
        server.Clock.Advance(TimeSpan.FromDays(28));
        await player.Client.SignIn();

        await player.Client.Post("UserService.completeFTE", ("FTEId", 0), ("clan", 2));
        Assert.Single(player.Now.Section<CardCollection>().Cards, card => card.Id == chosen.Id);
        Assert.Empty(met.Except(player.Now.Section<Handbook>().Cards));
    }

    [Fact]
    public async Task AFreshStartKeepsWhatAchievementsCountAndTheStewardSpeaksOfTheGuildAgain()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Did(Deed.BossBeaten, 190);
            p.Did(Deed.GuildJoined);
        });
        int beaten = player.Now.Tally(Deed.BossBeaten), guild = Unlocks.LevelOf(Feature.Guild);
        await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", "[]"));
        server.Clock.Advance(TimeSpan.FromDays(28));
        await player.Client.SignIn();

        Assert.Equal(beaten, player.Now.Tally(Deed.BossBeaten));
        Assert.Equal(0, player.Now.Tally(Deed.BossBeaten, DeedSpan.Day));
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, guild - 1)));
        await player.Client.Post("UserService.readLevelNews", ("level", guild - 1));
        Assert.Equal(guild, await Hear());
        player.Change(p => p.Did(Deed.GuildJoined));
        Assert.NotEqual(guild, await Hear());

        async Task<int> Hear() => (int)(await player.Client.Post("UserService.loadInfo"))["newLevel"]!;
    }

    /// <summary>Of a pair the first card lives on, and of a chain too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AChosenCardComesAlongInTheOneThatItWasMergedInto(bool isChain)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int id = player.Now.World.Cards.First(card => card.Star >= 7 && card.EvolveLevel == 1 && card.NextId != 0 && !card.IsLesson).Id;
        player.Change(p =>
        {
            p.Give(Goods.Card(id, 3), Goods.Card(1003, 3), Goods.Gold(90_000_000));
            p.Section<CardCollection>().Cards.First(card => card.Id == id).Experience = 9_000_000;
        });
        int[] pair = Gids(id), golden = Gids(1003);
        await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", $"[{pair[^1]}]"));
        Assert.Contains(pair[^1], Parties.CardsInAny(player.Now));
        var merged = isChain
            ? await player.Client.Post(
                "CardService.autoEvolve",
                ("evolved", $"[{pair[^2]},{pair[^1]}]"), ("enhancer", $"[{pair[0]}]"), ("bonuses", $"[{string.Join(',', golden)}]"))
            : await player.Client.Post("CardService.evolve", ("father", pair[^2]), ("mother", pair[^1]));
        Assert.Equal(pair[^2], (int?)merged["newCard"]?["gid"]);

        server.Clock.Advance(TimeSpan.FromDays(28));
        await player.Client.SignIn();
        Assert.Contains(player.Now.Section<CardCollection>().Cards, card => card.Data.BaseId == id && card.Data.EvolveLevel == 2);

        int[] Gids(int of) => [.. player.Now.Section<CardCollection>().Cards.Where(card => card.Id == of).Select(card => card.Gid)];
    }

    [Fact]
    public async Task ALetterNamesTheDayOfAFreshStartUntilItIsWithdrawn()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", "[]"));
        long end = player.Now.Now + (int)(await player.Client.Post("MigrationService.getInfo"))["targets"]![0]!["countDown"]!;
        Assert.Contains(Wire.ShownDate(player.Now, end), Assert.Single(Letters()).Actors);

        await player.Client.Post("MigrationService.delete", ("target", 9));
        Assert.Empty(Letters());
        await player.Client.Post("MigrationService.apply", ("target", 2));
        Assert.Empty(Letters());

        IEnumerable<Notice> Letters() => player.Now.Section<Mailbox>().Notices.Where(notice => notice.Key == "season_fresh");
    }

    [Fact]
    public async Task WhoBeginsAgainStaysHiddenInTheLeaderboardsAndKeepsTheirFlag()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => (p.Section<Profile>().Name, p.Section<Profile>().Flag, p.Section<Profile>().HidesName) = ("Ada", 7, true));
        await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", "[]"));
        server.Clock.Advance(TimeSpan.FromDays(28));
        await player.Client.SignIn();

        var profile = player.Now.Section<Profile>();
        Assert.Equal((9, "Ada", 7, true), (profile.Realm, profile.Name, profile.Flag, profile.HidesName));
    }

    /// <summary>The first cards are another clan's until they have chosen.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AZidarHeroInAnotherRealmKnowsOnlyCardsThatTheyHaveHad(bool isMoved)
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        int[] met = await ChooseZidar();
        if (isMoved)
        {
            await client.Post("MigrationService.apply", ("target", 9), ("saveList", "[]"));
            server.Clock.Advance(TimeSpan.FromDays(28));
        }
        else
        {
            await client.Post("UserService.changeLoginServer", ("desiredWorld", 2));
        }

        Assert.Equal(isMoved ? 9 : 2, (int)(await client.SignIn())["world"]!);
        Assert.Equal(met, await ChooseZidar());

        async Task<int[]> ChooseZidar()
        {
            await client.Post("UserService.completeFTE", ("FTEId", 0), ("clan", 2));
            return [.. server.Game.Players.Look(client.Number)!.Section<Handbook>().Cards];
        }
    }

    [Fact]
    public async Task AnApplicationKeepsItsKindAndLapsesWhenThePlayerHasAHeroThere()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.True((bool)(await client.Post("MigrationService.apply", ("target", 9), ("saveList", "[1]")))["success"]!);
        await PlayIn("2");
        await PlayIn("1");
        Assert.Equal([(1, 10, 0), (2, 9, 1)], await Offers());

        await PlayIn("9");
        await PlayIn("1");
        Assert.Equal([(1, 10, 0)], await Offers());
        Assert.Equal(MoveError.NoOffer, await client.Code("MigrationService.apply", ("target", 3)));
        Assert.True((bool)(await client.Post("MigrationService.apply", ("target", 10)))["success"]!);
        Assert.Equal([(1, 10, 1)], await Offers());

        async Task PlayIn(string realm)
        {
            await client.Post("UserService.changeLoginServer", ("desiredWorld", realm));
            await client.SignIn();
        }

        async Task<(int Type, int Target, int Applied)[]> Offers() =>
        [
            .. (await client.Post("MigrationService.getInfo"))["targets"]!.AsArray()
                .Select(offer => ((int)offer!["type"]!, (int)offer["target"]!, (int)offer["applied"]!)).Order(),
        ];
    }
}
