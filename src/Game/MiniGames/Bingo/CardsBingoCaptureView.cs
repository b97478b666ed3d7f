namespace Game.MiniGames.Bingo;

/// <summary>The player's spare cards, beside the place where the wanted one is handed in.</summary>
public sealed class CardsBingoCaptureView : Component
{
    public UICardPage cardPage = null!;
    public DropArea tray = null!;
    public Card wanted = null!;
    public Card chosen = null!;

    public event Action<DeckItemVO>? OnSelectedEvent;

    public int TargetId { get; private set; }

    /// <summary>How many of the offered cards fit.</summary>
    public int legalCount { get; private set; }

    public void SetContent(int targetId, CardsBingoCaptureVO offer)
    {
        var cards = offer.captureCards ?? [];
        (TargetId, legalCount) = (targetId, cards.Count(card => card.id == targetId));
        wanted.SetContent(targetId);
        chosen.SetActive(false);
        cardPage.SetHandler(OnDrop, OnTap, OnDragStart);
        cardPage.SetPageContents(cards.OrderBy(card => card.id != targetId).ToList(), 0);
    }

    /// <summary>Frees the chosen card, for a marked one can't be dragged.</summary>
    public void TakeBack()
    {
        cardPage.CancelItemsMarked(refreshView: true);
        chosen.SetActive(false);
    }

    private static PageEventHandlerResult OnTap(UICardPageItem tile)
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, tile.GetInnerData());
        return default;
    }

    private PageEventHandlerResult OnDragStart(UICardPageItem tile)
    {
        tray.ShowShine(tile.GetInnerData()?.id == TargetId);
        return default;
    }

    private PageEventHandlerResult OnDrop(UICardPageItem tile)
    {
        tray.ShowShine(false);
        if (!tray.WillCardDragIn(tile) || tile.GetInnerData() is not { } card)
            return default;
        if (card.id == TargetId)
            ConfirmationExtension.GetConfirmationVO("cardBingo.hint.cardChoose").SetOkClickHandler(() => Choose(card)).ShowConfirmView();
        else
            ConfirmationExtension.Tell("error.10935");
        return default;
    }

    private void Choose(DeckItemVO card)
    {
        TakeBack();
        cardPage.SetItemMarked(card, show: true);
        chosen.SetActive(true);
        chosen.SetDecorator(card);
        OnSelectedEvent?.Invoke(card);
    }
}
