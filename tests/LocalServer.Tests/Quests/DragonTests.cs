using LocalServer.Quests;
using LocalServer.Quests.Dragons;

namespace LocalServer.Tests.Quests;

public sealed class DragonTests : VentureTest
{
    [Fact]
    public async Task ARunIsPaidOnceAndOnlyTheFirstOfADayIsFree()
    {
        Hold(Dragon.Ticket, 1);
        (string, object) dragon = ("dragon", (await FirstDragon())["battleId"]!);

        var opening = await Ask("DragonService.battle", dragon);
        Assert.Null(opening["rewards"]);
        Assert.Equal(1, (int)(await FirstDragon())["status"]!);

        var end = await Ask("DragonService.battle", dragon, ("skip", "True"));
        int victories = (int)end["battle"]!["dragonInfo"]!["vsCnt"]!;
        var after = await FirstDragon();
        Assert.Equal((0, 1, victories, 1), ((int)after["status"]!, (int)after["cnt"]!, (int)after["highCnt"]!, Held(Dragon.Ticket)));
        Assert.Equal(victories, (int)end["rewards"]!["extraDragon"]![0]!["count"]!);

        await Ask("DragonService.battle", dragon, ("skip", "True"));
        Assert.Equal(ErrorCode.NotEnoughItems, await Player.Client.Code("DragonService.battle", dragon));
        Hold(Dragon.Ticket, 5);
        await Ask("DragonService.battle", dragon, ("skip", "True"));
        Assert.Equal(QuestError.NoTriesLeft, await Player.Client.Code("DragonService.battle", dragon));
        Assert.Equal(ErrorCode.NotThere, await Player.Client.Code("PVEService.battle", ("battleId", dragon.Item2)));

        Server.Game.Skip(Calendar.Day);
        Assert.Equal(0, (int)(await FirstDragon())["ticketCnt"]!);
    }

    private async Task<JsonNode> FirstDragon() => (await Ask("DragonService.enter"))["dragons"]![0]!;
}
