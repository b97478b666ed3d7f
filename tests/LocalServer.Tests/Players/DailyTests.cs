using LocalServer.Deeds;
using LocalServer.Inventory;
using LocalServer.Players.Daily;

namespace LocalServer.Tests.Players;

public sealed class DailyTests
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    [Fact]
    public async Task AQuestPaysOnceWhenItsDeedsOfTheDayAreDone()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        await player.Client.Post("DailyService.getinfo");
        player.Change(p => p.Did(Deed.QuestStepTaken, 9));
        Assert.Equal((false, ErrorCode.NothingToClaim), (await Badge(), await player.Client.Code("DailyService.claim", ("index", 1))));

        player.Change(p => p.Did(Deed.QuestStepTaken));
        Assert.Equal((true, 0), (await Badge(), await player.Client.Code("DailyService.claim", ("index", 1))));
        Assert.Equal((false, ErrorCode.AlreadyClaimed), (await Badge(), await player.Client.Code("DailyService.claim", ("index", 1))));
        Assert.Equal(10_000 + 1500 + 2000, player.Now.Section<Purse>()[PlayerValue.Gold]);

        server.Clock.Advance(Day);
        Assert.Equal(ErrorCode.NotRunning, await player.Client.Code("DailyService.refresh", ("index", 2)));
        player.Change(p => p.Did(Deed.QuestStepTaken, 10));
        Assert.True(await Badge());
        Assert.Equal(0, (int)(await player.Client.Post("DailyService.getinfo"))["completedCount"]!);

        async Task<bool> Badge() => (bool)(await player.Client.Post("UserService.loadInfo"))["dailyQuestClaim"]!;
    }

    [Fact]
    public async Task AClaimedQuestIsNotOfferedForASwap()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        await player.Client.Post("DailyService.getinfo");
        player.Change(p => p.Section<DailyQuestLog>().Claimed.Add(p.Section<DailyQuestLog>().Quests[3]));

        var quests = (await player.Client.Post("DailyService.getinfo"))["m_mission"]!.AsArray();
        Assert.Equal([0, 1, 1, 0, 1], quests.Select(quest => (int)quest!["missionState"]!));
    }

    [Fact]
    public async Task OnlyOpenModesAreDealtAndSwapsAreCounted()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        for (int day = 0; day < 10; day++)
        {
            await player.Client.Post("DailyService.getinfo");
            Assert.Equal(PlayerError.NotSwappable, await player.Client.Code("DailyService.refresh", ("index", 1)));
            Assert.Equal(ErrorCode.Malformed, await player.Client.Code("DailyService.refresh", ("index", 6)));
            foreach (int code in new[] { 0, 0, 0, PlayerError.NoSwapsLeft })
                Assert.Equal(code, await player.Client.Code("DailyService.refresh", ("index", 3)));

            var quests = player.Now.Section<DailyQuestLog>().Quests;
            Assert.Equal(5, quests.Distinct().Count());
            Assert.All(quests, id => Assert.Null(DailyQuest.Of(id).Needs));
            server.Clock.Advance(Day);
        }
    }

    [Fact]
    public async Task TheWorldBossIsAskedForOnlyOnItsDays()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        for (int day = 0; day < 4; day++)
        {
            var now = player.Now;
            var luck = new Random(day);
            var drawn = Enumerable.Range(0, 1000).Select(_ => DailyQuest.Draw(now, [], luck).Goal.Deed);
            Assert.Equal(Calendar.At("worldBoss", now.Now).IsRunning, drawn.Contains(Deed.WorldBossAttacked));
            server.Clock.Advance(Day);
        }
    }

    [Fact]
    public async Task TheDailyChestIsAskedForOnlyWhenItIsFree()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        foreach (bool isFree in new[] { true, false, true, false })
        {
            Assert.Equal(isFree, IsDealt());
            var today = (await player.Client.Post("DailyChestService.getInfo"))["todayId"]!;
            await player.Client.Post("DailyChestService.claim", ("testOffset", today.ToJsonString()));
            Assert.Equal(isFree, IsDealt());
            server.Clock.Advance(Day);
        }

        bool IsDealt()
        {
            var now = player.Now;
            var luck = new Random(1);
            return Enumerable.Range(0, 1000).Any(_ => DailyQuest.Draw(now, [], luck).Goal.Deed == Deed.DailyChestOpened);
        }
    }

    [Fact]
    public async Task TheFirstWeekGivesACardADayAndThenEnds()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int cards = player.Now.Section<CardCollection>().Cards.Count;
        for (int day = 1; day <= 8; day++)
        {
            Assert.Equal(day <= 7, (bool)(await Draw())["success"]!);
            Assert.False((bool)(await Draw())["success"]!);
            server.Clock.Advance(Day);
        }

        Assert.Equal(cards + 7, player.Now.Section<CardCollection>().Cards.Count);
        Assert.Null((await player.Client.Post("UserService.loadInfo"))["playerInfo"]!["newPlayerDaily"]);

        Task<JsonObject> Draw() => player.Client.Post("GameService.drawNewPlayerDailyReward");
    }

    [Fact]
    public async Task TheBonusLeavesANewcomerAloneAndItsThirdDayLeavesAGift()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        Assert.Null((await player.Client.Post("UserService.loadInfo"))["loginRewards"]);
        for (int day = 1; day <= 3; day++)
        {
            server.Clock.Advance(Day);
            Assert.Equal(0, (int)(await player.Client.Post("UserService.loadInfo"))["loginRewards"]!["todayGot"]!);
            await player.Client.Post("GameService.getReward");
        }

        Assert.Equal(3, player.Now.Section<GiftBox>().Parcels[^1].Day);
    }

    [Fact]
    public async Task EveryEarnedLevelPaysWhatTheRecordShows()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Experience, PlayerLevel.At(5).Experience));
            var shown = p.Info()["levelup"]!["rewards"]!["extra"]!.AsArray().Select(item => ((int)item!["subtype"]!, (int)item["count"]!)).ToList();

            Assert.Equal([(1001, 3), (1002, 1), (4, 1)], shown);
            Assert.All(shown, item => Assert.Equal(item.Item2, p.Section<Backpack>()[item.Item1]));
        });
    }

    /// <summary>The client shows three things, the items first, and nothing at all without an item.</summary>
    [Theory]
    [InlineData(9, 11, 2, 1)]
    [InlineData(9, 31, 1, 2)]
    public async Task TheCardOfATenthLevelHasAPlaceInTheCelebration(int from, int to, int items, int leastCards)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, from - 1)));
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Experience, p.World.ExperienceOfLevel(to) - p.Section<Progress>().Experience));
            var shown = p.Info()["levelup"]!["rewards"]!;
            Assert.Equal(items, shown["extra"]!.AsArray().Count);
            Assert.InRange(shown["card"]!.AsArray().Count, leastCards, 3);
            Assert.All([1001, 1003, 4], item => Assert.True(p.Section<Backpack>()[item] > 0));
        });
    }
}
