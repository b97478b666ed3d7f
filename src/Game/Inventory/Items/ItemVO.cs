namespace Game.Inventory.Items;

/// <summary>An item: what the player has of it, and how the shop sells it.</summary>
public sealed class ItemVO : ShopVO
{
    public int itemId;
    public string? itemName;
    public string? itemDesc;
    public string? itemType;

    /// <summary>Replaces the icon that follows from the id.</summary>
    public string? imageName;

    public int points;
    public int itemCount;
    public int buyContent = 1;
    public int enable;

    /// <summary>What the price is reduced by while the discount runs.</summary>
    public int discount;

    /// <summary>Seconds that the discount still had to run when the record was fixed.</summary>
    public int discountCountdown;

    public int downCount;

    /// <summary>Whether the backpack offers to use the item.</summary>
    public int inventoryUse;

    /// <summary>How many fit into one place of the backpack.</summary>
    public int stack;

    public int guild;

    /// <summary>What the item sells for.</summary>
    public int? price;

    private long fixTime;

    public bool AtDiscount => discount >= 1 && GetDiscountDown() > 0;

    public override void FixData()
    {
        base.FixData();
        fixTime = Utils.getUnixTime_UTC_NOW();
        tag = enable;
    }

    public override int GetPriceSale() => AtDiscount ? GetPriceNormal() - discount : GetPriceNormal();

    public override int GetItemId() => itemId;

    /// <summary>Seconds of discount left; below 0 once it has run out.</summary>
    public int GetDiscountDown() => (int)(discountCountdown + fixTime - Utils.getUnixTime_UTC_NOW());
}
