namespace Game.Pvp.Leagues;

/// <summary>Explains a league whose battles cost tickets.</summary>
public sealed class Tournament3v3Dialog : ArenaDialog
{
    public ItemIcon otaTicket = null!;

    public void SetContent(int ticketId) => otaTicket.ShowItem(ticketId);
}
