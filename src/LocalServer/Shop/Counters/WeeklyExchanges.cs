namespace LocalServer.Shop.Counters;

/// <summary>What a player has bought this week of what the exchange sells only so often a week.</summary>
public sealed class WeeklyExchanges() : LimitedPurchases(Exchanges.Week);
