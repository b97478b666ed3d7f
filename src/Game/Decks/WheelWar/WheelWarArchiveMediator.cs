namespace Game.Decks.WheelWar;

/// <summary>Lies over the deck editor, and moves the side that is being edited into an archive or out of one.</summary>
[StartupMediator(152, ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE)]
public class WheelWarArchiveMediator : GameModuleMediator
{
    private readonly WheelWarArchiveView view;

    public WheelWarArchiveMediator(WheelWarArchiveView view)
        : base("WheelWarArchiveMediator", view)
    {
        this.view = view;
        view.Turned += UpdateEditor;
        view.SaveClicked += () => ProxyManager.GetProxy<TournamentProxy>()?.EditWheelWarArchive(view.current);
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

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE, ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_SAVED];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE, WheelWarArchivesVO archives):
                Push(needBottom: true);
                view.SetContent(archives);
                break;
            case (ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_SAVED, _):
                view.ShowPage(view.current);
                break;
        }
    }

    private void UpdateEditor() => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_UPDATE_TAB);
}
