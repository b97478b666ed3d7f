namespace Game.Shop.Entries;

/// <summary>How often an entry may still be bought.</summary>
public sealed class ShopItemBuyVo
{
    /// <summary>Parts joined by underscores; the second is the entry's id.</summary>
    public string? itemId;

    public int bought;
    public int purchaselimit;
}
