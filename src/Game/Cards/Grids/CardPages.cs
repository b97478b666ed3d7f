using System.Collections;

namespace Game.Cards.Grids;

/// <summary>
/// Pages of tiles that the player flicks through. Only three pages have views, and a few tiles a frame are filled, the
/// page on show first, so thousands of cards cost no more than a hundred.
/// </summary>
public abstract class CardPages<TItem, TTile, TPage> : Component
    where TItem : class where TTile : PageTile<TItem> where TPage : TilePage<TItem, TTile>, new()
{
    private const int PageViews = 3;
    private const int TilesInAFrame = 3;

    /// <summary>More pages than this get a scroll bar in place of a mark for each.</summary>
    private const int MostMarks = 12;

    private const float PanelDepth = -200;

    public int row = 1;

    /// <summary>0 for as many as the window has room for.</summary>
    public int column = 1;

    /// <summary>How much larger a page is than the window.</summary>
    public Vector2 pagePadding;

    /// <summary>The space on each side of a tile.</summary>
    public Vector2 itemPadding;

    public TTile itemPrefab = null!;
    public UIDraggablePages dragPage = null!;

    /// <summary>The template of the sort panel; once the pages have been shown, their own panel.</summary>
    public SortSelector? sortSelector;

    /// <summary>Copied onto each new tile.</summary>
    public Action<TItem?, CheckBox?>? listenerMarkHandler;

    /// <summary>Hears of each page that comes into view.</summary>
    public Action<int>? OnCurPageChangedHandler;

    /// <summary>Hears of each tile that was filled, with its item or none.</summary>
    public Action<TItem?, TTile>? OnSetItemContent;

    /// <summary>Called once, when the pages have their own sort panel.</summary>
    public Action? OnSortSelectorCreate;

    /// <summary>Tells the filter what the player has, by its id.</summary>
    public Func<int, bool>? IsOwnedHandler;

    /// <summary>Shows the count of collected things against all shown, and whether it is of interest.</summary>
    public Func<int, int, bool, bool>? RefreshTopCallBack;

    protected TPage?[] itemCollects = [];
    protected TPage? currentCollect;

    /// <summary>What the cards were sorted by last.</summary>
    protected string? mProp1;

    protected bool mDesc1 = true;
    private bool isDragPageInit;
    private Routine? filling;

    /// <summary>All that the screen handed over.</summary>
    public List<TItem>? itemsVo { get; protected set; }

    /// <summary>What is left by the filters; without any it is the same list.</summary>
    public List<TItem>? curItemsVo { get; protected set; }

    protected int perPageItemCount => row * column;

    public int GetCurPage() => dragPage.CurrentPage;

    /// <summary>Turns to a page. Asked for the one on show, fills it anew.</summary>
    public void SetCurrentPage(int pageIndex)
    {
        if (pageIndex >= dragPage.MaxPageNum)
            return;
        if (pageIndex == GetCurPage())
            MarkOld();
        dragPage.SetCurrentPage(pageIndex);
    }

    /// <summary>Sets the pages up. Filling them does so too.</summary>
    public void InitDragPage()
    {
        if (isDragPageInit)
            return;
        isDragPageInit = true;
        var window = (dragPage.ClipPanelOfParent ??= dragPage.Object.Parent?.GetInParents<Panel>())?.ClipSize ?? default;
        if (column < 1)
            column = Math.Max((int)(window.X / TilePage<TItem, TTile>.CellOf(itemPrefab, itemPadding).X), 1);
        itemCollects = new TPage?[PageViews];
        dragPage.InitPage(1, window + pagePadding, PageViews, CreatePageView, SetCollectContent, PageSwitched, MostMarks);
    }

    /// <summary>Adapts the number of pages to what is shown, and tells whether it changed.</summary>
    public bool UpdateMaxPage()
    {
        if (curItemsVo == null)
            return false;
        InitDragPage();
        RefreshTopSelectValue();
        int maxPage = Math.Max((curItemsVo.Count + perPageItemCount - 1) / perPageItemCount, 1);
        if (dragPage.MaxPageNum == maxPage)
            return false;
        dragPage.SetMaxPageNum(maxPage);
        return true;
    }

    /// <summary>Reports the count of collected things.</summary>
    public abstract void RefreshTopSelectValue();

    public void RefreshTopSelectValue(int curNum, int maxNum, bool isShow) => RefreshTopCallBack?.Invoke(curNum, maxNum, isShow);

    /// <summary>Shows a list that has changed, from its first page or on the one that was on show.</summary>
    protected void ShowList(bool fromStart)
    {
        UpdateMaxPage();
        // Filling takes some frames, in which nobody may pick a card that has gone.
        ForEachTile(Renew);
        MarkOld();
        SetCurrentPage(fromStart ? 0 : GetCurPage());
    }

    /// <summary>Gives a tile that will be filled anew the list's present item for what it still shows, or none.</summary>
    protected virtual void Renew(TTile tile)
    {
    }

    /// <summary>Fills all tiles anew, those on show first.</summary>
    protected void UpdateCurrentPageContent()
    {
        MarkOld();
        StartFilling();
    }

    protected void ForEachTile(Action<TTile> action)
    {
        foreach (var page in itemCollects)
            page?.ForEachItems(action);
    }

    /// <summary>Empties all tiles at once, until their page comes into view again.</summary>
    protected void ClearTiles()
    {
        filling?.Stop();
        MarkOld();
        foreach (var page in itemCollects)
            page?.Clear();
    }

    /// <summary>Ties a new tile to these pages.</summary>
    protected abstract void Bind(TTile tile);

    /// <summary>Listens to the events of the sort panel.</summary>
    protected abstract void Listen(SortSelector panel);

    protected override void FirstShown()
    {
        if (sortSelector == null)
            return;
        sortSelector = sortSelector.CopyInPlace(Object);
        sortSelector.LocalPosition = sortSelector.LocalPosition with { Z = PanelDepth };
        sortSelector.SetActive(true);
        Listen(sortSelector);
        OnSortSelectorCreate?.Invoke();
        OnSortSelectorCreate = null;
    }

    protected override void Enabled()
    {
        // Cards may have changed while they were hidden.
        if (isDragPageInit)
            UpdateCurrentPageContent();
    }

    private void MarkOld()
    {
        foreach (var page in itemCollects)
        {
            if (page != null)
                page.IsOld = true;
        }
    }

    private bool CreatePageView(int pageIdx, out ViewObject? view)
    {
        view = null;
        int free = Array.IndexOf(itemCollects, null);
        if (free < 0)
            return false;
        view = new ViewObject("Page", dragPage.Object) { Layer = Object.Layer };
        var page = itemCollects[free] = view.Add<TPage>();
        page.SetRowAndColumn(row, column, itemPadding);
        page.InitCollect(itemPrefab, tile =>
        {
            tile.pages = dragPage;
            tile.listenerMarkHandler = listenerMarkHandler;
            Bind(tile);
        });
        return true;
    }

    private void SetCollectContent(int pageIdx, ref ViewObject view, bool isCrtPage)
    {
        var page = view.Get<TPage>()!;
        // Until their turn comes, its tiles must not offer the cards of the page before.
        if (page.Number >= 0)
            page.Clear();
        page.Number = pageIdx;
        page.IsOld = true;
    }

    private void PageSwitched(int pageIdx, ViewObject? view)
    {
        currentCollect = view?.Get<TPage>();
        StartFilling();
        OnCurPageChangedHandler?.Invoke(pageIdx);
    }

    private void StartFilling()
    {
        filling?.Stop();
        if (Object.Shown && curItemsVo != null)
            filling = StartRoutine(Fill());
    }

    private IEnumerator Fill()
    {
        while ((currentCollect is { IsOld: true } ? currentCollect : Array.Find(itemCollects, page => page is { IsOld: true })) is { } page)
        {
            for (int i = 0; i < page.itemCount; i++)
            {
                var item = curItemsVo!.ElementAtOrDefault(page.itemCount * page.Number + i);
                var tile = page.SetItemContent(i, item);
                OnSetItemContent?.Invoke(item, tile);
                if (i % TilesInAFrame == 0)
                    yield return null;
            }

            page.IsOld = false;
        }
    }
}
