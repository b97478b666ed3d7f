namespace Game.Decks.Editor;

/// <summary>One squad on a tray, beside a grid of the cards that could join it.</summary>
[StartupView(30, ApplicationFacade.MODULE_NEW_DECK_EDITOR)]
[StartupSwitch(typeof(NewDeckEditPanelMediator), nameof(NewDeckEditPanelMediator.useOldDeckEdit), false)]
public sealed partial class NewDeckEditPanelView : SquadScreen
{
    /// <summary>By edit mode; the last serves all further ones.</summary>
    public DeckTopBaseInfo[] tops = [];

    public DeckCheckBox[] squadTabs = [];
    public UICardPage cardPage = null!;
    public DropArea tray = null!;
    public DeckWheelWarPreview deckPreview = null!;

    private bool[] lockedSquads = [];

    public DeckTopBaseInfo topInfo => tops[Math.Min((int)Decks.EditMode, tops.Length - 1)];

    public PartyEditMode Mode => Decks.Mode;

    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    /// <param name="locked">By default the squads that aren't open.</param>
    public void SetEditor(int squad, bool[]? locked)
    {
        foreach (var top in tops)
            top.SetActive(top == topInfo);
        lockedSquads = locked ?? [.. Enumerable.Range(0, DeckProxy.nSquad).Select(Decks.IsSquadLocked)];
        SwitchSquad(squad);
    }

    public void SwitchSquad(int squad)
    {
        editor.SetContent(squad);
        foreach (var tab in squadTabs)
            tab.show(lockedSquads, squad);
    }

    public void UpdateSquad() => SwitchSquad(editor.GetSquadIndex());

    /// <summary>Takes all cards out of the squad.</summary>
    public void CleanDeck()
    {
        List<DeckItemVO> left = [.. storage.slotList.Select(slot => slot.data).OfType<DeckItemVO>()];
        storage.ClearSlots();
        left.ForEach(card => TakeBack(card));
    }

    public void ShowSortSelector(bool show) => cardPage.sortSelector?.Toggle(show);

    public void ShowPreview(DeckItemVO?[][] groups)
    {
        deckPreview.SetActive(true);
        deckPreview.SetContent(groups);
    }

    public override void UpdateTop()
    {
        topInfo.SetContent();
        if (topInfo.IsCostExceed())
            DeckLessons.Tell(DeckLessons.CostExceeded);
    }

    protected override void OnSlidIn() => SetCardPage(keepsPage: true);

    protected override void Created()
    {
        foreach (var tab in squadTabs)
            tab.ClickHandler += DealSwitchEvent;
        cardPage.SetHandler(OnCardListItemDragDrop, ClickToShowCard, OnCardListItemDragStart);
        storage.DragOutDetectHandler = tray.WillCardDragOut;
        storage.DragOutHandler += DelCardFromStorage;
    }

    protected override void Enabled()
    {
        base.Enabled();
        deckPreview.SetActive(false);
    }

    private static void DealSwitchEvent(object? sender, SimpleEventArgs tab) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH_TAB, tab.data);
}
