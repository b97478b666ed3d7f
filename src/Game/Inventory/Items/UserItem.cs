namespace Game.Inventory.Items;

/// <summary>How many of an item the player now has.</summary>
public sealed class UserItem
{
    public int itemId;
    public int itemCount;
}
