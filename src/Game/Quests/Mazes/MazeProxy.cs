namespace Game.Quests.Mazes;

[StartupModel(67), Destinations]
public class MazeProxy() : Proxy(NAME)
{
    public const string NAME = "MazeProxy";

    public static MazeProxy? Instance => ProxyManager.GetProxy<MazeProxy>();

    public void GetMazeEntrance() => Enter<MazeEntranceVO>("MazeService.init", [], MazeMediator.MAZE_MODULE_ENTRANCE);

    public void SelectMazeRoom(MazeEntrance.MazeType type) =>
        Enter<MazeRoomVO>("MazeService.enter", new() { ["type"] = Utils.IntToString((int)type) }, MazeMediator.MAZE_MODULE_ENTER);

    public void MazeMove(int door) =>
        Enter<MazeRoomVO>("MazeService.move", new() { ["direct"] = Utils.IntToString(door) }, MazeMediator.MAZE_MODULE_ROOM);

    /// <summary>Gives the present maze up.</summary>
    public void MazeRefresh() => Enter<MazeEntranceVO>("MazeService.refresh", [], MazeMediator.MAZE_MODULE_ENTRANCE);

    [OpenWith(MapEntries.Maze)]
    private static void Enter() => Instance?.GetMazeEntrance();

    private void Enter<T>(string action, Dictionary<string, string?> parameters, string notification) where T : BaseVO => Ask<T>(
        action, parameters, reply => SendNotification(notification, reply, NotificationType.SERVER_RESPONSE),
        refused: _ => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME));
}
