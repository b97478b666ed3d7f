namespace Game.Pvp.Lobby;

[StartupMediator(51, ApplicationFacade.MODULE_ARENA_LOBBY)]
public class ArenaLobbyMediator(ArenaLobby view) : GameModuleMediator("ArenaLobbyMediator", view)
{
    private const string SpecialItemButton = "dummyitem";

    private BigArenaVO? bigArenaData;

    private static PVPProxy Arenas => ProxyManager.GetProxy<PVPProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_ARENA_LOBBY;

    public override void OnRegister() => view.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.PVP_BIG_ARENA_LOADED, ApplicationFacade.PVP_LOBBY_ENTRANCE_EXPIRE_UPDATE,
        ApplicationFacade.PVP_REFRESH_ONE_SMALL_ARENA_STATUS, ApplicationFacade.ITEM_LIST_UPDATED,
        ApplicationFacade.PVP_CLOSE_REWARD_DIALOG, ApplicationFacade.PVP_ARENA_RESULT_LOADED,
        ApplicationFacade.MENU_OPTION_DUMMY_RANKLIST, ApplicationFacade.RESPONSE_GET_DUMMY_RANKLIST,
        ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_BIG,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.PVP_BIG_ARENA_LOADED, BigArenaVO arenas):
                Open(arenas);
                break;
            case (ApplicationFacade.PVP_LOBBY_ENTRANCE_EXPIRE_UPDATE, _):
                view.Rebuild();
                break;
            case (ApplicationFacade.PVP_REFRESH_ONE_SMALL_ARENA_STATUS, SmallArenaVO arena):
                view.TakeStatusOf(arena);
                break;
            case (ApplicationFacade.ITEM_LIST_UPDATED, _) when isActive:
                view.SetHeader();
                view.UpdateStatus();
                break;
            case (ApplicationFacade.PVP_CLOSE_REWARD_DIALOG, _):
                view.closeRewardDialog();
                break;
            case (ApplicationFacade.PVP_ARENA_RESULT_LOADED, ArenaRankingListVO ranking):
                view.ShowLadder(ranking);
                break;
            case (ApplicationFacade.MENU_OPTION_DUMMY_RANKLIST, _):
                Arenas.getRankingList_dummy();
                break;
            case (ApplicationFacade.RESPONSE_GET_DUMMY_RANKLIST, ArenaRankingListVO ranking):
                view.ShowLadder_dummy(ranking);
                break;
            case (ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_BIG, _):
                view.mightPool.setContent(bigArenaData?.mightPool);
                view.mightPool.show();
                break;
        }
    }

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

    protected override void OnNewDay() => Arenas.GetBigArena();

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
}
