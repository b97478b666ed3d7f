namespace Game.Shop.Payments;

public sealed class OfferRewardItem
{
    /// <summary>Type and id, such as "1_33".</summary>
    public string? id;

    public int count;

    public int ItemType => Thing.type;

    public int ItemId => Thing.subtype;

    private BaseItemVO Thing => ItemHelper.GetBaseItemVoFromString(id) ?? BaseItemVO.Empty;

    public string? GetItemName() => Thing.GetName();
}
