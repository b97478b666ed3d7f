namespace LocalServer.Shop.Counters;

/// <summary>What a player has bought from a shop that sells only so many of a ware a day, or in an edition of a calendar line.</summary>
public abstract class LimitedPurchases(string? line = null) : ExpiringSection(line)
{
    /// <summary>How many of each ware, by the id that the shop gives it.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];

    internal int BoughtOf(int ware) => Bought.GetValueOrDefault(ware);
}
