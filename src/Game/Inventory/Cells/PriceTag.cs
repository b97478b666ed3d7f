namespace Game.Inventory.Cells;

/// <summary>A price beside the icon of its currency; red when the player can't pay it.</summary>
public sealed class PriceTag : Component
{
    public ItemIcon icon = null!;
    public Label amount = null!;

    private ItemCost? paidWith;
    private long price;

    /// <param name="cost">A price as the server writes it, such as "gems:100".</param>
    public void Show(string? cost, int count = 1)
    {
        var price = new ItemCost(cost);
        Show(price, (long)count * price.costCount);
    }

    /// <summary>What this many of a shop's entry cost now.</summary>
    public void Show(ShopVO entry, int count = 1) => Show(entry.itemCost, entry.GetTotalPrice(count));

    public void Show(ItemCost? currency, long total)
    {
        (paidWith, price) = (currency, total);
        icon.Show(currency);
        amount.Text = Utils.IntToString(total);
    }

    protected override void Created() =>
        Follow(() => PlayerInfoProxy.Instance?.GetResourceByItemCost(paidWith) < price, isTooDear =>
            amount.Color = isTooDear ? Means.Lacking : Color.White);
}
