namespace Game.Quests.SecretAreas;

/// <summary>The board of a run: guards lead to battles, treasures and the exit to the pop-up.</summary>
[StartupMediator(143, ApplicationFacade.MODULE_SECRET_AREA_MAP)]
public sealed class SecretAreaMapMediator(SecretAreaMapView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "SecretAreaMapMediator";

    /// <summary>A battle has changed the board: it is fetched again when it returns.</summary>
    public bool refreshMap;

    private SecretAreaMapVO? mInnerData;

    public override string GetModuleName() => ApplicationFacade.MODULE_SECRET_AREA_MAP;

    public override void OnRegister() => view.actionHandler = view.mapBuilder.actionHandler = view.popupView.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName, data)
        {
            case (SecretAreaConstants.AC_MAP_CLICK_CELL, int cell):
                view.MovePlayerTo(cell);
                break;
            case (SecretAreaConstants.AC_MAP_MOVE_EVENT, SecretAreaMapObjectVO { type: SecretAreaMapObjectType.Treasure }):
                SecretAreaProxy.Instance?.OpenTreasure();
                break;
            case (SecretAreaConstants.AC_MAP_MOVE_EVENT, SecretAreaMapObjectVO guard):
                SecretAreaProxy.Instance?.GetVSInfo(guard.rivalUid, guard.rivalArena);
                break;
            case (SecretAreaConstants.AC_MAP_PREVIEW_TREASURE, SecretAreaMapObjectVO treasure):
                view.popupView.ShowPreview(treasure.drop);
                break;
            case (SecretAreaConstants.AC_MAP_CLAIM_TREASURE, _):
                ShowOpenedTreasure();
                break;
            case (SecretAreaConstants.AC_MAP_KICK_OUT, _):
                view.popupView.ShowKickOut(mInnerData?.drops?.ToDictionary(item => item.Key, item => (item.Value + 1) / 2));
                break;
            case (SecretAreaConstants.AC_MAP_SETTLEMENT, _):
                view.popupView.ShowSettlement(mInnerData?.drops);
                break;
            case (SecretAreaConstants.AC_MAP_PROMPT_POP, _):
                view.popupView.SetActive(false);
                break;
            case (SecretAreaConstants.AC_MAP_REFRESH, _):
                SecretAreaProxy.Instance?.RequestMap();
                break;
            case (SecretAreaConstants.AC_MAP_SETTLEMENT_REQ, _):
                SecretAreaProxy.Instance?.Settlement();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayBG(SoundName.BG_BOSSTOWER_MAIN);
        MainContainer.SetBackground();
        if (refreshMap)
            handleAction(SecretAreaConstants.AC_MAP_REFRESH);
        refreshMap = false;
    }

    /// <summary>The gem shop leads home from here.</summary>
    public override void OnModulePopup() => Leave(static () => { });

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_MAP)]
    private void ShowBoard(SecretAreaMapVO board)
    {
        mInnerData = board;
        refreshMap = false;
        bool isNew = !isActive;
        if (isNew)
            Push();
        view.SetContent(board, repos: isNew);
        handleAction(board.lose_times < board.can_lose ? SecretAreaConstants.AC_MAP_PROMPT_POP : SecretAreaConstants.AC_MAP_KICK_OUT);
    }

    private void ShowOpenedTreasure()
    {
        if (view.mapBuilder.GetObject(view.player.mapIndex + 1)?.data is not { type: SecretAreaMapObjectType.Treasure } treasure)
            return;
        view.popupView.ShowClaim(treasure.drop);
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_TREASURE);
    }

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_SETTLEMENT)]
    private void OfferToSettle()
    {
        handleAction(SecretAreaConstants.AC_MAP_SETTLEMENT);
        StopWalk();
    }

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_DECK_MANAGER)]
    private void LeaveForDecks() => Leave(() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_DECK_MANAGER));

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_BACK)]
    private void LeaveForEntrance() => Leave(() => Pop());

    private void Leave(Action go)
    {
        StopWalk();
        SecretAreaProxy.Instance?.MoveTo(view.player.mapIndex, go);
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepSteps()
    {
        if (IsOpen)
            Leave(static () => { });
    }

    [Hears(ApplicationFacade.MODULE_BUY_GEMS, ApplicationFacade.MODULE_SECRET_AREA_HELP)]
    private void StopWalk()
    {
        if (isActive)
            view.StopPlayerMove(repos: false);
    }
}
