namespace Game.Siege;

// The requests at a castle. No screen closes before its successor's reply has come, so a refusal leaves the player where they were.
public partial class CastleSiegeProxy
{
    /// <summary>Statuses of a reply: the castle has moved on; the player stands elsewhere.</summary>
    private const int MovedOn = 1, Away = 2;

    private int garrisonCastleId;
    private DefenseItemType attacked = DefenseItemType.WALL;
    private int difficulty;

    /// <summary>The castle that the player has last asked to enter.</summary>
    public string? CastleId { get; private set; }

    private (string, string?) CastleHere => ("castleId", CastleId);

    /// <summary>Opens a castle, or draws the open one anew.</summary>
    public void getEnterCastleStatus(string? castleId)
    {
        if (string.IsNullOrEmpty(castleId))
        {
            Log.Warning("castle id is empty!");
            return;
        }

        CastleId = castleId;
        Act("CastleService.enter");
    }

    public void ReloadCastle() => getEnterCastleStatus(CastleId);

    /// <summary>
    /// Opens the choice of a difficulty for an attack; without a type, for the same defence as before. If that can't be attacked any
    /// more, the castle is shown.
    /// </summary>
    public void getSelectDifficultyData(DefenseItemType? type = null)
    {
        attacked = type ?? attacked;
        AskHere<CastleInfoVO>("CastleService.enter", reply =>
        {
            // Even a lost fight can have broken the defence, and others attack it too.
            if (reply.baseStatus == 0 && !(reply.curCombatLevel == 1 && reply.defenseVo.Find(attacked)?.curHP > 0))
                enterCastleState_completedHandler(reply);
            else if (HandleCastleStatus(reply.baseStatus))
                SendNotification(ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY, reply, Utils.IntToString((int)attacked));
        });
    }

    public void declareWar() => Act("CastleService.declareWar");

    public void claim() => Act("CastleService.claim");

    public void upgradeGarrison(string op) => Act("CastleService.garrison", ("op", op));

    /// <param name="level">The one whose price the player has seen.</param>
    public void upgradeNPC(DefenseItemType type, int level) =>
        Act("CastleService.upgrade", ("defenseType", Utils.IntToString((int)type)), ("level", Utils.IntToString(level)));

    public void getVSInfoNpc(int chosenDifficulty)
    {
        difficulty = chosenDifficulty;
        AskVersus(Attack());
    }

    public void getVSInfoGarrison() => AskVersus(("defenseType", Utils.IntToString((int)DefenseItemType.GARRISON)), ("difficulty", ""));

    public void castleNpcEncounter(int deckId) =>
        Fight("CastleService.castleBattle0", ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_NPC_BATTLE_INFO_OK,
            [.. Attack(), ("deckId", Utils.IntToString(deckId))]);

    public void castleGarrisonEncounter(string? uid, int deckId) =>
        Fight("CastleService.castleBattle1", ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_GARRISON_BATTLE_INFO_OK,
            ("rivalUid", uid), ("deckId", Utils.IntToString(deckId)));

    public void ViewCastleBoss(Action? failed = null) => Ask<CastleBossVO>(
        "CastleService.viewBoss", Form(CastleHere, EventId, SubEvent),
        reply => SendNotification(ApplicationFacade.MODULE_CASTLE_BOSS, reply), failed);

    public void FightCastleBoss(ChildBossVO childVO, int continueFight, Action? failed) => Ask<GuildBossBattle>(
        "CastleService.castleBattle2",
        Form(CastleHere, ("difficulty", Utils.IntToString(childVO.childId)), ("continue", Utils.IntToString(continueFight)), EventId, SubEvent),
        reply =>
        {
            if (HandleCastleStatus(reply.baseStatus))
                SendNotification(ApplicationFacade.MODULE_CASTLE_BOSS_BATTLE, reply);
        },
        failed);

    /// <summary>True for 0. Any other status is told to the player, who then gets the castle as it is now, or the map.</summary>
    private bool HandleCastleStatus(int status)
    {
        if (status == 0)
            return true;

        ShowScreenBeneath();
        ConfirmationExtension.GetConfirmationVOWithOneButton("castle.error." + Utils.IntToString(status))
            .SetConfirmCallBack(_ => (status == Away ? getCastles : (Action)ReloadCastle)())
            .ShowConfirmView();
        return false;
    }

    private (string, string?)[] Attack() => [("defenseType", Utils.IntToString((int)attacked)), ("difficulty", Utils.IntToString(difficulty))];

    private void Act(string action, params (string, string?)[] parameters) =>
        AskHere<CastleInfoVO>(action, enterCastleState_completedHandler, parameters: parameters);

    // Of all refusals only the garrison's come here. Whoever tried to leave may not have seen yet that the attack has begun.
    private void enterCastleState_completedHandler(CastleInfoVO reply)
    {
        if (reply is { success: false, code: ServerErrorCode.CASTLE_GARRISON_IN_BATTLE })
        {
            ConfirmationExtension.Tell("castle.garrison.cannotLeave", CastleNames.GetCastleName(garrisonCastleId));
            ReloadCastle();
        }
        else if (reply.success && HandleCastleStatus(reply.baseStatus))
        {
            garrisonCastleId = reply.garrisonCastleId;
            SendNotification(ApplicationFacade.MODULE_CASTLE_ENTER_STATE, reply);
        }
    }

    private void AskVersus(params (string, string?)[] parameters)
    {
        VersusAnimMediator.StoreRequest(_ => AskVersus(parameters));
        AskHere<VersusVO>("VSService.getVSInfo", Open, ShowScreenBeneath, parameters);

        void Open(VersusVO reply)
        {
            reply.FixData();
            if (HandleCastleStatus((reply.rivalCastleNpc ?? reply.rivalCastleGarrisons) == null ? MovedOn : 0))
                SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
        }
    }

    private void Fight(string action, string notification, params (string, string?)[] parameters)
    {
        AskHere<CastleSiegeEncounterBattleVO>(action, Play, ShowScreenBeneath, parameters);

        void Play(CastleSiegeEncounterBattleVO reply)
        {
            if (HandleCastleStatus(reply.baseStatus))
                SendNotification(notification, reply);
        }
    }

    private void AskHere<T>(string action, CompleteCallBack<T> done, Action? failed = null, params (string, string?)[] parameters)
        where T : BaseVO =>
        Ask(action, Form([EventId, SubEvent, CastleHere, .. parameters]), done, failed);
}
