using LocalServer.Battle;
using LocalServer.Bosses;

namespace LocalServer.Quests.Mazes;

public static class MazeActions
{
    private const int MostChests = 2;

    [Action("MazeService.init")]
    public static void ShowEntrance(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Maze);
        var maze = player.Section<Maze>();
        var map = new JsonObject();
        foreach (var kind in MazeKind.All)
        {
            int left = kind.EntriesADay - DailyTries.Used(player, kind.Mode);
            map[kind.Name] = new JsonObject { ["access"] = left, ["itemId"] = kind.Key, ["chestId"] = kind.Chest };
        }

        reply["map"] = map;
        reply["hasBoss"] = maze.Waiting(player).Count();

        // What happened in this room is over.
        if (maze.Run is not { } run)
            return;
        reply["room"] = Describe(player, run, Behind.Nothing, []);
        GiveKeys(request, MazeKind.Of(run.Type));
    }

    /// <summary>Gives the present maze up.</summary>
    [Action("MazeService.refresh")]
    public static void Leave(Request request, JsonObject reply)
    {
        request.Player.Section<Maze>().Run = null;
        ShowEntrance(request, reply);
    }

    [Action("MazeService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Maze);
        var maze = player.Section<Maze>();
        var kind = MazeKind.Of(request.Int("type"));
        Refusal.Unless(maze.Run == null, QuestError.InMaze);

        GiveKeys(request, kind);
        _ = DailyTries.Take(player, kind.Mode, kind.EntriesADay);
        maze.Run = MazeRun.Begin(kind, player.Random);
        Describe(player, maze.Run, Behind.Nothing, reply);
    }

    [Action("MazeService.move")]
    public static void Move(Request request, JsonObject reply)
    {
        var player = request.Player;
        var maze = player.Section<Maze>();
        var run = maze.Run ?? throw new Refusal(QuestError.NoRun);
        var kind = MazeKind.Of(run.Type);
        player.Pay(Goods.Item(kind.Key));

        var behind = run.Open(request.Int("direct"), player.Random);
        switch (behind)
        {
            case Behind.Boss when MeetBoss(player, kind) is { } boss:
                reply["drop"] = new JsonObject { ["bossList"] = new JsonArray(boss.ToJson(player.Now)) };
                break;
            case Behind.Boss:
                behind = Behind.Nothing;
                break;
            case Behind.Chest:
                var chests = Goods.Item(kind.Chest, player.Random.Next(1, MostChests + 1));
                player.Give(chests);
                run.Chests += chests.Count;
                reply["drop"] = Spoils.Drop(player, [chests]);
                break;
            case Behind.Angel:
                reply["drop"] = Spoils.Drop(player, player.GiveLoot($"maze.{kind.Name}.end"));
                player.Did(Deed.MazeFinished);
                maze.Run = null;
                break;
        }

        Describe(player, run, behind, reply);
    }

    [Action("MazeService.getBossList")]
    public static void GetBossList(Request request, JsonObject reply) => reply["bossList"] = request.Player.Section<Maze>().Describe(request.Player);

    [BossBattle(Maze.Mode)]
    public static void Fight(Request request, Boss boss, JsonObject reply)
    {
        var outcome = BossActions.FightForMana(request, boss, reply);
        if (outcome.Won)
            reply["rewards"] = Spoils.Give(request.Player, [.. BossActions.Bounty(boss), .. Loot.Roll($"maze.{boss.Place}.boss", request.Random)]);
    }

    /// <summary>The day's free keys, for the first maze of the day or for one that goes on from another day.</summary>
    private static void GiveKeys(Request request, MazeKind kind)
    {
        if (DailyTries.Used(request.Player, kind.Mode) == 0 && request.Player.IsFirstToday($"{kind.Mode} keys"))
            request.HandOut(Goods.Item(kind.Key, kind.FreeKeys), "maze.keys.given");
    }

    /// <summary>Null when one of each kind waits already.</summary>
    private static Boss? MeetBoss(Player player, MazeKind kind)
    {
        var maze = player.Section<Maze>();
        var figures = player.World.Bosses.Of(Haunt.Tower).Where(figure => !maze.Holds(player, figure.Id)).ToList();
        if (figures.Count == 0)
            return null;

        var boss = Boss.Of(figures[player.Random.Next(figures.Count)].Id, Quest.BossLevelAt(kind.Strength), kind.Strength);
        boss.Place = kind.Name;
        player.Did(Deed.BossFound);
        return maze.Meet(player, boss);
    }

    private static JsonObject Describe(Player player, MazeRun run, Behind happened, JsonObject room)
    {
        room["available"] = Wire.List(run.Doors.Keys.Order());
        room["mazeEvent"] = (int)happened;
        room["mazeChests"] = run.Chests;
        room["type"] = run.Type;
        room["hasBoss"] = player.Section<Maze>().Waiting(player).Count();
        return room;
    }
}
