namespace Game.Inventory.Items;

/// <summary>Which side of the inventory opens.</summary>
public enum InventoryChoice
{
    /// <summary>The vault when something new lies there or the player was there last, else the backpack.</summary>
    Automatic = 0,

    CardVault = 1,
    Backpack = 2,
}
