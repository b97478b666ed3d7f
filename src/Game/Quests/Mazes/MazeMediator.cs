namespace Game.Quests.Mazes;

[StartupMediator(156, MODULE)]
public sealed class MazeMediator(MazeModuleView mazeView) : ModuleMediator(MODULE, mazeView)
{
    public const string MODULE = "module_maze";
    public const string MAZE_MODULE_ENTRANCE = "maze_module_entrance";
    public const string MAZE_MODULE_ENTER = "maze_module_enter";
    public const string MAZE_MODULE_ROOM = "maze_module_room";
    public const string MAZE_MODULE_REFRESH = "maze_module_refresh";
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

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_ota");
        UpdateSideBar(hasBoss);
    }

    // From now on the fetched list says whether a boss waits.
    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_BOSS_LIST)
            hasBoss = 0;
    }

    // A room stays as it is.
    protected override void LoadAgain()
    {
        if (!mazeView.ShowsRoom)
            MazeProxy.Instance?.GetMazeEntrance();
    }

    /// <param name="entrance">Missing when a button asks for it.</param>
    [Hears(MAZE_MODULE_ENTRANCE)]
    private void OpenEntrance(object? entrance)
    {
        if (entrance is MazeEntranceVO reply)
            ShowEntrance(reply);
        else
            MazeProxy.Instance?.GetMazeEntrance();
    }

    private void ShowEntrance(MazeEntranceVO entrance)
    {
        // The reply counts the bosses of the maze; those that were listed before may wait elsewhere.
        ProxyManager.GetProxy<BossProxy>()?.bossListVO = null;
        if (!isActive)
            Push();
        mazeView.SetMazeContent(entrance);
        UpdateSideBar(entrance.hasBoss);
    }

    [Hears(MAZE_MODULE_ENTER)]
    private void EnterRoom(MazeRoomVO room)
    {
        mazeView.SetMazeContent(room);
        UpdateSideBar(room.hasBoss);
        mazeView.FadeIn();
    }

    [Hears(MAZE_MODULE_ROOM)]
    private void ShowRoom(MazeRoomVO room) => mazeView.SetMazeContent(room);

    [Hears(MAZE_MODULE_REFRESH)]
    private void AskWhetherToGiveUp() => ConfirmationExtension.GetConfirmationVO("destiny.Information.refresh")
        .SetOkClickHandler(() => MazeProxy.Instance?.MazeRefresh())
        .ShowConfirmView();

    [Hears(MAZE_MODULE_TOP_BAR_ADD)]
    private void AddChests(int chests) => mazeView.topbar.AddItemCount(chests);

    [Hears(MOUDLE_MAZE_RULES)]
    private void ShowRules() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.MAZE);

    [Hears(MOUDLE_MAZE_GET_BOSS_LIST)]
    private void OpenBosses() => SendNotification(
        ApplicationFacade.GET_BOSS_LIST,
        new GetBossListTypeVO { questType = QuestType.mazeBoss, onBossClearNotification = ApplicationFacade.MODULE_POP_STACK_MULTI_GACHA });

    private void UpdateSideBar(int bosses)
    {
        hasBoss = bosses;
        int listed = ProxyManager.GetProxy<BossProxy>()?.GetBossCount() ?? 0;
        ToolBarPanelHelper.ShowButton("bossList", listed + hasBoss > 0);
        ToolBarPanelHelper.ShowButton("refresh", mazeView.ShowsRoom);
    }
}
