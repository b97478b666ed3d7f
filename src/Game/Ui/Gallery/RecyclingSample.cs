namespace Game.Ui.Gallery;

/// <summary>Fills a recycling list with numbered rows.</summary>
public sealed class RecyclingSample : Component
{
    private const int OpenedEvery = 5;

    public RecyclingList list = null!;
    public ViewObject rowTemplate = null!;
    public int count;
    public int rows = 12;

    /// <summary>The element to go to.</summary>
    public int first;

    /// <summary>Every fifth row is higher by this much.</summary>
    public int openedHeight;

    protected override void FirstShown()
    {
        list.OnItemMoved = Fill;
        list.OnItemCreateDone = FillFirstRows;
        list.SetMaxCount(count);
        list.InitItem(rowTemplate, rows);
    }

    private void FillFirstRows()
    {
        for (int i = 0; openedHeight > 0 && i < count; i += OpenedEvery)
            list.SetItemOffset(i, openedHeight);
        list.ResetPosition(true);
        for (int i = 0; i < list.ItemList.Count; i++)
            Fill(list.ItemList[i], i);
        if (first > 0)
            list.GotoIndex(first);
    }

    private void Fill(ViewObject row, int index)
    {
        bool isOpen = openedHeight > 0 && index % OpenedEvery == 0;
        row.Find("title")!.Get<Label>()!.Text = $"Entry {index + 1}";
        row.Find("detail")!.Get<Label>()!.Text = isOpen ? "Opened" : $"{index * 37 % 1000} gold";
        row.Find("icon")!.Get<Sprite>()!.SpriteName = index % 2 == 0 ? "icon_coin" : "icon_gem";
        var ground = row.Find("Ground")!.Get<Sprite>()!;
        ground.Pivot = Pivot.Top;
        ground.LocalPosition = ground.LocalPosition with { Y = 30 };
        ground.LocalScale = ground.LocalScale with { Y = isOpen ? 60 + openedHeight : 60 };
    }
}
