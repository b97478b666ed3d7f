namespace Game.Asleep.Helpers;

public sealed class ItemUtil : BaseSingleton<ItemUtil>
{
    /// <exception cref="ArgumentException">The item's name is an empty text.</exception>
    public string GetItmeName(int itemId) => ItemHelper.GetItemName(GDS_TYPE.T_ITEM, itemId) is { Length: > 0 } name
        ? name
        : throw new ArgumentException($"ItemUtil.GetItmeName Error : this ItemId :{Utils.IntToString(itemId)} is Wrong");
}
