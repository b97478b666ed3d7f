namespace Game.GuildWar.Walks;

/// <summary>Follows a fight in a building. A defeat or a conquest also ends the walk.</summary>
[StartupMediator(128, ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT)]
public sealed class GVGBattleResultMediatorNew(GVGBattleResultViewNew view) : GameModuleMediator("module_gvgresult_new", view)
{
    private NewGVGBattleInfoVO? battleInfo;

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT;

    public override void OnRegister() => view.mActionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == GVGBattleResultViewNew.CLOSE)
            Leave();
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayBG(SoundName.BG_GVG_BATTLEGROUND);
        MainContainer.SetBackground("Bg/bg_deck");
    }

    [Hears(ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_RESULT_SHOW)]
    private void Open(NewGVGBattleInfoVO result)
    {
        battleInfo = result;
        if (result.battle?.IsWon != true)
        {
            EndWalk();
            return;
        }

        Push();
        view.SetContent(new NewGVGRewardVO(result.battleReward, result.buildingReward, result.isFinal));
    }

    [Hears(ApplicationFacade.MODULE_GVG_BATTLE_RESULT_OK)]
    private void Leave()
    {
        if (battleInfo?.isFinal == 1)
            EndWalk();
        else
            Pop();
    }

    private void EndWalk() => Pop([ApplicationFacade.MODULE_GVG_QUEST], bNotification: true);
}
