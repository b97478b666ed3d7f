using LocalServer.Quests;
using LocalServer.Quests.CityEvents;
using LocalServer.Quests.Dragons;
using LocalServer.Quests.Mazes;
using LocalServer.Quests.SecretAreas;
using LocalServer.Towers.WorldBosses;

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
                UseUp(player, dragon.Mode, Dragon.RunsADay);
            foreach (var dragon in Dragon.All)
                player.Section<DragonNest>().Of(dragon);
            foreach (var kind in MazeKind.All)
                UseUp(player, kind.Mode, kind.EntriesADay);
            UseUp(player, SecretArea.Mode, SecretArea.RunsADay);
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

    /// <summary>Their next town would lie off the screen.</summary>
    [Theory]
    [InlineData(CityEvent.Key, "cityEvent")]
    [InlineData(Hunt.Event, "worldBoss")]
    public async Task HomeLeadsToAnEventOnlyThoseWhoHaveFoundTheirFirstTowns(string calendarEvent, string mapType)
    {
        Server.Game.Reach(calendarEvent, Player.Uid);
        Assert.Equal(mapType, await LeadsTo());

        Player.Change(player => player.Section<QuestLog>().Quests.Remove("0_3_4"));
        Assert.Null(await LeadsTo());
        Assert.Contains($"\"{mapType}\"", (await Ask("QuestService.getMaps", ("id", 0))).ToJsonString(), StringComparison.Ordinal);

        async Task<string?> LeadsTo() => (string?)(await Ask("UserService.loadInfo"))["questActivity"]?["mapType"];
    }

    private static void UseUp(Player player, string mode, int tries) => player.Section<Today>().Counts[mode] = tries;

    private async Task<string> Marked() => string.Join(' ', (await Ask("QuestService.getMaps", ("id", 0)))["maps"]!.AsArray()
        .Where(map => map!["extraMapInfo"]?["eventIconName"] != null).Select(map => (string)map!["mapType"]!).Order());
}
