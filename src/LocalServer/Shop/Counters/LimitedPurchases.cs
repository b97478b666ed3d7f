namespace LocalServer.Shop.Counters;

/// <summary>What a player has bought today from a shop that sells only so many of a ware a day.</summary>
public abstract class DailyPurchases : ExpiringSection
{
    /// <summary>How many of each ware, by the id that the shop gives it.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];

    protected int BoughtOf(int ware) => Bought.GetValueOrDefault(ware);
}
