namespace Game.Ui.Paging;

/// <summary>
/// A row or column of equal pages in a clipping panel, turned by swiping. Only the pages around the current one have
/// views; those that fall behind are used again for the pages that come.
/// </summary>
public sealed partial class UIDraggablePages : Component, ISetByPlayer
{
    private const float TurnSeconds = 0.15f;

    // More page marks don't fit under most grids.
    private const int UsualMarks = 8;

    /// <summary>The panel whose window shows the pages; by default the nearest one above.</summary>
    public Panel? ClipPanelOfParent;

    /// <summary>How far the pages follow a drag on each axis; 0 locks the axis.</summary>
    public Vector3 scale = Vector3.One;

    public PagesIndicator? PageIndicatorObj;

    /// <summary>A column going down; off, a row going right.</summary>
    public bool bVerticalPage = true;

    private readonly Dictionary<int, ViewObject> PagesViewsMap = [];
    private Box2[] PagesBoundsInLocalSpace = [];
    private Box2 BoundsInLocalSpace;
    private Vector2 PageSizeInLocalSpace;
    private int PagesNumInScreen;
    private NewPageViewDelegate? OnNewPageView;
    private SetPageContentDelegate? OnSetPageContent;
    private SwitchPageDelegate? OnSwitchPage;

    /// <summary>Whenever the current page is set, even to the same one.</summary>
    public event Action<int>? OnCurrentPageChangeEvent;

    public int CurrentPage { get; private set; }

    [NotCopied, SetByCode] public bool IsHeld { get; set; }

    public int MaxPageNum => PagesBoundsInLocalSpace.Length;

    private float turned;

    private Panel? Window => ClipPanelOfParent = ClipPanelOfParent.OrNone() ?? Object.Parent?.GetInParents<Panel>();

    /// <summary>Sets the pages up; <see cref="SetCurrentPage"/> then shows one.</summary>
    /// <param name="pageNum">How many pages there are.</param>
    /// <param name="pageSizeInMySpace">Width and height of a page.</param>
    /// <param name="pagesNumInScreen">How many pages around the current one have views.</param>
    /// <param name="newPageDelegate">Makes a view.</param>
    /// <param name="setContentDelegate">Fills a view.</param>
    /// <param name="switchPageDelegate">Hears of the current page.</param>
    /// <param name="pagesIndicatorCountCalmp">The most page marks.</param>
    /// <param name="showScrool">Whether more pages than that get a scroll bar.</param>
    public void InitPage(
        int pageNum,
        Vector2 pageSizeInMySpace,
        int pagesNumInScreen,
        NewPageViewDelegate? newPageDelegate,
        SetPageContentDelegate? setContentDelegate,
        SwitchPageDelegate? switchPageDelegate,
        int pagesIndicatorCountCalmp = UsualMarks,
        bool showScrool = true)
    {
        PagesNumInScreen = pagesNumInScreen;
        Clear();
        OnNewPageView = newPageDelegate;
        OnSetPageContent = setContentDelegate;
        OnSwitchPage = switchPageDelegate;
        PageSizeInLocalSpace = pageSizeInMySpace;
        if (PageIndicatorObj.IsAlive())
            PageIndicatorObj.Init(pageNum, PageIndicatorObj.Object, SetCurrentPage, pagesIndicatorCountCalmp, showScrool);
        AddPages(pageNum);
    }

    public void AddPages(int pageNum)
    {
        LayOut(MaxPageNum + pageNum);
        PageIndicatorObj.OrNone()?.SetPage(CurrentPage);
    }

    /// <summary>Changes how many pages there are; what is shown stays as far as it can.</summary>
    public void SetMaxPageNum(int maxPage)
    {
        LayOut(maxPage);
        PageIndicatorObj.OrNone()?.SetMaxPageCount(maxPage);
        if (CurrentPage >= maxPage)
            SetCurrentPage(maxPage - 1);
        else
            PageIndicatorObj.OrNone()?.SetPage(CurrentPage);
    }

    /// <summary>Begins anew with another number of pages.</summary>
    public void SetPageNum(int page) =>
        InitPage(page, PageSizeInLocalSpace, PagesNumInScreen, OnNewPageView, OnSetPageContent, OnSwitchPage);

    /// <summary>Destroys all views; there are no pages then.</summary>
    public void Clear()
    {
        foreach (var view in PagesViewsMap.Values)
            view.Destroy();
        PagesViewsMap.Clear();
        PagesBoundsInLocalSpace = [];
        BoundsInLocalSpace = default;
    }

