namespace Game.GuildWar.Results;

/// <summary>The result of an attack on the battleground. The map learns of it when this closes.</summary>
[StartupMediator(107, ApplicationFacade.MODULE_GVG_ATTACK_RESULT)]
public class GVGAttackResultMediator(GVGAttackResultView view) : GameModuleMediator("GVGAttackResultMediator", view)
{
    private GVGBattleInfoVO? battleInfo;

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_ATTACK_RESULT;

    public override void OnRegister() => view.Closed += Close;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_GVG_ATTACK_RESULT, ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_GVG_ATTACK_RESULT, GVGBattleInfoVO { attackResult: not null } attack):
                // The fight has hidden the map, which lies beneath the result.
                moduleStackProxy?.ShowHiddenTop();
                SendNotification(ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO, attack.buildInfo?.InCombat());
                Open(attack, isPlayerResult: true);
                break;

            // The fight has closed, and nothing else would come into view.
            case (ApplicationFacade.MODULE_GVG_ATTACK_RESULT, _):
                moduleStackProxy?.ShowHiddenTop();
                break;
            case (ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT, GVGBattleInfoVO { buildInfo: not null } attack):
                Open(attack, isPlayerResult: false);
                break;
        }
    }

    public override void OnModuleSwitchedOut()
    {
        if (TutorialState.AnswersForServer)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattle_attack_result");
    }

    private void Open(GVGBattleInfoVO attack, bool isPlayerResult)
    {
        battleInfo = attack;
        if (!isPeek)
            Push(needBottom: true);
        view.SetContent(attack, isPlayerResult);
    }

    private void Close()
    {
        if (!isPeek)
            return;
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattle_end");
        SendNotification(ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_LP, battleInfo);
        if (view.IsBuildingAttackResult)
            SendNotification(ApplicationFacade.GVG_BATTLE_RESULT_REFRESH_ENEMY_BUILDING_LP, battleInfo);
        if (battleInfo is { finalResult: true })
            GvGProxy.Instance?.GetGvGBattleResult(bIsFighting: false, isAutoPopup: false);
        else
            MainContainer.SetFixedBackground(false);
        battleInfo = null;
        Pop();
    }
}
