namespace Game.Pvp.Rankings;

/// <summary>A ranking of any length, drawn with as many rows as fit its window. Written as the look "rankingList".</summary>
public sealed class RankingList : Component
{
    /// <summary>One is cut off at each end, and one waits outside.</summary>
    private const int SpareRows = 2;

    public RecyclingList list = null!;
    public RankingRow rowTemplate = null!;

    /// <summary>Shown while nobody is ranked.</summary>
    public ViewObject emptyHint = null!;

    /// <summary>From one row to the next.</summary>
    public float rowStep = 63;

    private Action<RankingRow, int>? fill;
    private int count;

    /// <summary>The rows that stand for an entry now, from top to bottom.</summary>
    public IEnumerable<RankingRow> Rows => list.ItemList.Where(row => row.Active).Select(row => row.Get<RankingRow>()!);

    /// <summary>Shows these entries from the top. A row is filled whenever it comes to stand for another one.</summary>
    public void Show<TRow, TEntry>(IReadOnlyList<TEntry> entries, Action<TRow, TEntry> fillRow)
        where TRow : RankingRow
    {
        if (list.ItemList.Count == 0)
            MakeRows();
        fill = (row, index) => fillRow((TRow)row, entries[index]);
        count = entries.Count;
        emptyHint.Active = count == 0;

        list.draggablePages!.StopSpring();
        list.draggablePages.momentum = Vector3.Zero;
        list.SetMaxCount(count);
        list.InitData();
        for (int i = 0; i < Math.Min(count, list.ItemList.Count); i++)
            Fill(list.ItemList[i], i);
    }

    private void MakeRows()
    {
        for (int i = 0; i < list.childeCountInScreen + SpareRows; i++)
            DragsPanel.AddTo(rowTemplate.Copy(list.Object, new Vector3(0, -rowStep / 2, -1)).Object);
        list.itemSize = rowStep;
        list.OnItemMoved = Fill;
        list.SetItemListAsSelfChildren(needInit: true);
    }

    private void Fill(ViewObject thing, int index)
    {
        var row = thing.Get<RankingRow>()!;
        row.NeedShowBg(index);
        fill?.Invoke(row, index);
    }
}
