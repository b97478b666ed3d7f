namespace Game.Siege.Marches;

/// <summary>
/// Leads through the steps of a march: request, walk, drops. An encounter leaves for the versus screen in the middle of its step,
/// and the step goes on when this screen is back.
/// </summary>
[StartupMediator(81, ApplicationFacade.MODULE_CASTLE_MARCHING)]
public sealed class CastleMarchingMediator(CastleMarchingView view) : SiegeMediator(NAME, view)
{
    public const string NAME = "CastleMarchingMediator";

    private CastleMarcher marcher = null!;
    private VersusVO? encounter;

    /// <summary>How an encounter has ended, until the screen is back to show it.</summary>
    private CastleMoveVO? battleResultVO;

    /// <summary>The map's loading animation covers the screen.</summary>
    private bool isVeiled;

    private bool isStepping;

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_MARCHING;

    public override void OnRegister()
    {
        view.onViewEvent += OnViewEvent;
        view.minimap.Chosen += ChangeDestination;
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_SIEGE_MAP);
        SendNotification(ChatConstants.SHOW_CHAT, true);
        if (isVeiled)
            MainContainer.instance?.MapFocusOut();
        isVeiled = false;
        EncounterBattleMove();
    }

    public override void OnModuleSwitchedOut() => (isStepping, view.bWillExitQuest) = (false, !IsOpen);

    [Hears(ApplicationFacade.OPEN_CASTLE_SIEGE_MARCHING_MODULE)]
    private void Open(Departure departure)
    {
        (marcher, battleResultVO, isVeiled) = (departure.Marcher, null, true);
        TakeOver();
        view.SetContent(marcher, departure.EventLeftSecs);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_castle_siege_march");
    }

    private void ChangeDestination(string castleId)
    {
        marcher.SetCastleDestination(castleId);
        marcher.SaveDest();
        view.UpdateMarchingProgress(marcher);
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_MARCHING_MINIMAP)]
    private void AskForCastles() => csp?.openMiniMap();

    [Hears(ApplicationFacade.NOTIFICIATION_GET_CASTLES_INFO_RESPONSE)]
    private void ShowCastles(CastleBaseStatusVO castles)
    {
        if (isActive)
            view.minimap.SetContent(castles, marcher);
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_MARCH_GO)]
    private void March()
    {
        if (!isActive || isStepping)
            return;

        // Whoever stands at the goal already was refused at its door, and knocks again.
        if (!marcher.HasRoute)
        {
            marcher.EnterCastle();
            return;
        }

        BeginStep();
        marcher.MarchRequest(failed: () =>
        {
            moduleStackProxy?.ShowHiddenTop();
            EndStep();
        });
    }

    private void BeginStep()
    {
        isStepping = true;
        MainContainer.HideSideBar(bHideBuyMore: false);
        MainContainer.DisableTouch(true, owner: view);
    }

    private void EndStep()
    {
        isStepping = false;
        MainContainer.DisableTouch(false, owner: view);
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "castlesiege_marching");
    }

    [Hears(ApplicationFacade.NOTIFICATION_CASTLES_MARCH_RESPONSE)]
    private void OnStep(CastleMoveVO step)
    {
        // The versus screen has closed if it was the one to ask.
        moduleStackProxy?.ShowHiddenTop();
        if (step.baseStatus == CastleMoveVO.TooTired)
        {
            EndStep();
            new UseItemConfirmationVO("", UseItemConfirmationVO.apItemID, 1, bItemCanUse: true, null, UseItemType.NormalType).Ask();
            return;
        }

        view.pvpInfo.RefreshLeftTime(step.eventLeftSecs);
        foreach (var gain in SiegeGains.OfMarch(step.drop))
            view.drops.Add(gain);
        if (step.newSelf is not { Count: > 0 })
        {
            MarchSuccess(step);
            return;
        }

        encounter = new VersusVO
        {
            newSelf = step.newSelf, rivalCastle = step.rivalCastle,
            costLimit = step.costLimit, playerInfo = step.playerInfo, rivalName = step.rivalName,
        };
        encounter.FixData();
        BeginStep();
        view.ShowEncounterBattleAppear(step);
    }

    [Hears(ApplicationFacade.NOTIFICATION_ENCOUNTER_BATTLE_RESPONSE)]
    private void EndFight(CastleSiegeEncounterBattleVO battle) =>
        EndEncounter(new CastleMoveVO { moveSucc = battle.moveSucc, userCastle = battle.userCastle });

    [Hears(ApplicationFacade.NOTIFICATION_CASTLE_RETREAT_RESPONSE)]
    private void EndEncounter(CastleMoveVO outcome)
    {
        battleResultVO = outcome;
        if (isActive)
            EncounterBattleMove();
    }

    private void EncounterBattleMove()
    {
        if (battleResultVO is not { } outcome)
            return;
        battleResultVO = null;
        MarchSuccess(outcome);
    }

    private void MarchSuccess(CastleMoveVO step)
    {
        BeginStep();
        if (step.userCastle != null)
            marcher.UpdateCurPathInfo(step.userCastle);
        if (step is { moveSucc: true, userCastle.moveType: 0 })
            view.Walk(marcher);
        else
            OnViewEvent(WalkEvents.StopWalk);
    }

    private void OnViewEvent(string name)
    {
        switch (name)
        {
            case WalkEvents.EndBossAppear:
                isVeiled = true;
                SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, encounter);
                break;
            case WalkEvents.StopWalk when isActive:
                view.UpdateMarchingProgress(marcher);
                view.PlayItemAnim();
                break;
            case WalkEvents.EndItemAnim when isActive:
                EndStep();
                MarchingToCastle();
                break;
        }
    }

    private void MarchingToCastle()
    {
        if (!marcher.HasRoute)
        {
            marcher.EnterCastle();
            return;
        }

        view.interCastleName.Text = marcher.CastleHere == null ? "" : CastleNames.GetCastleName(marcher.ReachedCastleID);
        inforProxy?.LevelUpEventProcess();
    }

    /// <summary>What the map hands over when the player sets off.</summary>
    public sealed record Departure(CastleMarcher Marcher, int EventLeftSecs);
}
