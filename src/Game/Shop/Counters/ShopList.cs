namespace Game.Shop.Counters;

/// <summary>The entries of a tab, shown by a few rows that are used again as the list scrolls.</summary>
public sealed class ShopList : Component
{
    private const int SHOP_ITEM_CREATE_COUNT = 7;

    public ShopItem rowTemplate = null!;
    public RecyclingList list = null!;

    private readonly List<ShopItem> rows = [];
    private List<ShopVO> entries = [];

    public void SetContent(List<ShopVO> shown, bool showsOwned)
    {
        entries = shown;
        list.SetMaxCount(entries.Count);
        list.ResetPosition(true);
        foreach ((int index, var row) in list.ItemList.Index())
        {
            row.Get<ShopItem>()!.ShowOwnNumber = showsOwned;
            Fill(row, index);
        }
    }

    public void RefreshContent() => rows.ForEach(row => row.RefreshContent());

    public void ScrollTo(int index) => list.GotoIndex(index);

    protected override void FirstShown()
    {
        for (int i = 0; i < SHOP_ITEM_CREATE_COUNT; i++)
        {
            rows.Add(rowTemplate.Copy(list.Object));
            rows[i].SetActive(true);
        }

        list.itemSize = rowTemplate.Get<TouchBox>()!.Size.Y;
        rows.ForEach(row => row.LocalPosition = new Vector3(0, -list.itemSize * (rows.IndexOf(row) + 0.5f), 0));
        list.OnItemMoved = Fill;
        list.SetItemListAsSelfChildren(needInit: true);
    }

    private void Fill(ViewObject row, int index) => row.Get<ShopItem>()!.SetContent(entries.ElementAtOrDefault(index));
}
