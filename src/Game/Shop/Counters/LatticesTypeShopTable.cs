namespace Game.Shop.Counters;

/// <summary>The cards of the exchange side by side. A tap on one asks how many to buy.</summary>
public sealed class LatticesTypeShopTable : Component
{
    public LatticeShopItem shopItemPrefab = null!;
    public Grid itemRoot = null!;
    public ScrollPanel dragPanel = null!;
    public BuyItemView sellBox = null!;

    private readonly List<LatticeShopItem> allItems = [];
    private ExchangeItemVO? curShopVO;

    public void SetContent(IEnumerable<ExchangeItemVO> entries)
    {
        allItems.ForEach(cell => cell.Object.DestroyNow());
        allItems.Clear();
        foreach (var entry in entries)
        {
            var cell = shopItemPrefab.Copy(itemRoot.Object);
            cell.SetActive(true);
            cell.OnBuyItemClick += chosen => sellBox.SetContent(curShopVO = chosen);
            cell.SetContent(entry);
            allItems.Add(cell);
        }

        itemRoot.MaxPerLine = (int)(dragPanel.ClipSize.X / itemRoot.CellWidth);
        itemRoot.Reposition();
        dragPanel.ResetPosition();
    }

    public void RefreshContent() => allItems.ForEach(cell => cell.RefreshContent());

    protected override void Created() =>
        sellBox.OnBuyClick += count => ApplicationFacade.Instance.SendNotification(ApplicationFacade.BUY_ITEM, new BuyItem(curShopVO!, count));

    protected override void Disabled() => sellBox.ShowIn(false);
}
