namespace Game.Asleep.Widgets.Lists;

/// <summary>Counts pages from the first up to, but not including, the last number; in a circle if asked.</summary>
public class PageController(int minPage, int maxPage, LoopType loopType = LoopType.None, int pageAdder = 1)
{
    private readonly int MIN_PAGE = minPage;
    private readonly int MAX_PAGE = maxPage;
    private int m_crrentPage = minPage;

    public event EventHandler<StructEventArgs<int>>? PageChanged;

    public int CurrentPage
    {
        get => m_crrentPage;
        set
        {
            m_crrentPage = AdjustPage(value);
            PageChanged?.Invoke(this, new StructEventArgs<int>(m_crrentPage));
        }
    }

    public virtual void NextPage() => CurrentPage += pageAdder;

    public virtual void PrevPage() => CurrentPage -= pageAdder;

    public virtual void ResetPage() => CurrentPage = MIN_PAGE;

    /// <summary>The page that setting this one would lead to: in a circle everything outside begins anew.</summary>
    public int AdjustPage(int newVale) => loopType == LoopType.Circle && (MinBoard(newVale) || MaxBoard(newVale)) ? MIN_PAGE : newVale;

    public bool MinBoard(int value) => value < MIN_PAGE;

    public bool MaxBoard(int value) => value >= MAX_PAGE;
}
