namespace Game.Decks.WheelWar;

/// <summary>Lies over the deck editor, and moves the side that is being edited into an archive or out of one.</summary>
[StartupMediator(152, ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE)]
public sealed class WheelWarArchiveMediator : GameModuleMediator
{
    private readonly WheelWarArchiveView view;

    public WheelWarArchiveMediator(WheelWarArchiveView view)
        : base("WheelWarArchiveMediator", view)
    {
        this.view = view;
        view.Turned += UpdateEditor;
        view.SaveClicked += () => TournamentProxy.Instance?.EditWheelWarArchive(view.current);
        view.Closed += () =>
        {
            Pop();
            UpdateEditor();
        };
        view.LoadClicked += () =>
        {
            Pop();
            SendNotification(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_LOAD, view.current);
        };
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE;

    [Hears(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE)]
    private void Open(WheelWarArchivesVO archives)
    {
        Push(needBottom: true);
        view.SetContent(archives);
    }

    [Hears(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_SAVED)]
    private void ShowSaved() => view.ShowPage(view.current);

    private void UpdateEditor() => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_UPDATE_TAB);
}
