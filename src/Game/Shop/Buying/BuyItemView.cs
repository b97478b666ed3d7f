namespace Game.Shop.Buying;

/// <summary>The count dialog of exchanges: no more than the limit allows and the player can pay.</summary>
public class BuyItemView : ItemSellView
{
    public Label purchaseLimit = null!;
    public Label owned = null!;

    protected override int MAX_SELL_COUNT => 99;

    protected override void HandlerShopVO(ShopVO entry)
    {
        bool isLimited = entry.purchaselimit > 0;
        int left = Math.Max(0, entry.purchaselimit - entry.bought);
        purchaseLimit.SetActive(isLimited);
        if (isLimited)
        {
            purchaseLimit.Text = DataStr.getString("item.purchase.restriction", left);
            numberAdjust.Max = Math.Min(numberAdjust.Max, left);
        }

        int means = PlayerInfoProxy.Instance?.GetResourceByItemCost(entry.itemCost) ?? 0;
        int price = entry.GetPriceSale();
        owned.Text = DataStr.getString("item.youInventoryHave") + Utils.LongNumber(means);
        numberAdjust.Max = Math.Min(numberAdjust.Max, price == 0 ? 0 : means / price);
        numberAdjust.SetCurrent(1);

        // The picker never goes below 1, so it can't tell that nothing is left.
        sellButton.isEnabled = !isLimited || left > 0;
    }
}
