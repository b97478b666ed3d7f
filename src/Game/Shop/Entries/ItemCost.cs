namespace Game.Shop.Entries;

/// <summary>The price of one piece, read from a text such as "gold:500", "item:10037:5" or "2_1234:1".</summary>
public sealed class ItemCost
{
    public static readonly string[] TAGS = [StringCommon.ITEM_TAG, StringCommon.ITEM_TAG2, StringCommon.CARD_TAG];

    public ItemCostType type;

    /// <summary>What is paid with: a name such as "gems", or one of <see cref="TAGS"/>.</summary>
    public string costTag;

    /// <summary>The item or card that is paid with.</summary>
    public int costId;

    public int costCount;

    public ItemCost(string? cost)
    {
        cost ??= "";
        int colon = cost.LastIndexOf(':');
        string currency = colon < 0 ? cost : cost[..colon];
        costCount = colon < 0 ? 0 : Utils.NumberOf(cost[(colon + 1)..]) ?? 0;

        string? tag = Array.Find(TAGS, t => cost.StartsWith(t, StringComparison.Ordinal));

        if (tag == null)
        {
            costTag = currency is "charms" or "friendPoint" ? StringCommon.FP_2 : currency;
            return;
        }

        type = tag == StringCommon.CARD_TAG ? ItemCostType.Card : ItemCostType.Item;
        costTag = tag;
        costId = currency.Length > tag.Length ? Utils.NumberOf(currency[tag.Length..]) ?? 0 : 0;
    }

    /// <summary>Paid in the currency that is sold for money.</summary>
    public bool IsCostTagPayment => costTag == StringCommon.GEMS;

    /// <summary>What is paid with, in the player's language.</summary>
    public string Name => type switch
    {
        ItemCostType.Item => Names.OfItem(costId),
        ItemCostType.Card => Names.OfCard(costId),
        _ => Currency.Named(costTag)?.Name ?? costTag,
    };
}
