namespace Game.Decks.Editor;

// The wheel war has six parties, of which the workspace holds one at a time.
public partial class NewDeckEditPanelMediator
{
    private static TournamentProxy Leagues => ProxyManager.GetProxy<TournamentProxy>()!;

    private void HandleWheelWar(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SWITCH, _):
                Leagues.SwitchWheelWarParty();
                ShowOtherCards();
                break;
            case (ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP, int group):
                Leagues.SwitchWheelWarGroup(group);
                view.SetEditor(0, null);
                break;
            case (ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_PREVIEW, _):
                Leagues.SaveWheelWarSlots();
                view.ShowPreview(Leagues.WheelWar.curParties);
                view.SetInPartiesCards(view.Mode.Parties);
                break;
            case (ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_ARCHIVE, _):
                Leagues.GetWheelWarArchives();
                break;
            case (ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_LOAD, int archive):
                Leagues.LoadArchive(archive);
                ShowOtherCards();
                break;
            case (ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WHEEL_WAR);
                break;
        }
    }

    /// <summary>Selecting a squad fills the grid anew, with these marks.</summary>
    private void ShowOtherCards()
    {
        view.SetInPartiesCards(view.Mode.Parties);
        view.SetEditor(0, null);
    }
}
