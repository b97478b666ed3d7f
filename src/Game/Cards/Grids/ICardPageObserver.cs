namespace Game.Cards.Grids;

/// <summary>A screen that answers all events of its card grid.</summary>
public interface ICardPageObserver
{
    /// <summary>A card was dragged out of the grid and dropped.</summary>
    PageEventHandlerResult OnCardDragIn(UICardPageItem card);

    PageEventHandlerResult OnStartDragInCard(UICardPageItem card);

    PageEventHandlerResult OnCardItemClicked(UICardPageItem card);

    /// <summary>Whether the tile may take this mark; only <see cref="PageEventHandlerResultId.MARK"/> allows it.</summary>
    PageEventHandlerResult OnCardItemMarkedInquire(UICardPageItem item, bool bDesiredMarked);

    void OnCardItemMarkedNotification(UICardPageItem item, bool bDesiredMarked);
}
