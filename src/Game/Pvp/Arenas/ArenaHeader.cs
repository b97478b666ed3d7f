namespace Game.Pvp.Arenas;

/// <summary>The way home and the player's arena tickets.</summary>
public class ArenaHeader : Component
{
    public Label lb_tickets = null!;

    public void UpdateTickets()
    {
        if (CommonProxyProvider.ItemProxy?.FindItem(UseItemConfirmationVO.arenaTicketID) is { } tickets)
            Utils.SetLabel(lb_tickets, tickets.itemCount);
    }

    public void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    protected override void Enabled() => UpdateTickets();
}
