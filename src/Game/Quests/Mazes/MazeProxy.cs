namespace Game.Quests.Mazes;

[StartupModel(67), Destinations]
public class MazeProxy() : BaseProxy(NAME)
{
    public const string NAME = "MazeProxy";

    public static MazeProxy? Instance => ProxyManager.GetProxy<MazeProxy>();

    public void GetMazeEntrance() => Ask<MazeEntranceVO>(GenDic("MazeService.init"), MazeMediator.MAZE_MODULE_ENTRANCE);

    public void SelectMazeRoom(MazeEntrance.MazeType type) =>
        Ask<MazeRoomVO>(new(GenDic("MazeService.enter")) { ["type"] = Utils.IntToString((int)type) }, MazeMediator.MAZE_MODULE_ENTER);

    public void MazeMove(int door) =>
        Ask<MazeRoomVO>(new(GenDic("MazeService.move")) { ["direct"] = Utils.IntToString(door) }, MazeMediator.MAZE_MODULE_ROOM);

    /// <summary>Gives the present maze up.</summary>
    public void MazeRefresh() => Ask<MazeEntranceVO>(GenDic("MazeService.refresh"), MazeMediator.MAZE_MODULE_ENTRANCE);

    [OpenWith(MapEntries.Maze)]
    private static void Enter() => Instance?.GetMazeEntrance();

    private void Ask<T>(Dictionary<string, string?> form, string notification) where T : BaseVO =>
        Post<T>(form, reply => SendNotification(notification, reply, NotificationType.SERVER_RESPONSE), GoHome);

    private bool GoHome(object refusal)
    {
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        return true;
    }
}
