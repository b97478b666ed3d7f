namespace Game.Shop.Payments;

/// <summary>An offer's rewards, on pages below each other.</summary>
public sealed class PaymentRewardView : Component
{
    private const float Gap = 10;
    private const int PagesWithViews = 3;
    private const float FirstCell = -126;

    public PaymentRewardPage pagePrefab = null!;
    public UIDraggablePages pages = null!;
    public Panel window = null!;

    public void SetContent(List<QuestRewardNewVO> rewards)
    {
        QuestRewardNewVO[][] content = [.. rewards.Chunk(PaymentRewardPage.MAX_COUNT).DefaultIfEmpty([])];
        pages.InitPage(content.Length, window.ClipSize + new Vector2(0, Gap), PagesWithViews, MakePage, FillPage, null);
        pages.SetCurrentPage(0);

        void FillPage(int page, ref ViewObject view, bool isCurrent)
        {
            var cells = view.Get<PaymentRewardPage>()!.cells;
            cells.align = content.Length > 1 ? HorizontalAlign.LEFT : HorizontalAlign.CENTER;
            cells.LocalPosition = cells.LocalPosition with { X = content.Length > 1 ? FirstCell : 0 };
            cells.SetRewards(content[page]);
        }
    }

    private bool MakePage(int page, out ViewObject? view)
    {
        view = pagePrefab.Object.Copy(pages.Object);
        view.Active = true;
        return true;
    }
}
