namespace Game.Inventory.Rewards;

public static class SpecialItemType
{
    public const int Min = 3;
    public const int SubscriptionBox = 4;
    public const int Max = 5;
}
