namespace Game.Upgrades.Gallery;

/// <summary>A grid beside a tray of twelve cards, of which six are seen. Chosen cards stay in the grid, marked.</summary>
public sealed class CardTraySample : Component
{
    private const int Cards = 40;

    public UICardPage grid = null!;
    public DropArea tray = null!;
    public StorageTable table = null!;
    public Label count = null!;

    protected override void FirstShown()
    {
        table.DragOutDetectHandler = tray.WillCardDragOut;
        table.DragOutHandler += TakeBack;
        table.StorageUpdateHandler += (_, _) => count.Text = $"{table.dataCount} / {table.maxContent}";
        table.NotifyUpdate();
        grid.SetHandler(Drop, Tap, Invite);
        grid.SetPageContents([.. new GetCardsVO([.. Enumerable.Range(1, Cards)], []).cards!], 0);
    }

    private PageEventHandlerResult Invite(UICardPageItem tile)
    {
        tray.ShowShine(table.HasEmpty());
        return default;
    }

    private PageEventHandlerResult Tap(UICardPageItem tile)
    {
        tray.ForceNextDrop();
        return Drop(tile);
    }

    private PageEventHandlerResult Drop(UICardPageItem tile)
    {
        tray.ShowShine(false);
        bool isTaken = tray.WillCardDragIn(tile) && table.SetStorageContent(tile.GetInnerData()!);
        table.ResetAddSelectedState();
        return isTaken ? new PageEventHandlerResult(PageEventHandlerResultId.MARK, new SimpleEventArgs(true)) : default;
    }

    private void TakeBack(object? sender, SimpleEventArgs args)
    {
        if (args.data is not List<object> { Count: 2 } left || left[1] is not DeckItemVO card)
            return;
        table.DragOutItem(card);
        grid.CancelSingleItemMarked(card);
    }
}
