using LocalServer.Deeds;
using LocalServer.Pace;

namespace LocalServer.Tests.Deeds;

public sealed class DeedTests
{
    [Fact]
    public async Task DeedsAreCountedForEverByDayAndBySubject()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Did(Deed.QuestFinished, 2, subject: 7));
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, player.Now.Tally(Deed.QuestFinished, DeedSpan.Day));

        player.Change(p => p.Did(Deed.QuestFinished, 3, subject: 8));
        Assert.Equal(5, player.Now.Tally(Deed.QuestFinished));
        Assert.Equal(3, player.Now.Tally(Deed.QuestFinished, DeedSpan.Day));
        Assert.Equal(2, player.Now.Tally(Deed.QuestFinished, subject: 7));
    }

    [Fact]
    public async Task APeakKeepsTheHighestCount()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => Array.ForEach([4, 9, 6], floor => p.Did(Deed.TowerFloorReached, floor)));
        Assert.Equal(9, player.Now.Tally(Deed.TowerFloorReached));
    }

    [Fact]
    public async Task ARefusedPriceCountsForNothing()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Pay(Goods.Gold(100)));
        Assert.Throws<Refusal>(() => player.Change(p => p.Pay(Goods.Gold(50), Goods.Gems(9999))));
        Assert.Equal(100, player.Now.Tally(Deed.GoldSpent));
    }

    [Fact]
    public async Task EveryFeatureRefusesUpToItsLevelAndNamesIt()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        foreach (var feature in Enum.GetValues<Feature>().OrderBy(Unlocks.LevelOf))
        {
            int missing = Unlocks.LevelOf(feature) - player.Now.Section<Progress>().Level;
            if (missing > 0)
            {
                player.Change(p => p.Give(Goods.Of(PlayerValue.Level, missing - 1)));
                Assert.Equal([Unlocks.LevelOf(feature)], Assert.Throws<Refusal>(() => player.Now.Require(feature)).Arguments);
                player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 1)));
            }

            player.Now.Require(feature);
        }
    }
}
