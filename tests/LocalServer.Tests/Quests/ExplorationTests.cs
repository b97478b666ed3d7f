using LocalServer.Deeds;
using LocalServer.Quests;
using LocalServer.Quests.Explorations;
using LocalServer.Vip.Ladder;

namespace LocalServer.Tests.Quests;

public sealed class ExplorationTests : VentureTest
{
    private const int Tea = 2;

    // A step costs 3 and a potion holds 90, so 160 steps less the 80 that come back take five potions.
    [Theory]
    [InlineData(4 * Calendar.Hour, 160, 0)]
    [InlineData(Calendar.Hour, 40, 3)]
    [InlineData(0, 0, 5)]
    public async Task ThePartyWalksWhileNobodyLooksAndReturnsWhatItHasNotOpened(int seconds, int steps, int teaBack)
    {
        Hold(Tea, 5);
        await Ask("QuestService.startAuto", ("map", "0_3"), ("duration", 4 * Calendar.Hour));
        Assert.Equal(QuestError.AlreadyExploring, await Player.Client.Code("QuestService.startAuto", ("map", "0_0"), ("duration", Calendar.Hour)));
        Assert.Equal(0, Held(Tea));

        Server.Game.Skip(seconds);
        var end = await Ask("QuestService.stopAuto");
        Server.Game.Skip(Calendar.Hour);
        Assert.Equal(QuestError.NoRun, await Player.Client.Code("QuestService.stopAuto"));

        Assert.Equal(steps, Player.Now.Tally(Deed.QuestStepTaken));
        Assert.Equal(teaBack, (int?)end["return"]!.AsArray().FirstOrDefault(item => (int)item!["subtype"]! == Tea)?["count"] ?? 0);
        Assert.Equal(steps == 160 ? 1 : 0, Player.Now.Tally(Deed.QuestAutoExplored));
    }

    /// <summary>The client shows as many potions as the player's own pace leaves to pay for.</summary>
    [Fact]
    public async Task WhoRecoversFasterNeedsFewerPotions()
    {
        Hold(Tea, 5);
        Player.Change(player => player.Section<Vigour>().Stamina.Haste = 10_000);
        await Ask("QuestService.startAuto", ("map", "0_3"), ("duration", 4 * Calendar.Hour));
        Assert.Equal(1, Held(Tea));

        Server.Game.Skip(4 * Calendar.Hour);
        Assert.Equal(160, Player.Now.Tally(Deed.QuestStepTaken));
    }

    [Fact]
    public async Task VipAddsToTheExperienceOfAStep()
    {
        Hold(Tea, 1);
        Player.Change(player => VipStanding.Add(player, player.World.VipLevels[^1].Experience, days: 1));
        await Ask("QuestService.startAuto", ("map", "0_3"), ("duration", 30 * Calendar.Minute));
        Server.Game.Skip(10);

        var gains = Assert.Single((await Ask("QuestService.updateAuto"))["mustHave"]!.AsArray())!;
        Assert.InRange((int)gains[1]!, 1, (int)gains[0]!);
        Assert.Equal(
            (int)gains[0]! + (int)gains[1]!,
            Player.Now.Section<Explorer>().Present!.Found.Single(goods => goods.Kind == Goods.Of(PlayerValue.Experience, 1).Kind).Count);
    }

    /// <summary>The first step takes of the player's stamina, the second finds nothing that has come back meanwhile.</summary>
    [Fact]
    public async Task ThePlayerHearsOfTheStaminaThatThePartyTakesAndOnlyOfThat()
    {
        Hold(Tea, 1);
        await Ask("GameService.updateSeed");
        Assert.Null(await Record());
        await Ask("QuestService.startAuto", ("map", "0_3"), ("duration", 30 * Calendar.Minute));
        Assert.Null(await Record());

        Server.Game.Skip(10);
        Assert.Equal(Player.Now.Section<Vigour>().Stamina.Value, (int)(await Record())!["curAP"]!);
        Server.Game.Skip(90);
        Assert.Equal(2, Player.Now.Section<Explorer>().Present!.Steps);
        Assert.Null(await Record());

        async Task<JsonNode?> Record() => (await Ask("GameService.updateSeed"))["playerInfo"];
    }

    [Theory]
    [InlineData("0_7", 3600, QuestError.Locked)]
    [InlineData("0_3", 1, ErrorCode.NotThere)]
    [InlineData("0_3", 3600, ErrorCode.NotEnoughItems)]
    public async Task AnExplorationNeedsAFinishedRoadAPlanAndItsPotions(string map, int duration, int code)
    {
        Hold(Tea, 1);
        Assert.Equal(code, await Player.Client.Code("QuestService.startAuto", ("map", map), ("duration", duration)));
    }
}
