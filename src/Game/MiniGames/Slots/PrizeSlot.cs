namespace Game.MiniGames.Slots;

/// <summary>Something that chips buy, and its price.</summary>
public sealed class PrizeSlot : Component
{
    public ItemIcon item = null!;
    public Label priceLabel = null!;

    public void Show(ExchangeItemVO entry)
    {
        entry.FixData();
        var goods = entry.GetSimpleShopVO();
        if (entry.card != null)
            item.Show(entry.card);
        else
            item.Show(goods.itemType, goods.itemId);
        Utils.SetLabel(priceLabel, entry.GetPriceSale());
    }
}
