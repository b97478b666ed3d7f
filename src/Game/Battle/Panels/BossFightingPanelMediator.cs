namespace Game.Battle.Panels;

/// <summary>Plays the battles against bosses and leads to their results.</summary>
[StartupMediator(15, ApplicationFacade.MODULE_BOSS_FIGHTING)]
public sealed class BossFightingPanelMediator : FightingPanelMediator
{
    private readonly BossFightingPanelView view;
    private PVEInfoVO fightingData = new();

    public BossFightingPanelMediator(BossFightingPanelView view)
        : base(nameof(BossFightingPanelMediator), view)
    {
        this.view = view;
        view.DragonBeaten += FightNextDragon;
    }

    private bool IsWorldBoss => fightingData.action == WorldBossProxy.BattleAction;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOSS_FIGHTING;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Bg/bg_boss");
        if (fightingData.bossTowerMapInfo?.battleBg is { Length: > 0 } floor)
            MainContainer.SetOTABackground(floor);
        else if (PlayerSettingsProxy.IsNightmareQuest)
            MainContainer.SetOTABackground("bg_boss_nightmare");
    }

    // The score of the first time stands, so the battle is played without the dot game.
    protected override void OnReplay()
    {
        bool hasDotGame = fightingData.showClick;
        fightingData.showClick = false;
        SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, fightingData);
        fightingData.showClick = hasDotGame;
    }

    protected override void OnEnd()
    {
        if (IsWorldBoss || fightingData.action == BattleReplayProxy.LoadAction)
        {
            Pop();
            return;
        }

        Pop(bShowNext: false);
        var battle = fightingData.battle!;
        if (fightingData.showClick)
            ProxyManager.GetProxy<BossProxy>()?.SubmitPoints(battle.boss!.battleId, DotsController.points, ShowResult);
        else if (fightingData.bossTowerMapInfo != null && battle.IsWon)
            SendNotification(ApplicationFacade.SHOW_BOSS_TOWER_REWARD, fightingData.bossTowerMapInfo);
        else if (battle.dragonInfo != null)
            SendNotification(ApplicationFacade.MODULE_DRAGON_NEST_RESULT, fightingData);
        else
            ShowResult();
    }

    [Hears(ApplicationFacade.SUBMIT_POINTS_RETURN)]
    private void TakeScore(SubmitPointsRetVO score)
    {
        fightingData.submitPointsRet = score;
        ShowResult();
    }

    [Hears(ApplicationFacade.GET_BATTLE_INFO_OK)]
    private void Play(PVEInfoVO reply)
    {
        if (!reply.success || reply.battle?.boss == null)
        {
            GiveUp(reply.action);
            return;
        }

        fightingData = reply;
        if (!isActive)
            Push();
        view.SetContent(reply);
        view.canSave = reply.action is not ("DragonService.battle" or BattleReplayProxy.LoadAction);
    }

    private void ShowResult() => SendNotification(ApplicationFacade.SHOW_PVE_RESULT, fightingData);

    private void FightNextDragon(bool skipsAll)
    {
        var versus = new VersusVO { boss = fightingData.battle!.boss, isDragonNest = true };
        BattleWays.Fight(new BattleOrder(versus, VersusSideVO.CurrentParty, EndRun) { SkipsAll = skipsAll });
    }

    private void EndRun()
    {
        if (isPeek)
            Pop();
    }
}
