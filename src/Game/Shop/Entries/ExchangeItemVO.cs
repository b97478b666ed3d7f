namespace Game.Shop.Entries;

/// <summary>An entry that is paid with items or other resources.</summary>
public class ExchangeItemVO : ShopVO
{
    public int exchangeId;
    public ShopRewardVO? reward;

    /// <summary>What the entry gives: one of item, card and equipment, filled from <see cref="reward"/>.</summary>
    [NotOnWire] public ItemVO? item;

    [NotOnWire] public DeckItemVO? card;

    [NotOnWire] public EquipmentData? equip;

    /// <summary>How much the player has of what is paid with.</summary>
    [NotOnWire] public int CurrencyAmount;

    public override void FixData()
    {
        base.FixData();
        CurrencyAmount = PlayerInfoProxy.Instance?.GetResourceByItemCost(itemCost) ?? 0;
    }

    public override int GetItemId() => exchangeId;

    /// <summary>The entry as what it gives.</summary>
    public SimpleShopItemVO GetSimpleShopVO()
    {
        var (type, id, count) = this switch
        {
            { item: { } i } => (GDS_TYPE.T_ITEM, i.itemId, i.itemCount),
            { card: { } c } => (GDS_TYPE.T_CARD, c.baseId, c.count),
            { equip: { } e } => (GDS_TYPE.T_EQUIPMENT, e.id, e.count),
            _ => (-1, -1, -1),
        };

        return new SimpleShopItemVO
        {
            bought = bought,
            itemCost = itemCost,
            shopIndex = shopIndex,
            tag = tag,
            purchaselimit = purchaselimit,
            itemType = type,
            itemId = id,
            itemCount = count,
        };
    }
}
