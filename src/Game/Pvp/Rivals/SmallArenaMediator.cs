namespace Game.Pvp.Rivals;

/// <summary>One arena: the player's standing and the rivals on offer.</summary>
[StartupMediator(52, ApplicationFacade.MODULE_SMALL_ARENA)]
public class SmallArenaMediator(SmallArenaView view) : GameModuleMediator("SmallArenaMediator", view)
{
    private const string RefreshButton = "refresh";

    private FightingRoomVO? mData;
    private int mBigArenaId;
    private int mSmallArenaId;

    private static PVPProxy Arenas => ProxyManager.GetProxy<PVPProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_SMALL_ARENA;

    public override void OnRegister() => view.actionHandler = view.refreshDlg.actionHandler = this;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.PVP_SMALL_ARENA_PRELOAD, ApplicationFacade.PVP_SMALL_ARENA_LOADED, ApplicationFacade.PVP_SMALL_ARENA_RELOAD,
        ApplicationFacade.PVP_ARENA_RANKLIST_LOADED, ApplicationFacade.PVP_SMALL_ARENA_ITEM_USED, ApplicationFacade.PVP_CLOSE_REWARD_DIALOG,
        ApplicationFacade.MENU_OPTION_ARENA_REFRESH, ApplicationFacade.MENU_OPTION_ARENA_REWARDS,
        ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_SMALL, ApplicationFacade.MENU_OPTION_ARENA_RANK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.PVP_SMALL_ARENA_PRELOAD, SmallArenaVO chosen):
                (mBigArenaId, mSmallArenaId, mData) = (chosen.bigArena, chosen.childId, null);
                Push();
                view.rankingDlg.SetActive(false);
                break;
            case (ApplicationFacade.PVP_SMALL_ARENA_LOADED, FightingRoomVO { success: false } refusal):
                Leave(refusal);
                break;
            case (ApplicationFacade.PVP_SMALL_ARENA_LOADED, FightingRoomVO room):
                SendNotification(ApplicationFacade.PVP_REFRESH_ONE_SMALL_ARENA_STATUS, room.smallArena);
                view.SetContent(mData = room);
                ArenaMightPool.ShowOnSideBar(room.mightPool);
                ToolBarPanelHelper.ShowButton(RefreshButton, room.smallArena?.arenaStatus != ArenaStatus.Ended);
                break;
            case (ApplicationFacade.PVP_SMALL_ARENA_RELOAD, FightingRoomVO room):
                view.SetContent(mData = room);
                break;
            case (ApplicationFacade.PVP_ARENA_RANKLIST_LOADED, ArenaRankingListVO ranking):
                view.rankingDlg.setList(ranking, "");
                break;
            case (ApplicationFacade.PVP_SMALL_ARENA_ITEM_USED, StreakItemUsedVO used):
                view.StartChainTimer(used.chainEnd);
                break;
            case (ApplicationFacade.PVP_CLOSE_REWARD_DIALOG, _):
                view.rewardDlg.show(false);
                break;
            case var (option, _) when mData?.smallArena is { } arena:
                OnMenuOption(option, arena);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_pvp");
        view.go_container.Active = false;
        Enter();
        SoundHelper.PlayBG("mus_loading");
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (mData?.smallArena is not { } arena)
            return;

        switch (actionName, data)
        {
            case (PVPConstants.AC_BATTLE, ArenaRivalItemVO rival):
                ProxyManager.GetProxy<VersusProxy>()?.EnterVersusPlayer(rival.uid, mBigArenaId, mSmallArenaId, rival.serverId, arena.isGlobal);
                break;
            case (PVPConstants.AC_VIEW_PLAYER, ArenaRankingVO player):
                inforProxy?.GetOtherPlayerInfo(Utils.IntToString(player.uid), PlayerInfoProxy.OwnRealm);
                break;
            case (PVPConstants.AC_REFRESH, false) when inforProxy?.GetResourceByName("gems") < arena.refreshGems:
                paymentProxy?.Payouts();
                break;
            case (PVPConstants.AC_REFRESH, _):
                Arenas.RefreshSmallArena(arena.bigArena, arena.childId);
                break;
            case (PVPConstants.AC_USE_ITEM_1DAY, _):
                OfferStreakItem();
                break;
        }
    }

    /// <summary>The arena has ended, or has new free battles.</summary>
    protected override void OnNewDay() => Enter();

    private void OnMenuOption(string option, SmallArenaVO arena)
    {
        switch (option)
        {
            case ApplicationFacade.MENU_OPTION_ARENA_REFRESH:
                view.refreshDlg.ShowDlg(arena);
                break;
            case ApplicationFacade.MENU_OPTION_ARENA_REWARDS:
                view.rewardDlg.ShowArenaRewards(arena);
                break;
            case ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_SMALL:
                view.mightPool.setContent(mData?.mightPool);
                view.mightPool.show();
                break;
            case ApplicationFacade.MENU_OPTION_ARENA_RANK:
                Arenas.getRankingList(arena.bigArena, arena.childId);
                break;
        }
    }

    private void Enter() => Arenas.EnterSmallArena(mBigArenaId, mSmallArenaId);

    private void Leave(FightingRoomVO refusal)
    {
        mData = null;
        new ConfirmationVO(DataStr.getString("error." + Utils.IntToString(refusal.code)), "Tip", ConfirmationVO.BUTTON_OK)
            .SetConfirmCallBack(_ =>
            {
                if (isPeek)
                    Pop();
            })
            .ShowConfirmView();
    }

    private void OfferStreakItem()
    {
        new UseItemConfirmationVO("", UseItemConfirmationVO.streak_1day_ItemId, 1, bItemCanUse: true, Answered, UseItemType.NormalType)
        {
            bForceConfirm = true,
        }.Ask();

        void Answered(bool isUsed)
        {
            if (isUsed)
                Enter();
        }
    }
}
