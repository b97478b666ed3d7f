using LocalServer.Deeds;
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
    public async Task TheStewardSpeaksOfEachLevelThatOpensSomethingOnceAVisit()
    {
        var texts = new TextBook("de");
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Level, 15));
            p.Did(Deed.GuildJoined);
        });
        int found = Unlocks.LevelOf(Feature.Guild);
        List<int?> news = [];
        for (int visit = 0; visit < 15; visit++)
        {
            // What the client asks in the background is no visit.
            Assert.Null((await player.Client.Post("UserService.loadInfo", ("ignoreRetry", "true")))["newLevel"]);
            news.Add((int?)(await player.Client.Post("UserService.loadInfo"))["newLevel"]);
        }

        Assert.Equal([.. Unlocks.Between(1, 16).Where(level => level != found).Select(level => (int?)level), null, null], news);
        Assert.All(Unlocks.Between(1, 99), level => Assert.NotNull(texts.Find($"home.level.{level}")));
    }
}
