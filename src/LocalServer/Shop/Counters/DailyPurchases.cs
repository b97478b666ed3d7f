namespace LocalServer.Shop.Counters;

/// <summary>What a player has bought, on the last day on which they did, from a shop that sells only so many of a ware a day.</summary>
public abstract class DailyPurchases
{
    public long Day { get; set; }

    /// <summary>How many of each ware, by the id that the shop gives it.</summary>
    public Dictionary<int, int> Bought { get; set; } = [];

    protected int BoughtBy(Player player, int ware) => Day == player.Today ? Bought.GetValueOrDefault(ware) : 0;

    protected void Note(Player player, int ware, int boughtToday)
    {
        if (Day != player.Today)
            (Day, Bought) = (player.Today, []);
        Bought[ware] = boughtToday;
    }
}
