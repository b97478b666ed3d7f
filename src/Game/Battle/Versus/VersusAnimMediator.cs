namespace Game.Battle.Versus;

/// <summary>The screen before every battle: the player chooses a party, and fights or retreats.</summary>
[StartupMediator(49, ApplicationFacade.MODULE_VERSUS_ANIM)]
public sealed partial class VersusAnimMediator : GameModuleMediator
{
    public const string NAME = "VersusAnimMediator";

    private static VersusVO data_ = new();

    private readonly VersusAnimView view;

    // The view has been filled, so the next time on top is a return from another screen.
    private bool popupFromOtherView;

    public VersusAnimMediator(VersusAnimView view)
        : base(NAME, view)
    {
        this.view = view;
        view.eventAction = OnViewEvent;
    }

    /// <summary>Closes the screen in a second, for a retreat that is hidden behind an animation.</summary>
    public static void CloseSoon() => (ApplicationFacade.Instance.RetrieveMediator(NAME) as VersusAnimMediator)?.view.JumpPage();

    public override string GetModuleName() => ApplicationFacade.MODULE_VERSUS_ANIM;

    /// <summary>After a look at the parties it closes, and opens anew.</summary>
    protected override bool IsFilledInPlace => false;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        if (FindBackground() is { } background)
            MainContainer.SetOTABackground(background);

        MainContainer.HideSideBar();
        if (popupFromOtherView && RequestAction != null)
        {
            // The parties may have been changed.
            Pop(bShowNext: false);
            RequestAction(args);
            isReturn = true;
            return;
        }

        view.SetContent(data_);
        popupFromOtherView = true;
    }

    [Hears(ApplicationFacade.MODULE_VERSUS_ANIM)]
    private void Open(object? opponent)
    {
        if (opponent is not VersusVO record || record is not ({ boss: not null } or { OpposingParty: not null }))
        {
            ConfirmationExtension.Tell("versus.no_opponent");
            moduleStackProxy?.ShowHiddenTop();
            return;
        }

        // The answer to a double tap.
        if (isPeek)
            Pop(bShowNext: false);

        popupFromOtherView = false;
        data_ = record;
        if (isReturn)
            TakeParties(record);
        else
            currentDeckId = VersusSideVO.CurrentParty;
        RecordForStatistics();
        Push();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_boss_show");
    }

    /// <summary>Whoever has just arranged the current party wants to fight with it.</summary>
    [Hears(ApplicationFacade.PARTY_ARRANGED)]
    private void ChooseCurrentParty()
    {
        if (IsOpen)
            currentDeckId = VersusSideVO.CurrentParty;
    }

    private void RecordForStatistics()
    {
        if (ProxyManager.GetProxy<BIProxy>() is not { } statistics)
            return;

        (string type, string? id) = data_ switch
        {
            { boss: { } boss } => ("boss", Utils.IntToString(boss.bossId)),
            { robotBoss: { } side } => ("robotBoss", side.uid),
            { rivalGuild: { } side } => ("rivalGuild", side.uid),
            { rivalCastle: { } side } => ("rivalCastle", side.uid),
            { rivalCastleNpc: { } side } => ("rivalCastleNpc", side.uid),
            { rivalCastleGarrisons: { } side } => ("rivalCastleGarrisons", side.uid),
            _ => ("rivalUser", data_.rival?.uid),
        };
        statistics.battleSource = moduleStackProxy?.LastPoppedModule() ?? "";
        statistics.battleRivalType = string.IsNullOrEmpty(data_.battleType) ? type : data_.battleType;
        statistics.battleRivalID = id ?? "";
    }

    private string? FindBackground() => data_ switch
    {
        { rivalGuild: not null } => "duel_bg",
        { rivalCastleNpc: not null } => "bg_castle_enter_battle_npc",
        { rivalCastleGarrisons: not null } => "bg_castle_enter_battle_guard",
        { isSecretArea: true } => "bg_secret_area_battle",
        { isDragonNest: true } => null,
        { bosstower.versusBg: { Length: > 0 } floor } => floor,
        _ => PlayerSettingsProxy.IsNightmareQuest ? "bg_battle_nightmare" : "bg_battle",
    };

    private void OnViewEvent(string name)
    {
        switch (name)
        {
            case VersusAnimView.EntranceOver:
                ShowMenu();
                break;
            case VersusAnimView.LeaveOver:
                EnterTheBattle();
                break;
            case VersusAnimView.CloseDue when isPeek:
                Pop();
                break;
        }
    }

    private void ShowMenu()
    {
        MainContainer.MoveUpSideBar("versus");
        view.ShowArrow(!TutorialState.AnswersForServer);
        if (data_ is { roundsAtk: 1 } or { arenaId: "3v3" or "RandomArena" } or { disableEdit: 1 })
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, "versus.party");
        if (data_.gvgVSInfo != 1)
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, "versus.class");
    }

    private void EnterTheBattle()
    {
        if (data_.Kind == BattleKind.GuildWarBuilding)
        {
            BattleWays.Fight(new BattleOrder(data_, currentDeckId, OnGuildWarFailed));
            return;
        }

        Pop(bShowNext: data_.Kind == BattleKind.None);
        if (data_.customCallback != null)
            data_.customCallback();
        else if (data_.Kind != BattleKind.None)
            BattleWays.Fight(new BattleOrder(data_, currentDeckId, VersusProxy.Failed));
    }

    private void OnGuildWarFailed() => SendNotification(ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD, data_.rival?.uid);

    [Hears(ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD)]
    private void CloseAfterRefusal()
    {
        if (!isPeek)
            return;
        SoundHelper.PlayDefaultBG();
        Pop();
    }

    [Hears(ApplicationFacade.GET_DECK_OK)]
    private void FreeBackground() => MainContainer.SetFixedBackground(false);

    [Hears(ApplicationFacade.MENU_OPTION_VERSUS_BACK)]
    private void Retreat()
    {
        if (!isActive)
            return;
        MainContainer.SetFixedBackground(false);
        SoundHelper.PlayDefaultBG();
        SoundHelper.PlaySFX(SoundName.ON_BUTTON_BATTLE_RETREAT);
        ProxyManager.GetProxy<BIProxy>()?.recordBattleRetreatEvent();
        if (BattleWays.Retreat(data_))
            return;

        if (data_.gvgVSInfo == 1)
            Pop([ApplicationFacade.MODULE_GVG_QUEST], bNotification: true);
        else
            Pop();
    }
}
