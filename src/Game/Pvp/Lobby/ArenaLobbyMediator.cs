namespace Game.Pvp.Lobby;

[StartupMediator(51, ApplicationFacade.MODULE_ARENA_LOBBY)]
public sealed class ArenaLobbyMediator(ArenaLobby view) : GameModuleMediator("ArenaLobbyMediator", view)
{
    private const string SpecialItemButton = "dummyitem";

    private BigArenaVO? bigArenaData;

    private static PVPProxy Arenas => ProxyManager.GetProxy<PVPProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_ARENA_LOBBY;

    public override void OnRegister() => view.actionHandler = this;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_pvp");
        view.SetHeader();
        ShowSideButtons();
        SoundHelper.PlayBG(SoundName.BG_ARENACROWD);
        Arenas.GetBigArena();
    }

    public override void OnModuleSwitchedOut() => PVPProxy.eventBigArenaId = 0;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (data is not SmallArenaVO arena || bigArenaData == null)
            return;

        if (actionName == PVPConstants.AC_ENTER)
        {
            arena.bigArena = bigArenaData.bigArenaId;
            SendNotification(ApplicationFacade.PVP_SMALL_ARENA_PRELOAD, arena);
        }
        else if (actionName == PVPConstants.AC_GET_RANK)
        {
            Arenas.getRankingList2(bigArenaData.bigArenaId, arena.childId);
        }
    }

    protected override void LoadAgain() => Arenas.GetBigArena();

    [Hears(ApplicationFacade.PVP_BIG_ARENA_LOADED)]
    private void Open(BigArenaVO arenas)
    {
        bigArenaData = arenas;
        if (!isPeek)
            Push();
        view.SetContent(arenas);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_arena");
        ShowSideButtons();
    }

    private void ShowSideButtons()
    {
        ArenaMightPool.ShowOnSideBar(bigArenaData?.mightPool);
        if (bigArenaData is not { specialItemCountdown: >= 0 })
        {
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, SpecialItemButton);
            return;
        }

        string item = Utils.IntToString(bigArenaData.specialItemId);
        SendNotification(
            ApplicationFacade.UPDATE_SIDE_TOOL_BAR,
            new SideButtonDataVO(SpecialItemButton, "common_sprite_dummyitem_" + item, "sidebar.dummyitem." + item, ""));
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, SpecialItemButton);
    }

    [Hears(ApplicationFacade.PVP_LOBBY_ENTRANCE_EXPIRE_UPDATE)]
    private void RebuildList() => view.Rebuild();

    [Hears(ApplicationFacade.PVP_REFRESH_ONE_SMALL_ARENA_STATUS)]
    private void ShowStatus(SmallArenaVO arena) => view.TakeStatusOf(arena);

    [Hears(ApplicationFacade.PVP_CLOSE_REWARD_DIALOG)]
    private void HideRewards() => view.closeRewardDialog();

    [Hears(ApplicationFacade.PVP_ARENA_RESULT_LOADED)]
    private void ShowRanking(ArenaRankingListVO ranking) => view.ShowLadder(ranking);

    [Hears(ApplicationFacade.MENU_OPTION_DUMMY_RANKLIST)]
    private void AskForHunt() => Arenas.getRankingList_dummy();

    [Hears(ApplicationFacade.RESPONSE_GET_DUMMY_RANKLIST)]
    private void ShowHunt(ArenaRankingListVO ranking) => view.ShowLadder_dummy(ranking);

    [Hears(ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_BIG)]
    private void ShowMightPool()
    {
        view.mightPool.setContent(bigArenaData?.mightPool);
        view.mightPool.show();
    }
}
