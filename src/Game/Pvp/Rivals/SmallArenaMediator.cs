namespace Game.Pvp.Rivals;

/// <summary>One arena: the player's standing and the rivals on offer.</summary>
[StartupMediator(52, ApplicationFacade.MODULE_SMALL_ARENA)]
public sealed class SmallArenaMediator(SmallArenaView view) : GameModuleMediator("SmallArenaMediator", view)
{
    private FightingRoomVO? mData;
    private int mBigArenaId;
    private int mSmallArenaId;

    private static PVPProxy Arenas => ProxyManager.GetProxy<PVPProxy>()!;

    /// <summary>Null until the server has let the player in.</summary>
    private SmallArenaVO? Arena => mData?.smallArena;

    public override string GetModuleName() => ApplicationFacade.MODULE_SMALL_ARENA;

    public override void OnRegister() => view.actionHandler = view.refreshDlg.actionHandler = this;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_pvp");
        view.go_container.Active = false;
        Enter();
        SoundHelper.PlayBG(SoundName.BG_LOADING);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (Arena is not { } arena)
            return;

        switch (actionName, data)
        {
            case (PVPConstants.AC_BATTLE, ArenaRivalItemVO rival):
                ProxyManager.GetProxy<VersusProxy>()?.EnterVersusPlayer(rival.uid, mBigArenaId, mSmallArenaId, rival.serverId, arena.isGlobal);
                break;
            case (PVPConstants.AC_VIEW_PLAYER, ArenaRankingVO player):
                inforProxy?.GetOtherPlayerInfo(Utils.IntToString(player.uid));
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
    protected override void LoadAgain() => Enter();

    private void Enter() => Arenas.EnterSmallArena(mBigArenaId, mSmallArenaId);

    private void Leave(FightingRoomVO refusal)
    {
        mData = null;
        ConfirmationExtension.GetConfirmationVOWithOneButton("error." + Utils.IntToString(refusal.code))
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

    [Hears(ApplicationFacade.PVP_SMALL_ARENA_PRELOAD)]
    private void Open(SmallArenaVO chosen)
    {
        (mBigArenaId, mSmallArenaId, mData) = (chosen.bigArena, chosen.childId, null);
        Push();
    }

    [Hears(ApplicationFacade.PVP_SMALL_ARENA_LOADED)]
    private void ShowRoom(FightingRoomVO room)
    {
        if (!room.success)
        {
            Leave(room);
            return;
        }

        SendNotification(ApplicationFacade.PVP_REFRESH_ONE_SMALL_ARENA_STATUS, room.smallArena);
        view.SetContent(mData = room);
        ArenaMightPool.ShowOnSideBar(room.mightPool);
        ToolBarPanelHelper.ShowButton("refresh", room.smallArena is not { arenaStatus: ArenaStatus.Ended });
    }

    [Hears(ApplicationFacade.PVP_SMALL_ARENA_RELOAD)]
    private void ShowNewRivals(FightingRoomVO room) => view.SetContent(mData = room);

    [Hears(ApplicationFacade.PVP_ARENA_RANKLIST_LOADED)]
    private void ShowRanking(ArenaRankingListVO ranking) => view.rankingDlg.setList(ranking, "");

    [Hears(ApplicationFacade.PVP_SMALL_ARENA_ITEM_USED)]
    private void ShowStreakItem(StreakItemUsedVO used) => view.StartChainTimer(used.chainEnd);

    [Hears(ApplicationFacade.PVP_CLOSE_REWARD_DIALOG)]
    private void HideRewards() => view.rewardDlg.show(false);

    [Hears(ApplicationFacade.MENU_OPTION_ARENA_REFRESH)]
    private void OfferNewRivals()
    {
        if (Arena is { } arena)
            view.refreshDlg.ShowDlg(arena);
    }

    [Hears(ApplicationFacade.MENU_OPTION_ARENA_REWARDS)]
    private void ShowRewards()
    {
        if (Arena is { } arena)
            view.rewardDlg.ShowArenaRewards(arena);
    }

    [Hears(ApplicationFacade.MENU_OPTION_ARENA_MIGHT_POOL_SMALL)]
    private void ShowMightPool()
    {
        if (Arena == null)
            return;
        view.mightPool.setContent(mData?.mightPool);
        view.mightPool.show();
    }

    [Hears(ApplicationFacade.MENU_OPTION_ARENA_RANK)]
    private void AskForRanking()
    {
        if (Arena is { } arena)
            Arenas.getRankingList(arena.bigArena, arena.childId);
    }
}
