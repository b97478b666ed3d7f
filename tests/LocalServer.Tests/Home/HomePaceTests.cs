using LocalServer.Pace;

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
}
