namespace Game.Inventory.Items;

/// <summary>Items that the rules know by number.</summary>
public static class CommonItemConstants
{
    public const int ID_ITEM_BP = 1;
    public const int ID_ITEM_AP = 2;
    public const int ID_ITEM_BP_NIGHTMARE = 33;
    public const int ID_ITEM_AP_NIGHTMARE = 34;
}
