namespace Game.Shop.Entries;

/// <summary>An entry of a shop's list.</summary>
public class ShopVO : IFixData
{
    /// <summary>The list it belongs to, one of <see cref="ShopIndex"/>.</summary>
    public int shopIndex;

    /// <summary>The price as text, see <see cref="ItemCost"/>.</summary>
    public string? normalCost;

    [NotOnWire] public ItemCost? itemCost;

    /// <summary>The shop hides entries with 0.</summary>
    public int tag;

    public int bought;

    /// <summary>How many may be bought; 0 for any number.</summary>
    public int purchaselimit;

    /// <summary>The limit is for a week, not for a day.</summary>
    public bool isWeekly;

    public virtual void FixData() => itemCost = new ItemCost(normalCost);

    /// <summary>The price of one, as charged.</summary>
    public virtual int GetPriceSale() => itemCost?.costCount ?? 0;

    /// <summary>The price of one without discount.</summary>
    public virtual int GetPriceNormal() => itemCost?.costCount ?? 0;

    public virtual int GetItemId() => 0;

    /// <summary>How many the limit leaves.</summary>
    public string TellLeft() => DataStr.getString(
        isWeekly ? "item.purchase.weeklyRestriction" : "item.purchase.restriction", Math.Max(purchaselimit - bought, 0));

    /// <summary>What this many cost. In 64 bits, since a product that overflows would seem affordable.</summary>
    public long GetTotalPrice(int count) => (long)count * GetPriceSale();
}
