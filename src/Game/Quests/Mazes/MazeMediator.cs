namespace Game.Quests.Mazes;

[StartupMediator(156, MODULE)]
public class MazeMediator(MazeModuleView mazeView) : ModuleMediator(MODULE, mazeView)
{
    public const string MODULE = "module_maze";
    public const string MAZE_MODULE_ENTRANCE = "maze_module_entrance";
    public const string MAZE_MODULE_ENTER = "maze_module_enter";
    public const string MAZE_MODULE_ROOM = "maze_module_room";
    public const string MAZE_MODULE_REFRESH = "maze_module_refresh";
    public const string MAZE_MODULE_TOP_BAR_UPDATE = "maze_module_top_bar_update";
    public const string MAZE_MODULE_TOP_BAR_ADD = "maze_module_top_bar_add";
    public const string MOUDLE_MAZE_RULES = "moudle_maze_rules";
    public const string MOUDLE_MAZE_GET_BOSS_LIST = "moudle_maze_get_boss_list";

    private int hasBoss;

    public override string GetModuleName() => MODULE;

    public override void OnRegister()
    {
        mazeView.OnMazeTypeSelected += type => MazeProxy.Instance?.SelectMazeRoom(type);
        mazeView.OnMazeRoomMove += door => MazeProxy.Instance?.MazeMove(door);
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        MAZE_MODULE_ENTRANCE, MAZE_MODULE_ENTER, MAZE_MODULE_ROOM, MAZE_MODULE_REFRESH,
        MAZE_MODULE_TOP_BAR_UPDATE, MAZE_MODULE_TOP_BAR_ADD, MOUDLE_MAZE_RULES, MOUDLE_MAZE_GET_BOSS_LIST,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (MAZE_MODULE_ENTRANCE, MazeEntranceVO entrance):
                // The reply counts the bosses of the maze; those that were listed before may wait elsewhere.
                ProxyManager.GetProxy<BossProxy>()?.bossListVO = null;
                if (!isActive)
                    Push();
                mazeView.SetMazeContent(entrance);
                UpdateSideBar(entrance.hasBoss);
                break;
            case (MAZE_MODULE_ENTRANCE, _):
                MazeProxy.Instance?.GetMazeEntrance();
                break;
            case (MAZE_MODULE_ENTER, MazeRoomVO room):
                mazeView.SetMazeContent(room);
                UpdateSideBar(room.hasBoss);
                mazeView.FadeIn();
                break;
            case (MAZE_MODULE_ROOM, MazeRoomVO room):
                mazeView.SetMazeContent(room);
                break;
            case (MAZE_MODULE_REFRESH, _):
                ConfirmationExtension.GetConfirmationVO("destiny.Information.refresh")
                    .SetOkClickHandler(() => MazeProxy.Instance?.MazeRefresh())
                    .ShowConfirmView();
                break;
            case (MAZE_MODULE_TOP_BAR_UPDATE, _):
                mazeView.topbar.UpdateItemCounts();
                break;
            case (MAZE_MODULE_TOP_BAR_ADD, int chests):
                mazeView.topbar.AddItemCount(chests);
                break;
            case (MOUDLE_MAZE_RULES, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.MAZE);
                break;
            case (MOUDLE_MAZE_GET_BOSS_LIST, _):
                SendNotification(
                    ApplicationFacade.GET_BOSS_LIST,
                    new GetBossListTypeVO { questType = QuestType.mazeBoss, onBossClearNotification = ApplicationFacade.MODULE_POP_STACK_MULTI_GACHA });
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_ota");
        mazeView.topbar.UpdateItemCounts();
        UpdateSideBar(hasBoss);
    }

    // From now on the fetched list tells whether a boss waits.
    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_BOSS_LIST)
            hasBoss = 0;
    }

    // A room stays as it is.
    protected override void OnNewDay()
    {
        if (!mazeView.ShowsRoom)
            MazeProxy.Instance?.GetMazeEntrance();
    }

    private void UpdateSideBar(int bosses)
    {
        hasBoss = bosses;
        int listed = ProxyManager.GetProxy<BossProxy>()?.GetBossCount() ?? 0;
        ToolBarPanelHelper.ShowButton("bossList", mazeView.ShowsRoom && listed + hasBoss > 0);
        ToolBarPanelHelper.ShowButton("refresh", mazeView.ShowsRoom);
    }
}
