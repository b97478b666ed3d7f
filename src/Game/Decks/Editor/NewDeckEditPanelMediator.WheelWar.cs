namespace Game.Decks.Editor;

// The wheel war has six parties, of which the workspace holds one at a time.
public partial class NewDeckEditPanelMediator
{
    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    [Hears(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SWITCH)]
    private void SwitchSide()
    {
        HideComboFinder();
        Leagues.SwitchWheelWarParty();
        ShowOtherCards();
    }

    [Hears(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP)]
    private void SwitchGroup(int group)
    {
        Leagues.SwitchWheelWarGroup(group);
        view.SetEditor(0, null);
    }

    [Hears(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_PREVIEW)]
    private void ShowPreview()
    {
        HideComboFinder();
        Leagues.SaveWheelWarSlots();
        view.ShowPreview(Leagues.WheelWar.curParties);
        view.SetInPartiesCards(view.Mode.Parties);
    }

    [Hears(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_ARCHIVE)]
    private void ShowArchive()
    {
        HideComboFinder();
        Leagues.GetWheelWarArchives();
    }

    [Hears(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_LOAD)]
    private void LoadArchive(int archive)
    {
        Leagues.LoadArchive(archive);
        ShowOtherCards();
    }

    [Hears(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_HELP)]
    private void Explain()
    {
        HideComboFinder();
        SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WHEEL_WAR);
    }

    /// <summary>Selecting a squad fills the grid anew, with these marks.</summary>
    private void ShowOtherCards()
    {
        view.SetInPartiesCards(view.Mode.Parties);
        view.SetEditor(0, null);
    }
}
