namespace Game.Siege.Castles;

/// <summary>The castle at which the player stands. Nearly every request here is answered with the whole castle, which is drawn anew.</summary>
[StartupMediator(82, ApplicationFacade.MODULE_CASTLE_ENTER_STATE)]
public sealed class CastleEnterStateMediator(CastleEnterStateView view) : SiegeMediator(NAME, view)
{
    public const string NAME = "CastleEnterStateMediator";

    /// <summary>Another screen has covered it, so what it shows is old.</summary>
    private bool isStale;

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_ENTER_STATE;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName, data)
        {
            case (CastleEnterStateView.AC_DECLARE, _):
                csp?.declareWar();
                break;
            case (CastleEnterStateView.AC_CLAIM, _):
                csp?.claim();
                break;
            case (CastleEnterStateView.AC_FIGHT, DefenseItemType.GARRISON):
                csp?.getVSInfoGarrison();
                break;
            case (CastleEnterStateView.AC_FIGHT, DefenseItemType.LORD):
                csp?.ViewCastleBoss();
                break;
            case (CastleEnterStateView.AC_FIGHT, DefenseItemType defence):
                csp?.getSelectDifficultyData(defence);
                break;
            case (CastleEnterStateView.AC_UPDATE_STATUS, _):
                csp?.ReloadCastle();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_castle_enter_main");
        MainContainer.DisableTouch(false);
        if (isStale)
            csp?.ReloadCastle();
        isStale = false;
    }

    public override void OnModuleSwitchedOut()
    {
        isStale = true;
        view.ClosePanels();
    }

    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain() => csp?.ReloadCastle();

    [Hears(ApplicationFacade.MODULE_CASTLE_NPC_BATTLE_RESULT)]
    private void GoOnAfterAttack(object? battle)
    {
        if (battle is CastleSiegeEncounterBattleVO { combatSucc: false })
            csp?.getSelectDifficultyData();
        else
            csp?.ReloadCastle();
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_GARRISON_BATTLE_RESULT)]
    private void GoOnAfterGarrison() => csp?.ReloadCastle();

    [Hears(ApplicationFacade.NOTIFICATION_Back_CASTLE_MINI_MAP)]
    private void GoToMap() => csp?.getCastles();

    [Hears(ApplicationFacade.MODULE_CASTLE_ENTER_STATE)]
    private void Open(CastleInfoVO castle)
    {
        bool isArrival = !isActive;
        if (isArrival)
        {
            ClearStack(bForceClearAll: true);
            isStale = false;
            Push();
        }

        view.SetContent(castle);

        // The last step of a march may have brought a level.
        if (isArrival)
            inforProxy?.LevelUpEventProcess();
        if (castle is { friendly: false, Status: CastleStatus.COMBAT })
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_castle_siege_battle");
    }
}
