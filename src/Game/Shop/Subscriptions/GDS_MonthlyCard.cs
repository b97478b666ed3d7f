namespace Game.Shop.Subscriptions;

public sealed class GDS_MonthlyCard
{
    /// <summary>Days that the card runs.</summary>
    public int num1;

    /// <summary>Gems of the daily gift.</summary>
    public int num2;
}
