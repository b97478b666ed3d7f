namespace Game.Decks.Editor;

/// <summary>
/// The classic editor, which <see cref="NewDeckEditPanelMediator.useOldDeckEdit"/> chooses. <see cref="SortCardsCommand"/> sorts its cards.
/// </summary>
[StartupMediator(18, ApplicationFacade.MODULE_DECK_EDITOR)]
public sealed class DeckEditPanelMediator : ModuleMediator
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

    public override void OnModuleSwitchedIn()
    {
        MainContainer.EnableSideButtonByTag("switchIcon", DeckProxy.maxSquadIndex > 0);
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
    }

    [Hears(ApplicationFacade.SHOW_DECK_EDITOR)]
    private void Open(int squad)
    {
        Push();
        view.editor.SetContent(squad);
        view.GetOut();
        DeckLessons.Tell(DeckLessons.EditorShown);
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtCards(string question) => DeckLessons.PointAtCardsToDrag(question, view.picker.PingItem);

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK)]
    private void GoBack()
    {
        MainContainer.MoveDownSidebar();
        view.OnClickGoBack();
    }

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH)]
    private void SwitchSquad() => view.editor.SwitchSquad();
}
