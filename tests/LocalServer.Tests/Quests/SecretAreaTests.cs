using LocalServer.People;
using LocalServer.Quests;
using LocalServer.Quests.SecretAreas;

namespace LocalServer.Tests.Quests;

public sealed class SecretAreaTests : VentureTest
{
    private const int Stone = 10061;

    [Fact]
    public async Task NothingBehindAGuardCanBeReached()
    {
        Assert.Equal(QuestError.NoRun, await Player.Client.Code("MysteriesService.battle"));
        var things = (await Ask("MysteriesService.enter"))["grids"]!.AsArray();

        Assert.Equal(QuestError.WayBarred, await Player.Client.Code("MysteriesService.move", ("target", things[0]!["pos"]!)));
        Assert.Equal(ErrorCode.NotThere, await Player.Client.Code("MysteriesService.openTreasure"));
        Assert.Equal(QuestError.WayBarred, await Player.Client.Code("VSService.getVSInfo", ("player", things[2]!["rivalUid"]!), ("childArena", 0)));
    }

    [Theory]
    [InlineData(2, 5)]
    [InlineData(3, 3)]
    public async Task WhoIsThrownOutKeepsHalfRoundedUp(int losses, int kept)
    {
        Hold(Stone, 0);
        await Ask("MysteriesService.enter");
        Player.Change(player =>
        {
            var run = player.Section<SecretArea>().Run!;
            (run.Losses, run.Gathered) = (losses, [Goods.Item(Stone, 5)]);
        });
        if (losses == SecretRun.AllowedLosses)
            Assert.Equal(QuestError.ThrownOut, await Player.Client.Code("MysteriesService.battle"));

        await Ask("MysteriesService.drawAllRewards");
        Assert.Equal(QuestError.NoRun, await Player.Client.Code("MysteriesService.drawAllRewards"));

        Assert.Equal(kept, Held(Stone));
        Hold(SecretArea.Ticket, 0);
        Assert.Equal(ErrorCode.NotEnoughItems, await Player.Client.Code("MysteriesService.enter"));
    }

    [Fact]
    public async Task HintsOfBattlesInARowAllComeWithTheNextOtherAnswer()
    {
        await Ask("MysteriesService.enter");
        Player.Change(player =>
        {
            var ahead = player.Section<SecretArea>().Run!.Ahead;
            ahead[0] = ahead[0] with { Rival = Rivals.Near(player, int.MaxValue)[0].Uid };
        });
        for (int battle = 0; battle < 2; battle++)
        {
            var fought = await Ask("MysteriesService.battle");
            Assert.Equal(("rival", null), ((string?)fought["winner"], fought["tip"]));
        }

        var tips = (await Ask("MysteriesService.drawAllRewards"))["tip"]!.AsArray();
        Assert.Equal(["battle.lost", "battle.lost"], tips.Select(tip => (string?)tip!["key"]));
    }
}
