using LocalServer.Players;
using LocalServer.Quests.Mazes;

namespace Tour.Quests;

public sealed class MazeStops
{
    [Stop("maze")]
    private static void Entrance(Visit visit) => QuestStops.TapPlace(visit, MapKinds.Maze).See<MazeEntrance>().Wait(1);

    [Stop("maze.waiting")]
    private static void Waiting(Visit visit) =>
        Entrance(visit.Given(player => player.Section<Maze>().Meet(player, LocalServer.Battle.Boss.Of(7003, level: 5, strength: 2_000))));

    [Stop("maze.room")]
    private static void Room(Visit visit)
    {
        Entrance(visit);
        visit.Tap("Golden").See<MazeRoom>().Wait(1.5f);
    }

    [Stop("maze.chest")]
    private static void Chest(Visit visit) => Open(visit, Behind.Chest).See<MazeRewardEvent>().Film(2.4f);

    [Stop("maze.death")]
    private static void Death(Visit visit) =>
        Open(visit, Behind.Death).See<MazeDeathEvent>().Wait(1).LeaveBy(() => visit.Tap("Death").WaitFor(() => visit.Find<MazeRoom>().TakesTaps));

    [Stop("maze.angel")]
    private static void Angel(Visit visit) =>
        Open(visit, Behind.Angel).See<MazeAngleEvent>().Wait(1).LeaveBy(() => visit.Tap("Angel").Wait(1));

    [Stop("maze.boss")]
    private static void Boss(Visit visit) => Open(visit, Behind.Boss).See<VersusAnimView>().Wait(3);

    /// <summary>Puts the player into a room of the silver maze, which they have entered today, with this behind the door ahead.</summary>
    public static void StandBefore(LocalServer.Players.Player player, Behind behind)
    {
        player.Section<Maze>().Run = new MazeRun { Type = 2, Depth = 2, Doors = new() { [2] = behind } };
        player.Section<Today>().Count(MazeKind.Of(2).Mode);
    }

    private static Visit Open(Visit visit, Behind behind) =>
        QuestStops.TapPlace(visit.Given(player => StandBefore(player, behind)), MapKinds.Maze).See<MazeRoom>().Wait(1).Tap("Ahead");
}
