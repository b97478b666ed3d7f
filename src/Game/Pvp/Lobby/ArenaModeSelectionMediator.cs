namespace Game.Pvp.Lobby;

/// <summary>The choice between the arenas and the leagues.</summary>
[StartupMediator(110, ApplicationFacade.MODULE_SELECT_ARENA_MODE)]
public sealed class ArenaModeSelectionMediator(ArenaModeSelectionView view) : GameModuleMediator("arenaModeSelection", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_SELECT_ARENA_MODE;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_pvp");
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (hint == "fte_hint_arena_button")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.arenaBtn);
        else if (hint == "fte_hint_tournament_button")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.tournamentBtn);
    }

    [Hears(ApplicationFacade.MODULE_SELECT_ARENA_MODE)]
    private void Open()
    {
        int level = gdsProxy.gdsVO?.ParseFuncUnlockLv("arena") ?? -1;
        if (level > 0 && inforProxy?.PlayerLevel < level)
        {
            ConfirmationExtension.Tell("featurelock.arena", Utils.IntToString(level));
            return;
        }

        PlayerSettingsProxy.IsArenaModuleEntered = true;
        Push();
    }
}
