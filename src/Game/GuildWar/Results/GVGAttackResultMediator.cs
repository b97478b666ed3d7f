namespace Game.GuildWar.Results;

/// <summary>The result of an attack on the battleground. The map learns of it when this closes.</summary>
[StartupMediator(107, ApplicationFacade.MODULE_GVG_ATTACK_RESULT)]
public sealed class GVGAttackResultMediator(GVGAttackResultView view) : GameModuleMediator("GVGAttackResultMediator", view)
{
    private GVGBattleInfoVO? battleInfo;

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_ATTACK_RESULT;

    public override void OnRegister() => view.Closed += Close;

    public override void OnModuleSwitchedOut()
    {
        if (TutorialState.AnswersForServer)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattle_attack_result");
    }

    [Hears(ApplicationFacade.MODULE_GVG_ATTACK_RESULT)]
    private void ShowAttack(GVGBattleInfoVO? attack)
    {
        // The fight has hidden the map, and nothing else would bring it back.
        moduleStackProxy?.ShowHiddenTop();
        if (attack?.attackResult == null)
            return;
        SendNotification(ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO, attack.buildInfo?.InCombat());
        Open(attack, isPlayerResult: true);
        if (!attack.attackResult.win)
            MainContainer.instance?.ShowHintMsg(new ServerTipMsg { key = "battle.lost" });
    }

    [Hears(ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT)]
    private void ShowAttackOnBuilding(GVGBattleInfoVO attack)
    {
        if (attack.buildInfo != null)
            Open(attack, isPlayerResult: false);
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
