using LocalServer.Deeds;
using LocalServer.Pace;
using LocalServer.Quests;
using LocalServer.Vip.Ladder;
using LocalServer.World;

namespace LocalServer.Tests.Home;

public sealed class HomePaceTests
{
    private const int Harvest = 1002, EquipmentLesson = 27;

    [Fact]
    public async Task WhatIsNewOnTheHomeScreenComesOneAtATime()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int before = 0;
        for (int level = 2; level <= Unlocks.LevelOf(Feature.FourthEvent); level++)
        {
            player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 1)));
            var home = await player.Client.Post("UserService.loadInfo");
            int ways =
                home["eventInfo"]!.AsArray().Count + new[] { "festival_info", "slotMachineCountDown", "miniGame", "auctionCountdown" }.Count(IsThere);
            Assert.InRange(ways, before, before + 1);
            before = ways;

            bool IsThere(string way) => home[way] is { } value && (value is not JsonValue seconds || (int)seconds > 0);
        }

        Assert.Equal(9, before);
    }

    [Fact]
    public async Task TheStewardSpeaksOfEachLevelThatOpensSomethingUntilItHasBeenRead()
    {
        var texts = new TextBook("de");
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Level, 19));
            p.Did(Deed.GuildJoined);
            p.Did(Deed.GamePlayed, subject: Harvest);
            p.Section<Profile>().Tutorial |= 1 << EquipmentLesson;
        });
        int[] found = [Unlocks.LevelOf(Feature.Guild), Unlocks.LevelOf(Feature.MiniGames), Unlocks.LevelOf(Feature.Equipment)];
        var news = new List<int>();
        while (await Hear() is > 0 and var level)
        {
            Assert.Equal(level, await Hear());
            news.Add(level);
            await player.Client.Post("UserService.readLevelNews", ("level", level));
        }

        Assert.Equal(Unlocks.Between(1, 20).Except(found), news);
        Assert.All(Unlocks.Between(1, 99), level => Assert.NotNull(texts.Find($"home.level.{level}")));

        async Task<int> Hear() => (int)(await player.Client.Post("UserService.loadInfo"))["newLevel"]!;
    }

    [Fact]
    public async Task TheStewardSpeaksOnceOfEachVipGiftThatWaits()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        Assert.Equal(0, await Hear());

        player.Change(p => VipStanding.Add(p, p.World.VipLevels.First(level => level.MonthlyCard > 0).Experience, days: 60));
        Assert.Equal((1, 1), (await Hear(), await Hear()));
        await player.Client.Post("UserService.readVipNews", ("gift", 1));
        Assert.Equal(2, await Hear());
        await player.Client.Post("GameService.vipDrawMonthlyGift");
        Assert.Equal(0, await Hear());

        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Equal(1, await Hear());
        await player.Client.Post("GameService.vipDrawWeeklyGift");
        Assert.NotEqual(1, await Hear());

        async Task<int> Hear() => (int)(await player.Client.Post("UserService.loadInfo"))["vipGift"]!;
    }

    [Fact]
    public async Task SheSpeaksOfALateNightmareOnceItIsOpenUntilItHasBeenReadOrBegun()
    {
        var texts = new TextBook("de");
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 70)));
        Assert.Equal(0, await Hear());

        Finish("2_4");
        Assert.Equal(70, await Hear());
        Assert.NotNull(texts.Find("home.level.70"));
        await player.Client.Post("UserService.readLevelNews", ("level", 70));
        Assert.Equal(0, await Hear());

        Finish("2_5");
        Assert.Equal(95, await Hear());
        Finish("2_6");
        Assert.Equal(120, await Hear());
        player.Change(p => p.Section<QuestLog>().Begin(Quest.Named("2_7_0")));
        Assert.Equal(0, await Hear());

        async Task<int> Hear() => (int)(await player.Client.Post("UserService.loadInfo"))["newLevel"]!;

        void Finish(string map) => player.Change(p =>
        {
            foreach (var quest in Quest.All.Where(quest => quest.MapId == map))
                p.Section<QuestLog>().Begin(quest).IsFinished = true;
        });
    }
}
