namespace Game.Quests.Dragons;

[StartupView(137, ApplicationFacade.MODULE_DRAGON_NEST)]
public sealed class DragonNestView : Component
{
    public ItemIcon otaTicket = null!;
    public Label labelTicket = null!;
    public ScrollPanel dragPanel = null!;
    public Table grid = null!;
    public DragonNestItem itemTemplate = null!;

    private readonly List<DragonNestItem> itemsList = [];
    private int ticket;

    public void SetContent(DragonNestVO nest)
    {
        if (nest.dragons is [var first, ..])
        {
            ticket = first.ticketId;
            otaTicket.ShowItem(ticket);
        }

        Utils.SetListContent(itemTemplate, grid.Object, itemsList, nest.dragons, (_, row, dragon) => row.SetContent(dragon));
        grid.Reposition();
        dragPanel.ResetPosition();
    }

    protected override void Created() => labelTicket.Counts(() => ticket);
}
