namespace Game.Ui.Paging;

/// <summary>
/// Pages as wide as their window, side by side in a ring. They go on by themselves after a while and can be swiped; a
/// row of dots tells where one is.
/// </summary>
public sealed partial class GSlideView : Component
{
    public GSliderPage[] slidePages = [];

    /// <summary>Lays out the dots.</summary>
    public Table? dotContainer;

    /// <summary>The first dot, of which the others are copies.</summary>
    public PDotItem? dot4Clone;

    /// <summary>Stands on the current page's dot.</summary>
    public ViewObject? dotCurrent;

    /// <summary>Shows the current page's title.</summary>
    public Label? l_title;

    public Panel panel = null!;

    /// <summary>Seconds for the whole way of a page.</summary>
    public float tweenTime = 0.25f;

    /// <summary>Seconds until the pages go on by themselves.</summary>
    public float changeTime = 15f;

    /// <summary>The page shown first.</summary>
    public int startIndex = 1;

    private readonly List<PDotItem> dots = [];
    private float slideWitdh;
    private float curTime;
    private int curIndex;
    private bool isSliding;
    private bool bInited;
    private bool isPaused;

    /// <summary>Stops the pages from going on by themselves; they wait the whole time again afterwards.</summary>
    [NotCopied]
    public bool tweenPaused
    {
        get => isPaused;
        set
        {
            isPaused = value;
            if (value)
                ResetTweenTime();
        }
    }

    /// <summary>Shows the first page. Later calls do nothing.</summary>
    public void Init()
    {
        if (bInited)
            return;
        bInited = true;
        slideWitdh = panel.ClipSize.X;
        curIndex = startIndex;
        for (int i = 0; i < slidePages.Length; i++)
            slidePages[i].SetActive(i == curIndex);
        if (dot4Clone != null)
            dots.Add(dot4Clone);
        CallLater(UpdateDot, 0);
    }

    public void ResetTweenTime() => curTime = 0;

    public void Slide(bool next) => Slide(GetIndex(next), next);

    /// <summary>Takes the neighbour as current page without a slide.</summary>
    public void CalcIndex(bool next) => curIndex = GetIndex(next);

    /// <summary>The next page of the ring that takes part, or the one before.</summary>
    public int GetIndex(bool next)
    {
        int index = curIndex;
        for (int i = 0; i < slidePages.Length; i++)
        {
            index = (index + (next ? 1 : slidePages.Length - 1)) % slidePages.Length;
            if (slidePages[index].inSlide)
                break;
        }

        return index;
    }

    /// <summary>Goes to a page by its number among those that take part.</summary>
    public void OnPageClick(int activeIndex)
    {
        int index = PageIndexToGoIndex(activeIndex);
        if (index == curIndex || isSliding)
            return;
        ResetTweenTime();
        Slide(index, true);
    }

    /// <summary>Where the n-th page that takes part stands in the list; past its end when there is none.</summary>
    public int PageIndexToGoIndex(int n)
    {
        int index = 0;
        while (index < slidePages.Length && !(slidePages[index].inSlide && n-- == 0))
            index++;
        return index;
    }

    /// <summary>How many pages up to this one of the list take part.</summary>
    public int GoIndexToPageIndex(int n) => slidePages.Take(n + 1).Count(page => page.inSlide);

    /// <summary>Brings dots, mark and title in step with the pages.</summary>
    public void UpdateDot()
    {
        isSliding = false;
        if (l_title.IsAlive() && curIndex < slidePages.Length)
            l_title.Text = Views.TextOf(slidePages[curIndex].titleKey);
        if (dotContainer == null || dot4Clone == null)
            return;
        int count = slidePages.Count(page => page.inSlide);
        while (dots.Count < count)
            dots.Add(dot4Clone.CopyInPlace(dotContainer.Object));
        // The first one is needed to make others.
        while (dots.Count > Math.Max(count, 1))
        {
            dots[^1].Object.Destroy();
            dots.RemoveAt(dots.Count - 1);
        }

        for (int i = 0; i < dots.Count; i++)
        {
            dots[i].pageIdx = i;
            dots[i].dotClickAction = OnPageClick;
        }

        dotContainer.Reposition();
        int current = Math.Min(GoIndexToPageIndex(curIndex - 1), dots.Count - 1);
        if (dotCurrent is { Parent: { } place })
            dotCurrent.LocalPosition = dots[current].Object.ToSpaceOf(place, Vector3.Zero) with { Z = dotCurrent.LocalPosition.Z };
    }

    protected override void Frame()
    {
        if (!bInited || tweenPaused || isDraging)
            return;
        curTime += Clock.FrameTime;
        if (curTime < changeTime)
            return;
        curTime -= changeTime;
        Slide(true);
    }

    private void Slide(int to, bool toRight)
    {
        if (to == curIndex || to >= slidePages.Length)
            return;
        float width = toRight ? slideWitdh : -slideWitdh;
        slidePages[curIndex].SlideTo(0, -width, tweenTime);
        slidePages[to].SlideTo(width, 0, tweenTime);
        curIndex = to;
        FinishIn(tweenTime);
    }

    private void FinishIn(float seconds)
    {
        isSliding = true;
        CancelCall(UpdateDot);
        CallLater(UpdateDot, seconds);
    }
}
