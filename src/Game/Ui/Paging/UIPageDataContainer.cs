namespace Game.Ui.Paging;

/// <summary>An ordered set of pages with ids, one of which is open.</summary>
public abstract class UIPageDataContainer : Panel
{
    protected List<UIPageData> pages = [];
    protected int currentPageIndex = -1;

    private Vector2 size;

    public int NumPages => pages.Count;

    /// <summary>-1 until a page was opened.</summary>
    public int CurrentPageIndex => currentPageIndex;

    public string? CurrentPageID => currentPageIndex < 0 ? null : GetPageAt(currentPageIndex).ID;

    [SetByCode, NotCopied]
    public virtual Vector2 Size
    {
        get => size;
        set => size = value;
    }

    public virtual void AddPageAt(int index, string id, string? title, ViewObject? content)
    {
        if (ContainsPage(id))
            throw new ArgumentException(ExceptionMessage.ALREADY_EXISTING, nameof(id));
        if (index < 0 || index > NumPages)
            throw new ArgumentOutOfRangeException(nameof(index), ExceptionMessage.MUST_BE_GREATER_THAN_ZERO_AND_SMALLER_OR_EQUAL_TO_NUM_PAGES);
        pages.Insert(index, new UIPageData(id, title, content));
    }

    public void AddPage(string id, string? title, ViewObject? content) => AddPageAt(NumPages, id, title, content);

    public virtual void RemovePageAt(int index)
    {
        CheckIndex(index);
        pages.RemoveAt(index);
    }

    public void RemovePage(string id) => RemovePageAt(GetPageIndex(id));

    /// <summary>The open page's index stays.</summary>
    public virtual void RemoveAllPages() => pages = [];

    public bool ContainsPage(string id) => pages.Exists(page => page.ID == id);

    public UIPageData GetPageAt(int index)
    {
        CheckIndex(index);
        return pages[index];
    }

    public int GetPageIndex(string id)
    {
        int index = pages.FindIndex(page => page.ID == id);
        return index >= 0 ? index : throw new ArgumentException(ExceptionMessage.NOT_FOUND, nameof(id));
    }

    public UIPageData GetPageByID(string id) => pages[GetPageIndex(id)];

    public virtual void OpenPageAt(int index, object? data = null)
    {
        CheckIndex(index);
        currentPageIndex = index;
    }

    public void OpenPage(string id, object? data = null) => OpenPageAt(GetPageIndex(id), data);

    private void CheckIndex(int index)
    {
        if (index < 0 || index >= NumPages)
            throw new ArgumentOutOfRangeException(nameof(index), ExceptionMessage.MUST_BE_GREATER_THAN_ZERO_AND_SMALLER_THAN_NUM_PAGES);
    }
}
