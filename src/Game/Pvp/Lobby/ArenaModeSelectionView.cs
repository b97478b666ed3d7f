namespace Game.Pvp.Lobby;

[StartupView(102, ApplicationFacade.MODULE_SELECT_ARENA_MODE)]
public sealed class ArenaModeSelectionView : Component
{
    public ArenaTopInfo headerInfo = null!;
    public ViewObject arenaBtn = null!;
    public ViewObject tournamentBtn = null!;

    public void OnSelectArena() => GoTo(ApplicationFacade.MODULE_PVP);

    public void OnSelectTournament() => GoTo(ApplicationFacade.GET_TOURNAMENT_LIST);

    protected override void Enabled() => headerInfo.SetContent(isArena: true, bShowTicket: false);

    private static void GoTo(string place)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, place);
    }
}
