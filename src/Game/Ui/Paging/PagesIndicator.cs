namespace Game.Ui.Paging;

/// <summary>
/// Marks of pages, one for each, of which only the current one is seen; a click on one leads to its page. Many pages get a scroll bar.
/// </summary>
public sealed class PagesIndicator : Component
{
    private const string IconName = "_ICON_";

    /// <summary>A mark; its child "_ICON_" has the sprite that is shown for the current page.</summary>
    public ViewObject? PageIconItemPrefab;

    /// <summary>Stands for the marks when there are too many pages.</summary>
    public ScrollBar? PagesScrollbarPrefab;

    /// <summary>The gap between marks.</summary>
    public int PageIconSpace;

    /// <summary>The direction of the row, from its last mark to its first.</summary>
    public Vector3 layout = new(0, 1, 0);

    /// <summary>Only more pages than this are worth an indicator; below 1 it is always shown.</summary>
    public int showLimit;

    private readonly List<Sprite> PageIconSprites = [];
    private readonly List<ViewObject> pageIconTrans = [];
    private ScrollBar? Scrollbar;
    private SelectPageIconDelegate? OnSelectPageIcon;
    private int MaxPageNum;
    private int curPage;
    private float turned;
    private int maxPageClamp = 8;
    private bool force;
    private ViewObject? root;
    private float pageIconHeight;

    public void Init(int maxPageNum, ViewObject root, SelectPageIconDelegate? selectPageDelegate, int maxPageClamp, bool showScrool)
    {
        SetActive(showLimit < maxPageNum || showLimit < 1);
        MaxPageNum = maxPageNum;
        this.maxPageClamp = maxPageClamp;
        force = showScrool;
        this.root = root;
        OnSelectPageIcon = selectPageDelegate;
        Clear();
        if (maxPageClamp >= maxPageNum || !showScrool)
        {
            MakeIcons(Math.Min(maxPageNum, maxPageClamp), root);
        }
        else if (PagesScrollbarPrefab != null)
        {
            Scrollbar = PagesScrollbarPrefab.Copy(Object, PagesScrollbarPrefab.LocalPosition);
            Scrollbar.Changed += Follow;
            Scrollbar.Scrolled += Turn;
        }
    }

    public void SetMaxPageCount(int maxCount) => Init(maxCount, root.IsAlive() ? root : Object, OnSelectPageIcon, maxPageClamp, force);

    public void SetPage(int page)
    {
        curPage = PageIconSprites.Count > 0 ? Math.Min(page, PageIconSprites.Count - 1) : page;
        for (int i = 0; i < PageIconSprites.Count; i++)
            PageIconSprites[i].Alpha = i == curPage ? 1 : 0;
        if (Scrollbar.IsAlive() && MaxPageNum > 1)
            Scrollbar.Value = page / (MaxPageNum - 1f);
    }

    protected override void Enabled() => SetPage(curPage);

    private void Clear()
    {
        foreach (var icon in pageIconTrans)
            icon.Destroy();
        pageIconTrans.Clear();
        PageIconSprites.Clear();
        Scrollbar.OrNone()?.Object.Destroy();
        Scrollbar = null;
    }

    private void MakeIcons(int count, ViewObject root)
    {
        for (int i = 0; i < count && PageIconItemPrefab != null; i++)
        {
            var item = PageIconItemPrefab.CopyInPlace(root);
            item.Active = true;
            pageIconTrans.Add(item);
            if (count != 1 && pageIconHeight == 0)
                pageIconHeight = Bounds.Of(item, root).Height;
            float length = pageIconHeight * count + (count - 1) * PageIconSpace;
            item.LocalPosition = layout * (length * 0.5f - (pageIconHeight + PageIconSpace) * i);
            if (FindSprite(item) is not { } sprite)
                return;
            PageIconSprites.Add(sprite);
            int page = i;
            TouchEvents.Of(sprite).Click = _ => Select(page);
        }
    }

    private static Sprite? FindSprite(ViewObject item)
    {
        if (item.Find(IconName) is not { } icon)
        {
            Log.Error($"The page mark {item.Name} must have a child named \"{IconName}\"");
            return null;
        }

        if (icon.Get<Sprite>() is { } sprite)
            return sprite;
        Log.Error($"\"{IconName}\" of the page mark {item.Name} must have a sprite");
        return null;
    }

    /// <summary>The player moved the scroll bar; it stays on the pages.</summary>
    private void Follow(ScrollBar bar)
    {
        int page = (int)MathF.Round(bar.Value * (MaxPageNum - 1));
        if (page != curPage)
            Select(page);
    }

    /// <summary>A page for each notch of the wheel, as over the pages themselves.</summary>
    private void Turn(float notches)
    {
        turned += notches;
        int whole = (int)turned;
        turned -= whole;
        if (whole != 0)
            Select(Math.Clamp(curPage - whole, 0, MaxPageNum - 1));
    }

    private void Select(int page)
    {
        SetPage(page);
        OnSelectPageIcon?.Invoke(page);
    }
}
