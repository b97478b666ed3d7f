namespace Game.Pvp.Arenas;

/// <summary>The way home and the player's arena tickets.</summary>
public class ArenaHeader : Component
{
    public Label lb_tickets = null!;

    public void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    protected override void Created() => lb_tickets.Counts(static () => UseItemConfirmationVO.arenaTicketID);
}
