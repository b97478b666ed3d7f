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
        await Refused(QuestError.NoRun, "MysteriesService.battle");
        var things = (await Ask("MysteriesService.enter"))["grids"]!.AsArray();

        await Refused(QuestError.WayBarred, "MysteriesService.move", ("target", things[0]!["pos"]!));
        await Refused(ErrorCode.NotThere, "MysteriesService.openTreasure");
        await Refused(QuestError.WayBarred, "VSService.getVSInfo", ("player", things[2]!["rivalUid"]!), ("childArena", 0));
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
            await Refused(QuestError.ThrownOut, "MysteriesService.battle");

        await Ask("MysteriesService.drawAllRewards");
        await Refused(QuestError.NoRun, "MysteriesService.drawAllRewards");

        Assert.Equal(kept, Held(Stone));
        Hold(SecretArea.Ticket, 0);
        await Refused(ErrorCode.NotEnoughItems, "MysteriesService.enter");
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
