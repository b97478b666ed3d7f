using System.Globalization;

namespace Game.GuildWar.Battlegrounds;

/// <summary>The battleground. Its view is made for each visit, and destroyed when the module leaves the stack.</summary>
[StartupMediator(109)]
public partial class GVGBattleGroundMediator() : GameModuleMediator("GVGBattleGroundMediator")
{
    private const string ViewPrefab = "Prefabs/GVG/GVGBattleGround";

    /// <summary>The battle is over, so the side bar offers its report in place of the standing.</summary>
    private bool hasReport;

    private GVGBattleGroundView? View => (ViewComponent as GVGBattleGroundView).OrNone();

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BATTLE_GROUND;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.NOTIFICATION_GVG_BATTLE_GROUND_DATA_REPLY, ApplicationFacade.NOTIFICATION_REFRESH_GVG_BATTLE_GROUND_DATA_REPLY,
        ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO, ApplicationFacade.GVG_USE_HEALTH_PACK_REPLY, ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.NOTIFICATION_EXIT_GVG_BATTLE_GROUND, ApplicationFacade.FTE_GVGBATTLE_USE_POTION, ApplicationFacade.FTE_GVGBATTLE_STARTFOCUS,
        ApplicationFacade.FTE_GVGBATTLE_SHOWCLASS, ApplicationFacade.FTE_GVGBATTLE_SELECTCLASS, ApplicationFacade.NOTIFICATION_GVG_MVP,
        ApplicationFacade.GVG_ATTACK_BUILDING_RESULT_ANIM, ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_LP,
        ApplicationFacade.NOTIFICATION_GVG_MVP_RESULT,
        ApplicationFacade.GET_GVG_VERSUS_INFO_FAILD, ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_ENEMY_BUILDING_LP,
        ApplicationFacade.GVG_BATTLE_FINISHED,
        ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD, ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR,
        ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is { Name: ApplicationFacade.NOTIFICATION_GVG_BATTLE_GROUND_DATA_REPLY, Body: GvGBattleGroundVO battle })
        {
            Open(battle);
        }
        else if (View is { } view)
        {
            Obey(view, notification.Name);
            Follow(view, notification.Name, notification.Body);
            if (TutorialState.AnswersForServer)
                Teach(view, notification.Name, notification.Body);
        }
    }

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

    /// <summary>The buttons of the side bar.</summary>
    private void Obey(GVGBattleGroundView view, string name)
    {
        switch (name)
        {
            // The map stays until the guild's hall has come and cleared the stack.
            case ApplicationFacade.NOTIFICATION_EXIT_GVG_BATTLE_GROUND:
                SendNotification(ApplicationFacade.BACK_TO_GUILD_MAIN);
                break;
            case ApplicationFacade.NOTIFICATION_GVG_MVP or ApplicationFacade.NOTIFICATION_GVG_MVP_RESULT:
                GvGProxy.Instance?.GetGvGBattleResult(bIsFighting: name == ApplicationFacade.NOTIFICATION_GVG_MVP, isAutoPopup: false);
                break;
            case ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR or ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR when isActive:
                view.ShowIndicator(name == ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR);
                break;
        }
    }

    /// <summary>What happens in the battle; the map hears of it beneath a fight too.</summary>
    private void Follow(GVGBattleGroundView view, string name, object? body)
    {
        switch (name, body)
        {
            case (ApplicationFacade.NOTIFICATION_REFRESH_GVG_BATTLE_GROUND_DATA_REPLY, GvGBattleGroundVO battle):
                view.RefreshContent(battle);
                break;
            case (ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO, GvGBuildingDetail building):
                view.ShowDropDownView(building);
                break;
            case (ApplicationFacade.GVG_USE_HEALTH_PACK_REPLY, GvGUseHealthPackVO { healthPack: { } packs }):
                SoundHelper.PlaySFX(SoundName.GVG_HEALTHPOTIONUSE);
                view.BuildingInfo?.ShowHealed(packs);
                view.TopBar.SetLP(view.TopBar.MaxLP, view.TopBar.MaxLP);
                view.TopBar.RefreshHospitalBloodBottle(packs.healthPackNum, packs.healthPackMaxNum, packs.healthPackTimeInterval, packs.timeBucket);
                break;
            case (ApplicationFacade.GVG_ATTACK_BUILDING_RESULT_ANIM, GVGBattleInfoVO attack):
                view.TopBar.SetCurrentActionPoint(attack.curActionPoint);
                if (view.BuildingInfo is { } dialog)
                    dialog.PlayDamage(attack);
                else
                    SendNotification(ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT, attack);
                break;
            case (ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_LP, GVGBattleInfoVO attack):
                ShowOutcome(view, attack);
                break;
            case (ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_ENEMY_BUILDING_LP, GVGBattleInfoVO { buildInfo: { } building }):
                view.SetEnemyBuildingLifePoint(building);
                break;
            case (ApplicationFacade.GET_GVG_VERSUS_INFO_FAILD or ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD, string[] and [var code, var rival, ..])
                when code == Utils.IntToString(ServerErrorCode.GVG_ENEMY_WAS_DEAD) && int.TryParse(rival, CultureInfo.InvariantCulture, out int uid):
                view.BuildingInfo?.SetPlayerDead(uid);
                break;

            // A look at the standing doesn't end the battle: its result has still to come.
            case (ApplicationFacade.GVG_BATTLE_FINISHED, GVGBattleResultData { IsRunning: false }):
                view.TopBar.FinishBattle();
                hasReport = true;
                UpdateReportButtons();
                break;
        }
    }

    private static void ShowOutcome(GVGBattleGroundView view, GVGBattleInfoVO attack)
    {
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

    private void UpdateReportButtons()
    {
        ToolBarPanelHelper.ShowButton("report", hasReport);
        ToolBarPanelHelper.ShowButton("mvp", !hasReport);
    }
}
