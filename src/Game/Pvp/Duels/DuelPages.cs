using System.Collections;

namespace Game.Pvp.Duels;

/// <summary>A list of matches, knights or challenges in pages. Only the pages around the current one have views.</summary>
public sealed class DuelPages : Component
{
    private const int ViewsKept = 3;
    private const int MostMarks = 13;

    private static readonly Vector2 PageSize = new(0, PlayerBattleCollect.Height);

    public Panel window = null!;
    public UIDraggablePages dragPage = null!;
    public PlayerBattleCollect collectPrefab = null!;
    public ViewObject emptyHint = null!;

    /// <summary>The page that each view stands for.</summary>
    private readonly Dictionary<PlayerBattleCollect, int> views = [];

    private int perPage = PlayerBattleCollect.DuelsPerPage;

    public event Action<PlayerBattleCollect>? PageMade;

    /// <summary>The list itself, or a shorter copy of it since <see cref="Remove"/>.</summary>
    public IList Records { get; private set; } = Array.Empty<object>();

    /// <summary>The level whose knights get a challenge button at the next fill; null for none.</summary>
    [SetByCode] public KnightLevel? Challengeable { get; set; }

    /// <summary>Shows a list from its first page.</summary>
    public void Show(IList? records, int entriesPerPage)
    {
        if (dragPage.MaxPageNum == 0)
            dragPage.InitPage(1, PageSize, ViewsKept, CreatePageView, SetCollectContent, null, MostMarks, showScrool: false);
        (Records, perPage) = (records ?? Array.Empty<object>(), entriesPerPage);
        CountPages();
        dragPage.SetCurrentPage(0);
        Refill();
    }

    public void Refill()
    {
        foreach ((var view, int page) in views)
            Fill(view, page);
    }

    public void Remove(object record)
    {
        Records = Records.Cast<object>().Where(other => other != record).ToList();
        CountPages();
        Refill();
    }

    /// <summary>Puts a record in the place of the first that it stands for. <see cref="Refill"/> shows it.</summary>
    public void Replace<T>(T changed, Func<T, bool> isSame)
        where T : class => Replace(Records, changed, isSame);

    public static void Replace<T>(IList? records, T changed, Func<T, bool> isSame)
        where T : class
    {
        if (records?.OfType<T>().FirstOrDefault(isSame) is { } old)
            records[records.IndexOf(old)] = changed;
    }

    public void ShowTimes()
    {
        foreach (var view in views.Keys)
            view.ShowTimes();
    }

    public void HideEntries()
    {
        foreach (var view in views.Keys)
            view.SetContent([], null);
    }

    private void CountPages()
    {
        int pages = Math.Max(1, (Records.Count + perPage - 1) / perPage);
        emptyHint.Active = Records.Count == 0;
        dragPage.SetMaxPageNum(pages);

        // The panel around the list keeps its height from page to page.
        GetInParents<FitsList>()?.Least = pages > 1 ? PlayerBattleCollect.Height : 0;
    }

    private bool CreatePageView(int page, out ViewObject? made)
    {
        var view = collectPrefab.Copy(dragPage.Object);
        PageMade?.Invoke(view);
        made = view.Object;
        return true;
    }

    private void SetCollectContent(int page, ref ViewObject thing, bool isCurrent)
    {
        var view = thing.Get<PlayerBattleCollect>()!;
        views[view] = page;
        Fill(view, page);
    }

    private void Fill(PlayerBattleCollect view, int page) =>
        view.SetContent([.. Records.Cast<object>().Skip(page * perPage).Take(perPage)], Challengeable);
}
