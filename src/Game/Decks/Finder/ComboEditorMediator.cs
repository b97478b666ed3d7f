namespace Game.Decks.Finder;

/// <summary>The combo finder, which lies over the deck editor and narrows its grid to the cards of a combo.</summary>
[InitView]
public sealed class ComboEditorMediator : BaseMediator
{
    public const string HIDE = "comboeditor_hide";

    public override string ViewPrefabPath => "Prefabs/DeckEditor/ComboEditor";

    private static TeamEditorProxy Finder => ProxyManager.GetProxy<TeamEditorProxy>()!;

    protected override void InitFinished()
    {
        var view = (ComboEditorView)View!;
        view.ComboClick += (_, clicked) => Finder.ShowCardsDeck(((ComboItemVO)clicked.data!).cards);
        view.ResetClick += (_, _) => OfferAllCards();
    }

    protected override void ViewEventHandler(string name, object? body) => SafePop(showNext: false);

    [Hears(ApplicationConstants.COMBOEDITOR_CLICK)]
    private void Open()
    {
        Push(needBottom: true);
        (View as ComboEditorView)?.SetContent(Finder.FindSquadAllTeamCombos(Finder.GetCurrentSquad()));
    }

    [Hears(HIDE)]
    private void Close()
    {
        if (isPeek)
            SafePop(showNext: false);
    }

    [Hears(ApplicationFacade.MODULE_NEW_DECK_EDITOR)]
    private void Prepare() => InitView();

    [Hears(ApplicationConstants.SQUAD_EDITOR_INDEX_CHANGED)]
    private void OfferAllCards() => SendNotification(ApplicationConstants.UPDATE_DECK_PANEL_DATA, CommonProxyProvider.DeckProxy!.GetCardInList());
}
