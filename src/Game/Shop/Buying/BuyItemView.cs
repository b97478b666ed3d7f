namespace Game.Shop.Buying;

/// <summary>The count dialog of exchanges: no more than the limit allows and the player can pay.</summary>
public sealed class BuyItemView : ItemSellView
{
    public Label purchaseLimit = null!;
    public Label owned = null!;

    private ItemCost? currency;

    protected override int MAX_SELL_COUNT => 99;

    private int Means => PlayerInfoProxy.Instance?.GetResourceByItemCost(currency) ?? 0;

    protected override void Created()
    {
        base.Created();
        owned.Follow(() => Means, count => owned.Text = DataStr.getString("item.youInventoryHave") + Utils.IntToString(count));
    }

    protected override void HandlerShopVO(ShopVO entry)
    {
        bool isLimited = entry.purchaselimit > 0;
        int left = Math.Max(0, entry.purchaselimit - entry.bought);
        purchaseLimit.SetActive(isLimited);
        if (isLimited)
        {
            purchaseLimit.Text = entry.TellLeft();
            numberAdjust.Max = Math.Min(numberAdjust.Max, left);
        }

        currency = entry.itemCost;
        int price = entry.GetPriceSale();
        numberAdjust.Max = Math.Min(numberAdjust.Max, price == 0 ? 0 : Means / price);
        numberAdjust.SetCurrent(1);

        // The picker never goes below 1, so it can't tell that nothing is left.
        sellButton.isEnabled = !isLimited || left > 0;
    }
}
