using System.Globalization;

namespace Game.GuildWar.Battlegrounds;

/// <summary>The battleground. Its view is made for each visit, and destroyed when the module leaves the stack.</summary>
[StartupMediator(109)]
public sealed partial class GVGBattleGroundMediator() : GameModuleMediator("GVGBattleGroundMediator")
{
    private const string ViewPrefab = "Prefabs/GVG/GVGBattleGround";

    /// <summary>The battle was over when the player came, so the side bar offers its report in place of the standing.</summary>
    private bool hasReport;

    private GVGBattleGroundView? View => (ViewComponent as GVGBattleGroundView).OrNone();

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BATTLE_GROUND;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_GVG_BATTLEGROUND);
        if (TutorialState.AnswersForServer)
        {
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattleground");
            SendNotification(ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR);
        }

        UpdateReportButtons();
        View?.UpdateIndicator();
    }

    public override void OnModuleSwitchedOut() => SoundHelper.PlayDefaultBG();

    public override void OnModulePopup() => OnClose();

    /// <summary>Others storm the same buildings.</summary>
    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain()
    {
        GvGProxy.Instance?.GetBattleGroundData(0);
        View?.BuildingInfo?.LoadAgain();
    }

    [Hears(ApplicationFacade.NOTIFICATION_GVG_BATTLE_GROUND_DATA_REPLY)]
    private void Open(GvGBattleGroundVO battle)
    {
        ClearStack(bForceClearAll: true);

        // A battleground that was covered when the player went home has heard nothing of it.
        OnClose();
        ViewComponent = MainContainer.instance?.AddView(ViewPrefab, isShown: false, keepsDepth: true)?.Get<GVGBattleGroundView>();
        MainContainer.ShowScreenMask(false);
        hasReport = battle.IsReportReady;
        Push();
        View?.SetContent(battle);
    }

    private void OnClose()
    {
        if (View is not { } view)
            return;
        GVGBattleGroundView.ReleaseCapture();
        view.Object.DestroyNow();
    }

    /// <summary>The map stays until the guild's hall has come and cleared the stack.</summary>
    [Hears(ApplicationFacade.NOTIFICATION_EXIT_GVG_BATTLE_GROUND)]
    private void LeaveForHall()
    {
        if (View != null)
            SendNotification(ApplicationFacade.BACK_TO_GUILD_MAIN);
    }

    [Hears(ApplicationFacade.NOTIFICATION_GVG_MVP)]
    private void AskForStanding() => AskForResult(isFighting: true);

    [Hears(ApplicationFacade.NOTIFICATION_GVG_MVP_RESULT)]
    private void AskForReport() => AskForResult(isFighting: false);

    private void AskForResult(bool isFighting)
    {
        if (View != null)
            GvGProxy.Instance?.GetGvGBattleResult(bIsFighting: isFighting, isAutoPopup: false);
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR)]
    private void ShowSigns() => SwitchSigns(areShown: true);

    [Hears(ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR)]
    private void HideSigns() => SwitchSigns(areShown: false);

    private void SwitchSigns(bool areShown)
    {
        if (isActive)
            View?.ShowIndicator(areShown);
    }

    // What happens in the battle. The map hears of it beneath a fight too.

    [Hears(ApplicationFacade.NOTIFICATION_REFRESH_GVG_BATTLE_GROUND_DATA_REPLY)]
    private void Refresh(GvGBattleGroundVO battle) => View?.RefreshContent(battle);

    [Hears(ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO)]
    private void ShowBuilding(GvGBuildingDetail building) => View?.ShowDropDownView(building);

    [Hears(ApplicationFacade.GVG_USE_HEALTH_PACK_REPLY)]
    private void ShowHealed(GvGUseHealthPackVO reply)
    {
        if (View is not { } view || reply.healthPack is not { } packs)
            return;
        SoundHelper.PlaySFX(SoundName.GVG_HEALTHPOTIONUSE);
        view.BuildingInfo?.ShowHealed(packs);
        view.TopBar.SetLP(view.TopBar.MaxLP, view.TopBar.MaxLP);
        view.TopBar.RefreshHospitalBloodBottle(packs.healthPackNum, packs.healthPackMaxNum, packs.healthPackTimeInterval, packs.timeBucket);
    }

    [Hears(ApplicationFacade.GVG_ATTACK_BUILDING_RESULT_ANIM)]
    private void ShowStorm(GVGBattleInfoVO attack)
    {
        if (View is not { } view)
            return;
        view.TopBar.SetCurrentActionPoint(attack.curActionPoint);
        if (view.BuildingInfo is { } dialog)
            dialog.PlayDamage(attack);
        else
            SendNotification(ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT, attack);
    }

    [Hears(ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_LP)]
    private void ShowOutcome(GVGBattleInfoVO attack)
    {
        if (View is not { } view || GvGProxy.Instance is { KnowsOutcome: true })
            return;
        if (attack.attackResult is { } result)
        {
            view.TopBar.TakeDamage(float.TryParse(result.damageReceive, CultureInfo.InvariantCulture, out float damage) ? damage : 0);
            view.TopBar.SetScore(result.GuildScore);
            view.TopBar.SetClass(result.ownClass);
        }

        view.TopBar.SetCurrentActionPoint(attack.curActionPoint);
        if (attack.buildInfo != null)
            view.EnemySide.SetBuildingPlayerNum(attack.buildInfo);
    }

    [Hears(ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_ENEMY_BUILDING_LP)]
    private void ShowDamage(GVGBattleInfoVO attack)
    {
        if (attack.buildInfo is { } building)
            View?.SetEnemyBuildingLifePoint(building);
    }

    /// <summary>Somebody else was faster.</summary>
    /// <param name="refusal">Its code and the fallen rival's number; from the other war the number alone, which changes nothing here.</param>
    [Hears(ApplicationFacade.GET_GVG_VERSUS_INFO_FAILD, ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD)]
    private void ShowFallen(object? refusal)
    {
        if (refusal is string[] and [var code, var rival, ..] && code == Utils.IntToString(ServerErrorCode.GVG_ENEMY_WAS_DEAD)
            && Utils.NumberOf(rival) is { } uid)
            View?.BuildingInfo?.SetPlayerDead(uid);
    }

    /// <summary>A look at the standing doesn't end the battle: its result has still to come.</summary>
    [Hears(ApplicationFacade.GVG_BATTLE_FINISHED)]
    private void Finish(GVGBattleResultData result)
    {
        if (result.IsRunning || View is not { } view)
            return;
        view.TopBar.FinishBattle();
        // An open one still offers attacks.
        view.BuildingInfo?.LoadAgain();
    }

    private void UpdateReportButtons()
    {
        ToolBarPanelHelper.ShowButton("report", hasReport);
        ToolBarPanelHelper.ShowButton("mvp", !hasReport);
    }
}
