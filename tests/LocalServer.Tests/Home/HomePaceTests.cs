using LocalServer.Deeds;
using LocalServer.Home;
using LocalServer.Pace;
using LocalServer.World;

namespace LocalServer.Tests.Home;

public class HomePaceTests
{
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
            int ways = home["eventInfo"]!.AsArray().Count + new[] { "festival_info", "slotMachineCountDown", "miniGame", "auctionCountdown" }.Count(IsThere);
            Assert.InRange(ways, before, before + 1);
            before = ways;

            bool IsThere(string way) => home[way] is { } value && (value is not JsonValue seconds || (int)seconds > 0);
        }

        Assert.Equal(9, before);
    }

    [Fact]
    public async Task ButtonsComeOneAtATimeAndAreSpokenOf()
    {
        const int VisitsALevel = 4;
        var texts = new TextBook("de");
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var (before, _) = await Visit();
        Assert.Equal(13, before.Length);
        for (int level = 2; level <= Unlocks.LevelOf(Feature.Equipment); level++)
        {
            player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 1)));
            for (int visit = 0; visit < VisitsALevel; visit++)
            {
                // What the client asks in the background is no visit.
                Assert.Null((await player.Client.Post("UserService.loadInfo", ("ignoreRetry", "true")))["newWay"]);
                var (now, news) = await Visit();
                if (before.Except(now).ToArray() is [var come, .. var others])
                {
                    Assert.Empty(others);
                    Assert.Equal(visit == 0 ? $"level{level}" : come, news);
                    Assert.True(texts.Find($"home.way.{news}") != null, news);
                }

                before = now;
            }
        }

        Assert.Empty(before);

        async Task<(string[] Later, string? News)> Visit()
        {
            var home = await player.Client.Post("UserService.loadInfo");
            return ([.. home["laterWays"]!.AsArray().Select(way => (string)way!)], (string?)home["newWay"]);
        }
    }

    [Fact]
    public async Task WhoHasRisenBySeveralLevelsHearsOfEachOnce()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 3)));
        List<string?> news = [];
        for (int visit = 0; visit < 3; visit++)
            news.Add((string?)(await player.Client.Post("UserService.loadInfo"))["newWay"]);
        Assert.Equal(["level3", "level4", "Honours"], news);
    }

    [Fact]
    public async Task AButtonComesEarlyWhenSomethingWaitsBehindItAndStays()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Did(Deed.QuestFinished, 3));
        Assert.Equal("Honours", (string?)(await player.Client.Post("UserService.loadInfo"))["newWay"]);
        await player.Client.Post("AchieveService.getAchieveReward", ("id", "41"));
        Assert.DoesNotContain("Honours", (await player.Client.Post("UserService.loadInfo"))["laterWays"]!.ToJsonString());
    }

    [Fact]
    public async Task WhoPlayedBeforeKeepsTheirButtons()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Level, Unlocks.LevelOf(Feature.Equipment)));
            p.Section<HomeWays>().Level = 0;
        });
        var home = await player.Client.Post("UserService.loadInfo");
        Assert.Equal((0, null), (home["laterWays"]!.AsArray().Count, home["newWay"]));
    }
}
