namespace Game.Decks.Editor;

/// <summary>The classic editor: a squad above a strip of cards. A card that is pulled out of the strip joins the squad.</summary>
[StartupView(30, ApplicationFacade.MODULE_DECK_EDITOR)]
[StartupSwitch(typeof(NewDeckEditPanelMediator), nameof(NewDeckEditPanelMediator.useOldDeckEdit), true)]
public sealed class DeckEditPanelView : SquadScreen
{
    public DeckTopInfo topInfo = null!;
    public CardPicker picker = null!;
    public SortSelector sortSelector = null!;

    /// <summary>Invites the card that is dragged.</summary>
    public ViewObject go_shine = null!;

    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    public override void OnClickGoBack()
    {
        picker.Clear();
        base.OnClickGoBack();
    }

    public override void UpdateTop()
    {
        topInfo.SetContent();
        if (!topInfo.IsCostExceed())
            return;
        DeckLessons.Tell(DeckLessons.CostExceeded);
        ShowTip(PlayerSettingsProxy.IsNightmareQuest ? "deck.editTip.nbpexceed" : "deck.editTip.exceed");
    }

    protected override void OnSlidIn()
    {
        picker.UpdateCardList(Decks.GetCardInList());
        picker.ReSort(nameof(DeckItemVO.star), true, nameof(DeckItemVO.level), true);
    }

    protected override void Created()
    {
        picker.sortSelector = sortSelector;
        picker.dragStartHandler += (_, _) => go_shine.Active = storage.GetEmptySlot() != null;
        picker.dragDropHandler += Drop;
        storage.DragOutHandler += TakeBack;
    }

    private void Drop(object? sender, SimpleEventArgs args)
    {
        go_shine.Active = false;
        if (args.data is not List<object?> drop || drop[0] is not CardListItem { data: { } card } tile)
            return;
        if (Decks.IsDuplicated(card.baseId))
        {
            ShowTip("deck.editTip.duplicated");
            return;
        }

        if (storage.PutIntoEmptySlot(card) == null)
        {
            ShowTip("deck.editTip.full");
            return;
        }

        picker.DelCard(tile);
        DeckLessons.TellOfDrop();
    }

    private void TakeBack(object? sender, SimpleEventArgs args)
    {
        picker.AddCard((args.data as List<object>)?[1] as DeckItemVO, bSorting: true);
        DeckLessons.TellOfDrop();
    }

    private void ShowTip(string key) => picker.ShowTip(DataStr.getString(key));
}
