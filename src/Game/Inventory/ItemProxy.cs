namespace Game.Inventory;

/// <summary>The player's items.</summary>
[StartupModel(12)]
public partial class ItemProxy() : Proxy(NAME)
{
    public const string NAME = "ItemProxy";

    /// <summary>Every item that the server lists, with the player's count; null until the first reply with items.</summary>
    public List<ItemVO>? itemList { get; set; }

    public ItemVO? FindItem(int itemId) => itemList?.Find(item => item.itemId == itemId);
}
