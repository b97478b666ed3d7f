namespace Game.Decks.Editor;

/// <summary>The classic editor, which <see cref="NewDeckEditPanelMediator.useOldDeckEdit"/> chooses.</summary>
[StartupMediator(18, ApplicationFacade.MODULE_DECK_EDITOR)]
public class DeckEditPanelMediator : ModuleMediator
{
    private readonly DeckEditPanelView view;

    public DeckEditPanelMediator(DeckEditPanelView view)
        : base("DeckEditPanelMediator", view)
    {
        this.view = view;
        view.editEndHandler += (_, _) =>
        {
            Pop();
            SendNotification(ApplicationFacade.DECK_EDIT_OVER);
        };
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_DECK_EDITOR;

    // The sort button is the business of SortCardsCommand, which finds this screen's panel.
    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.SHOW_DECK_EDITOR, ApplicationFacade.FTE_PING_DRAG_OBJECT,
        ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK, ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.SHOW_DECK_EDITOR, int squad):
                Push();
                view.editor.SetContent(squad);
                view.GetOut();
                DeckLessons.Tell(DeckLessons.EditorShown);
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string question):
                DeckLessons.PointAtCardsToDrag(question, view.picker.PingItem);
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK, _):
                MainContainer.MoveDownSidebar();
                view.OnClickGoBack();
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH, _):
                view.editor.SwitchSquad();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.EnableSideButtonByTag("switchIcon", DeckProxy.maxSquadIndex > 0);
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
    }
}