    /// <summary>Turns to a page, or to the nearest one that exists.</summary>
    public void SetCurrentPage(int page)
    {
        if (MaxPageNum == 0)
            return;
        CurrentPage = Math.Clamp(IsHeld ? CurrentPage : page, 0, MaxPageNum - 1);
        OnCurrentPageChangeEvent?.Invoke(CurrentPage);
        TweenPosition.Begin(Object, TurnSeconds, PlaceOf(CurrentPage));
        if (OnSetPageContent == null)
            Log.Warning("OnSetPageContent should be configured!");
        else
            FillWindow(OnSetPageContent);
        PageIndicatorObj.OrNone()?.SetPage(CurrentPage);
        OnSwitchPage?.Invoke(CurrentPage, PagesViewsMap.GetValueOrDefault(CurrentPage));
    }

    /// <summary>Turns a page for each notch of the wheel.</summary>
    public void Scroll(float notches)
    {
        turned += notches;
        int whole = (int)turned;
        turned -= whole;
        if (whole != 0 && IsRunning)
            SetCurrentPage(CurrentPage - whole);
    }

    /// <summary>A page whose view isn't needed around the given one, or -1.</summary>
    public int GetUnusedPageViewOf(int page)
    {
        foreach (int shown in PagesViewsMap.Keys)
        {
            if (shown < page - 1 || shown > page - 2 + PagesNumInScreen)
                return shown;
        }

        return -1;
    }

    /// <summary>The box around all pages in another object's space.</summary>
    public Box2 CalculateRelativeBounds(ViewObject root)
    {
        if (MaxPageNum == 0)
            return default;
        var low = Object.ToSpaceOf(root, new Vector3(BoundsInLocalSpace.Left, BoundsInLocalSpace.Bottom, 0));
        var high = Object.ToSpaceOf(root, new Vector3(BoundsInLocalSpace.Right, BoundsInLocalSpace.Top, 0));
        return Box2.Empty.With(new Vector2(low.X, low.Y)).With(new Vector2(high.X, high.Y));
    }

    private void LayOut(int pages)
    {
        PagesBoundsInLocalSpace = new Box2[Math.Max(pages, 0)];
        BoundsInLocalSpace = default;
        for (int i = 0; i < pages; i++)
        {
            PagesBoundsInLocalSpace[i] = Box2.Around(CenterOf(i), PageSizeInLocalSpace);
            BoundsInLocalSpace = BoundsInLocalSpace.With(PagesBoundsInLocalSpace[i]);
        }
    }

    private void FillWindow(SetPageContentDelegate fill)
    {
        int end = Math.Min(CurrentPage - 1 + PagesNumInScreen, MaxPageNum);
        for (int page = Math.Max(CurrentPage - 1, 0); page < end; page++)
        {
            if (PagesViewsMap.GetValueOrDefault(page) is not { } view || !view.IsAlive())
            {
                if (FindView(page) is not { } found)
                    continue;
                view = found;
                // In place before it is filled, for the content may measure itself.
                view.LocalPosition = new Vector3(CenterOf(page), 0);
                PagesViewsMap[page] = view;
                fill(page, ref view, page == CurrentPage);
                PagesViewsMap[page] = view;
            }

            view.LocalPosition = new Vector3(CenterOf(page), 0);
        }
    }

    private ViewObject? FindView(int page)
    {
        int unused = GetUnusedPageViewOf(CurrentPage);
        if (unused >= 0 && PagesViewsMap.Remove(unused, out var spare) && spare.IsAlive())
            return spare;
        if (OnNewPageView == null)
            return null;
        OnNewPageView(page, out var made);
        if (made == null)
            return null;
        made.SetParent(Object);
        made.LocalScale = Vector3.One;
        return made;
    }

    private Vector2 CenterOf(int page) =>
        bVerticalPage ? new Vector2(0, -page * PageSizeInLocalSpace.Y) : new Vector2(page * PageSizeInLocalSpace.X, 0);

    /// <summary>Where the container stands when a page, or the last one before it, fills the window.</summary>
    private Vector3 PlaceOf(int page)
    {
        var window = Window?.ClipBox ?? default;
        var box = PagesBoundsInLocalSpace[Math.Min(page, MaxPageNum - 1)];
        return bVerticalPage ? new Vector3(0, window.Top - box.Top, 0) : new Vector3(window.Left - box.Left, 0, 0);
    }
}
