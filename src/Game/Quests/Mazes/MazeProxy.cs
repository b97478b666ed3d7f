namespace Game.Quests.Mazes;

[StartupModel(67), Destinations]
public sealed class MazeProxy() : Proxy(NAME)
{
    public const string NAME = "MazeProxy";

    public static MazeProxy? Instance => ProxyManager.GetProxy<MazeProxy>();

    public void GetMazeEntrance() => AskOrLeave<MazeEntranceVO>("MazeService.init", [], MazeMediator.MAZE_MODULE_ENTRANCE);

    public void SelectMazeRoom(MazeEntrance.MazeType type) =>
        AskOrLeave<MazeRoomVO>("MazeService.enter", new() { ["type"] = Utils.IntToString((int)type) }, MazeMediator.MAZE_MODULE_ENTER);

    public void MazeMove(int door) =>
        AskOrLeave<MazeRoomVO>("MazeService.move", new() { ["direct"] = Utils.IntToString(door) }, MazeMediator.MAZE_MODULE_ROOM);

    /// <summary>Gives the present maze up.</summary>
    public void MazeRefresh() => AskOrLeave<MazeEntranceVO>("MazeService.refresh", [], MazeMediator.MAZE_MODULE_ENTRANCE);

    [OpenWith(MapEntries.Maze)]
    private static void Enter() => Instance?.GetMazeEntrance();

    private void AskOrLeave<T>(string action, Dictionary<string, string?> parameters, string notification) where T : BaseVO => Ask<T>(
        action, parameters, reply => SendNotification(notification, reply, NotificationType.SERVER_RESPONSE),
        refused: _ => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME));
}
