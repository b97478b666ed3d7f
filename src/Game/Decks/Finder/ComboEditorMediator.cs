namespace Game.Decks.Finder;

/// <summary>The combo finder, which lies over the deck editor and narrows its grid to the cards of a combo.</summary>
[InitView]
public class ComboEditorMediator : BaseMediator
{
    public const string SHOW = "comboeditor_show";
    public const string HIDE = "comboeditor_hide";

    public override string ViewPrefabPath => "Prefabs/DeckEditor/ComboEditor";

    private static TeamEditorProxy Finder => ProxyManager.GetProxy<TeamEditorProxy>()!;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), SHOW, HIDE, ApplicationFacade.MODULE_NEW_DECK_EDITOR, DeckProxy.SQUAD_EDITOR_INDEX_CHANGED];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case SHOW:
                Push(needBottom: true);
                (View as ComboEditorView)?.SetContent(Finder.FindSquadAllTeamCombos(Finder.GetCurrentSquad()));
                break;
            case HIDE when isPeek:
                SafePop(showNext: false);
                break;
            case ApplicationFacade.MODULE_NEW_DECK_EDITOR:
                InitView();
                break;
            case DeckProxy.SQUAD_EDITOR_INDEX_CHANGED:
                OfferAllCards();
                break;
        }
    }

    protected override void InitFinished()
    {
        var view = (ComboEditorView)View!;
        view.ComboClick += (_, clicked) => Finder.ShowCardsDeck(((ComboItemVO)clicked.data!).cards);
        view.ResetClick += (_, _) => OfferAllCards();
    }

    protected override void ViewEventHandler(string name, object? body) => SafePop(showNext: false);

    private void OfferAllCards() => SendNotification(NewDeckEditPanelMediator.UPDATE_CARDS, CommonProxyProvider.DeckProxy!.GetCardInList());
}
