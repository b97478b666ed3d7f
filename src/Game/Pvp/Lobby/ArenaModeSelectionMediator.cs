namespace Game.Pvp.Lobby;

/// <summary>The choice between the arenas and the leagues.</summary>
[StartupMediator(110, ApplicationFacade.MODULE_SELECT_ARENA_MODE)]
public class ArenaModeSelectionMediator(ArenaModeSelectionView view) : GameModuleMediator("arenaModeSelection", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_SELECT_ARENA_MODE;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_SELECT_ARENA_MODE, ApplicationFacade.FTE_PING_HINT_OBJECT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_SELECT_ARENA_MODE, _):
                Open();
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_arena_button"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.arenaBtn);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_hint_tournament_button"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.tournamentBtn);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_pvp");
    }

    private void Open()
    {
        int level = gdsProxy?.gdsVO?.ParseFuncUnlockLv("arena") ?? -1;
        if (level > 0 && inforProxy?.PlayerLevel < level)
        {
            ConfirmationExtension.Tell("featurelock.arena", Utils.IntToString(level));
            return;
        }

        PlayerSettingsProxy.IsArenaModuleEntered = true;
        Push();
    }
}
