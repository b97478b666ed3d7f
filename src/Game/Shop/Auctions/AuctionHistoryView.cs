namespace Game.Shop.Auctions;

/// <summary>The winners of earlier auctions, on pages.</summary>
public sealed class AuctionHistoryView : Component
{
    private const int PagesWithViews = 3;

    public AuctionHistoryPage pagePrefab = null!;
    public UIDraggablePages pages = null!;
    public Panel window = null!;

    public void SetContent(AuctionHistoryVO history)
    {
        SetActive(true);
        AuctionHistoryItemVO[][] records = [.. history.items.Chunk(AuctionHistoryPage.MAX_COUNT).DefaultIfEmpty([])];
        pages.InitPage(records.Length, window.ClipSize, PagesWithViews, MakePage, FillPage, null);
        pages.SetCurrentPage(0);

        void FillPage(int page, ref ViewObject view, bool isCurrent) => view.Get<AuctionHistoryPage>()!.SetContent(records[page]);
    }

    public void OnClickClose() => SetActive(false);

    private bool MakePage(int page, out ViewObject? view)
    {
        view = pagePrefab.Object.Copy(pages.Object);
        view.Active = true;
        return true;
    }
}
