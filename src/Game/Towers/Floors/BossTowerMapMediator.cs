namespace Game.Towers.Floors;

/// <summary>The screen of a floor: joins board, top bar and requests.</summary>
[StartupMediator(104, ApplicationFacade.MODULE_BOSS_TOWER_MAP)]
public sealed class BossTowerMapMediator(BossTowerMapView view) : GameModuleMediator(nameof(BossTowerMapMediator), view)
{
    private const int Tower = BossTowerMapConfig.towerId;

    private string? soundName;

    private static BossTowerMapProxy Floor => BossTowerMapProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOSS_TOWER_MAP;

    public override void OnRegister()
    {
        view.topBar.onClickEnduranceHandler = () => Move();
        view.topBar.onUpdateEnduranceHandler1 = UpdateEndurance;
        view.map.actionHandler = this;
        view.map.TryDecreaseEndurance = view.topBar.TryDecreaseEndurance;
        view.map.DecreaseEndurance = DecreaseEndurance;
        view.map.SetBossStarCallback = view.SetDoorKeeperStar;
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (data is not BossTowerMap.InteractInfo info)
            return;
        if (actionName == BossTowerMap.BTM_INTERACT)
            Floor.Interact(info.to, info.target, TowerMapTopBar.endurance, view.map.GetExplored());
        else
            Floor.SetTo(info.to);
    }

    public override void OnModuleSwitchedIn()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "boss_tower_map");
        MainContainer.SetBackground();
        SoundHelper.PlayBG(string.IsNullOrEmpty(soundName) ? SoundName.BG_VIP_LOOP : soundName);
    }

    public override void OnModulePopup()
    {
        Move();
        view.map.SaveExplored();
        soundName = null;
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepSteps()
    {
        if (!IsOpen)
            return;
        Move();
        view.map.SaveExplored();
    }

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ENTER_REPLY)]
    private void Enter(BossTowerMapEnterVO reply)
    {
        if (gdsProxy.GetBossTowerMap(Tower, reply.floorId) is not { row: > 0, column: > 0 } map)
        {
            Log.Error($"BossTowerMap: no map {reply.floorId}");
            return;
        }

        soundName = gdsProxy.GetBossTowerSoundName(Tower, reply.floorId);
        if (!isActive)
            Push();
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_KEY);
        view.ResetStar();
        view.SetFloor(reply.floorId, gdsProxy.GetBossTowerOrderId(Tower, reply.floorId));
        view.map.SetContent(map, reply, soundName);
        view.map.UpdateState(reply.indexState);
        view.map.RestoreExplored(Tower, reply.floorId, reply.inProgress);
        view.AdjustUI(map.row, map.column);
        SetState(reply.state);
    }

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_INTERACT_REPLY)]
    private void UpdateAfterVisit(BossTowerMapInteractVO reply) => Update(reply.state, reply.indexState);

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_BATTLE_REPLY)]
    private void UpdateAfterBattle(PVEInfoVO reply) => Update(reply.bossTowerMapInfo);

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_BATTLE_ROBOT_REPLY)]
    private void UpdateAfterBattle(PVPInfoVO reply) => Update(reply.bossTowerMapInfo);

    private void Update(BossTowerMapBattleVO? standing)
    {
        if (standing != null)
            Update(standing.state, standing.indexState);
    }

    private void Update(BossTowerMapStateVO? state, List<BossTowerMapIndexState>? cells)
    {
        SetState(state);
        view.map.UpdateState(cells);

        // The game may be closed without this screen being left.
        view.map.SaveExplored();
    }

    [Hears(ApplicationFacade.NOTIFICATION_TOWER_MAP_SHOW_EXTRA_REWARD)]
    private void ShowFound(BossTowerMapInteractVO reply) => view.ShowExtraRewards(reply.rewards);

    [Hears(ApplicationFacade.SHOW_BOSS_TOWER_REWARD)]
    private void ShowWon(BossTowerMapBattleVO standing)
    {
        SendNotification(ApplicationFacade.MODULE_STACK_SHOW, moduleStackProxy?.PeekModule());
        view.ShowExtraRewards(standing.rewards);
    }

    [Hears(ApplicationFacade.TOWER_MAP_SHOW_HELP)]
    private void ShowHelp()
    {
        if (isPeek)
            SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.BOSS_TOWER);
    }

    private void SetState(BossTowerMapStateVO? state)
    {
        if (state == null)
            return;
        view.topBar.SetEndurance(state);
        view.SetFloorInfo(state.treasureNum, state.treasureNumMax, state.bossNum, state.bossNumMax);
    }

    private void Move(bool evenWithoutSteps = false)
    {
        view.map.Stop();
        Floor.Move(TowerMapTopBar.endurance, evenWithoutSteps, view.map.GetExplored());
    }

    private void UpdateEndurance()
    {
        if (isPeek)
            Move(evenWithoutSteps: true);
    }

    private void DecreaseEndurance()
    {
        view.topBar.DecreaseEndurance();
        Floor.IncreaseCount();
    }

    // A refused chest or fight takes the steps to it back, too. Sent after the refill, they would be paid out of it.
    [Hears(ApplicationFacade.NOTIFICATION_ENDURANCE_NOT_ENOUGH)]
    private void OfferRefill()
    {
        if (!Floor.SentOnlySteps)
            Move();
        view.topBar.TryToUseEnduranceItem();
    }

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ASK_EXIT)]
    private void AskExit()
    {
        var question = ConfirmationExtension.GetConfirmationVO("bossTower.popUp.text.quit").SetConfirmCallBack(OnConfirmExit);
        question.SetButtonString("bossTower.popUp.btn.leave", "bossTower.popUp.btn.cancel");
        question.ShowConfirmView();
    }

    private static void OnConfirmExit(bool confirm)
    {
        if (confirm)
            Floor.Exit(TowerMapTopBar.endurance);
    }

    [Hears(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_EXIT_REPLY)]
    private void ShowExit(BossTowerMapExitVO reply)
    {
        SetState(reply.state);
        view.ShowExitRewards(reply, OnQuit);
    }

    [Hears(ApplicationFacade.MODULE_POPPED_NAME)]
    private void OnPopped(string module)
    {
        if (module == GetModuleName())
            OnModulePopup();
    }

    private void OnQuit()
    {
        Pop();
        view.map.ClearExplored();
    }
}
