using LocalServer.Quests;
using LocalServer.Quests.Dragons;
using LocalServer.Quests.Mazes;
using LocalServer.Quests.SecretAreas;

namespace LocalServer.Tests.Quests;

public sealed class MapSiteTests : VentureTest
{
    [Fact]
    public async Task APlaceIsMarkedWhileNothingIsLeftToDoThereToday()
    {
        Assert.Equal("", await Marked());
        Player.Change(player =>
        {
            foreach (var dragon in Dragon.All)
                player.Section<DragonNest>().Of(dragon).Runs = UsedUp(player, Dragon.RunsADay);
            foreach (var kind in MazeKind.All)
                player.Section<Maze>().Entries[kind.Type] = UsedUp(player, kind.EntriesADay);
            player.Section<SecretArea>().Runs = UsedUp(player, SecretArea.RunsADay);
        });
        Assert.Equal("dragons maze mysteries", await Marked());

        Player.Change(player =>
        {
            player.Section<Maze>().Run = MazeRun.Begin(MazeKind.All[0], player.Random);
            player.Section<SecretArea>().Run = SecretRun.Lay(player);
        });
        Assert.Equal("dragons", await Marked());

        Server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal("", await Marked());
    }

    private static DailyTries UsedUp(Player player, int tries) => new() { Day = player.Today, Count = tries };

    private async Task<string> Marked() => string.Join(' ', (await Ask("QuestService.getMaps", ("id", "0")))["maps"]!.AsArray()
        .Where(map => map!["extraMapInfo"]?["eventIconName"] != null).Select(map => (string)map!["mapType"]!).Order());
}
