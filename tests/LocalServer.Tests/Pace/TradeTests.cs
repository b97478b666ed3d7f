namespace LocalServer.Tests.Pace;

/// <summary>Everything that can be bought, sold, opened, exchanged or taken apart, as if nothing had a limit a day.</summary>
public sealed class TradeTests
{
    /// <summary>How far the averages of loot tables may be off.</summary>
    private const double Tolerance = 1.02;

    /// <summary>Whoever starts with one of these and goes round must not come back with more of it.</summary>
    [Theory]
    [InlineData(PlayerValue.Gold)]
    [InlineData(PlayerValue.Gems)]
    [InlineData(PlayerValue.FriendPoints)]
    public void NoRoundOfTradesEndsWithMoreThanItBeganWith(PlayerValue currency)
    {
        string money = Goods.Of(currency, 1).Kind;
        var trades = Trade.All().ToList();

        // What one of each thing brings at best when it is sold on, and what it costs at least.
        Dictionary<string, double> worth = new() { [money] = 1 }, cost = new() { [money] = 1 };
        for (int round = 0; round < 12; round++)
        {
            foreach (var trade in trades.Where(trade => trade.Takes.Count == 1))
            {
                var (kind, count) = trade.Takes.Single();
                worth[kind] = Math.Max(worth.GetValueOrDefault(kind), trade.Gives.Sum(one => worth.GetValueOrDefault(one.Key) * one.Value) / count);
            }

            foreach (var trade in trades.Where(trade => trade.Gives.Count == 1))
            {
                var (kind, count) = trade.Gives.Single();
                cost[kind] = Math.Min(cost.GetValueOrDefault(kind, double.PositiveInfinity), CostOf(trade) / count);
            }
        }

        var gains = trades
            .Select(trade => (trade.Name, Cost: CostOf(trade), Worth: trade.Gives.Sum(one => worth.GetValueOrDefault(one.Key) * one.Value)))
            .Where(trade => trade.Worth > trade.Cost * Tolerance);
        Assert.Equal("", string.Join('\n', gains.Select(trade => $"{trade.Name}: costs {trade.Cost:0.#} {currency}, brings {trade.Worth:0.#}")));

        double CostOf(Trade trade) => trade.Takes.Sum(one => cost.GetValueOrDefault(one.Key, double.PositiveInfinity) * one.Value);
    }
}
