using LocalServer.Deeds;
using LocalServer.Quests;
using LocalServer.Quests.Mazes;

namespace LocalServer.Tests.Quests;

public sealed class MazeTests : VentureTest
{
    private static readonly MazeKind Silver = MazeKind.Of(2);

    [Fact]
    public async Task EachDoorTakesAKeyUntilTheAngelEndsTheMaze()
    {
        Hold(Silver.Key, 20);
        Hold(Silver.Chest, 0);
        var room = await Ask("MazeService.enter", ("type", Silver.Type));
        Assert.Equal(QuestError.InMaze, await Player.Client.Code("MazeService.enter", ("type", 1)));
        Assert.Equal(QuestError.NoSuchDoor, await Player.Client.Code("MazeService.move", ("direct", 4)));

        int doors = 0;
        for (; (int)room["mazeEvent"]! != (int)Behind.Angel; doors++)
            room = await Ask("MazeService.move", ("direct", room["available"]![0]!));

        Assert.True(doors >= Silver.Depth);
        Assert.Equal((20 + Silver.FreeKeys - doors, (int)room["mazeChests"]!), (Held(Silver.Key), Held(Silver.Chest)));
        Assert.Equal(1, Player.Now.Tally(Deed.MazeFinished));
        Assert.Equal(QuestError.NoRun, await Player.Client.Code("MazeService.move", ("direct", 1)));
    }

    [Fact]
    public async Task GivingUpBringsNeitherTheEntryBackNorMoreKeys()
    {
        Hold(Silver.Key, 0);
        for (int i = 0; i < Silver.EntriesADay; i++)
        {
            await Ask("MazeService.enter", ("type", Silver.Type));
            await Ask("MazeService.refresh");
        }

        Assert.Equal(QuestError.NoTriesLeft, await Player.Client.Code("MazeService.enter", ("type", Silver.Type)));
        Assert.Equal(Silver.FreeKeys, Held(Silver.Key));
    }

    [Fact]
    public async Task WhoIsStillInYesterdaysMazeGetsTheDaysKeysOnce()
    {
        await Ask("MazeService.enter", ("type", Silver.Type));
        Hold(Silver.Key, 0);
        await Ask("MazeService.init");
        Assert.Equal(0, Held(Silver.Key));

        Server.Clock.Advance(TimeSpan.FromDays(1));
        await Ask("MazeService.init");
        Assert.Equal(Silver.FreeKeys, Held(Silver.Key));
        await Ask("MazeService.init");
        await Ask("MazeService.refresh");
        await Ask("MazeService.enter", ("type", Silver.Type));
        Assert.Equal(Silver.FreeKeys, Held(Silver.Key));
    }
}
