namespace Game.GuildWar.Results;

/// <summary>The standing or the result of a battle on the battleground, over its map.</summary>
[StartupMediator(106, ApplicationFacade.MODULE_GVG_BATTLE_RESULT)]
public sealed class GVGBattleResultMediator(GVGBattleResultView view) : GameModuleMediator("GVGBattleResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BATTLE_RESULT;

    public override void OnRegister() => view.Closed += () => Pop();

    public override void OnModuleSwitchedOut() => MainContainer.SetFixedBackground(false);

    [Hears(ApplicationFacade.MODULE_GVG_BATTLE_RESULT)]
    private void ShowResult(GVGBattleResultData result) => Open(result, isRunning: false);

    [Hears(ApplicationFacade.MODULE_GVG_MID_BATTLE_RESULT)]
    private void ShowStanding(GVGBattleResultData standing) => Open(standing, isRunning: true);

    private void Open(GVGBattleResultData result, bool isRunning)
    {
        // The battle may end while its standing is open.
        if (!isPeek)
            Push(needBottom: true);
        view.SetContent(result, isRunning);
    }
}
