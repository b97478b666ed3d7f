namespace Game.Decks.Combos;

/// <summary>Any number of combos, four to a page.</summary>
public sealed class MultiComboTable : Component
{
    private const int PerItemCount = 4;
    private const int PageViews = 3;
    private const float Gap = 5;
    private const float FirstIcon = -120;

    private static readonly Vector2 PageSize = new(300, 100);

    public UIDraggablePages dragpage = null!;
    public ComboItemView comboItemTemplate = null!;
    public ViewObject go_nextBtn = null!;
    public ViewObject go_prevBtn = null!;
    public ViewObject go_combosContainer = null!;

    private IReadOnlyList<ComboItemVO?> combos = [];

    public void SetContent(IReadOnlyList<ComboItemVO?> list)
    {
        combos = list;
        dragpage.SetMaxPageNum(Math.Max((list.Count + PerItemCount - 1) / PerItemCount, 1));
        dragpage.SetCurrentPage(0);
    }

    public void OnNextClick() => dragpage.SetCurrentPage(dragpage.CurrentPage + 1);

    public void OnPrevClick() => dragpage.SetCurrentPage(dragpage.CurrentPage - 1);

    // A page is filled when it comes into view.
    protected override void Created() => dragpage.InitPage(1, PageSize, PageViews, MakePage, static (_, ref _, _) => { }, ShowPage);

    private bool MakePage(int page, out ViewObject? view)
    {
        view = new ViewObject(Utils.IntToString(page), go_combosContainer) { Layer = Object.Layer };
        float step = Bounds.Of(comboItemTemplate, hiddenToo: true).Width + Gap;
        for (int i = 0; i < PerItemCount; i++)
        {
            var icon = comboItemTemplate.Copy(view, new Vector3(FirstIcon + step * i, 0, 0));
            icon.draggingHandler += (_, way) => dragpage.OnDragging((Vector2)way.data!);
            icon.dragOverHandler += (_, way) => dragpage.OnDragOver((Vector2)way.data!);
            TouchEvents.Of(icon).Scroll = (_, notches) => dragpage.Scroll(notches);
        }

        return true;
    }

    private void ShowPage(int page, ViewObject? view)
    {
        var icons = view?.GetAll<ComboItemView>(hiddenToo: true) ?? [];
        for (int i = 0; i < icons.Count; i++)
            icons[i].SetContent(combos.ElementAtOrDefault(page * PerItemCount + i), showBorder: true);
        go_nextBtn.Active = page < dragpage.MaxPageNum - 1;
        go_prevBtn.Active = page > 0;
    }
}
