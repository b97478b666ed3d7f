namespace Game.Shop.Counters;

/// <summary>A card of the exchange, with how much the player has of its price.</summary>
public sealed class LatticeShopItem : Component
{
    public CommonReward shopItem = null!;
    public PriceTag price = null!;

    private ExchangeItemVO? shopVO;

    public event Action<ExchangeItemVO>? OnBuyItemClick;

    public void SetContent(ExchangeItemVO entry)
    {
        shopVO = entry;
        RefreshContent();
    }

    public void RefreshContent()
    {
        if (shopVO?.itemCost is not { } cost)
            return;
        var goods = shopVO.GetSimpleShopVO();
        shopItem.SetContentCustomly(goods.itemType, goods.itemId, goods.itemCount, showName: true);
        price.Show(shopVO);

        // The top bar shows the player's gold, which would find no room here.
        if (cost.type == ItemCostType.Item)
            price.amount.Text =
                $"{Utils.IntToString(CommonProxyProvider.ItemProxy!.GetItemCount(cost.costId))} / {Utils.IntToString(cost.costCount)}";
    }

    protected override void Created() => this.FollowMeans(RefreshContent);

    private void Choose()
    {
        if (shopVO != null)
            OnBuyItemClick?.Invoke(shopVO);
    }
}
