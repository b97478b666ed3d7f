namespace LocalServer.Shop.Counters;

/// <summary>What the player has been told of the exchange.</summary>
public sealed class ExchangeNews
{
    /// <summary>The last week whose wares they could buy; 0 before the first.</summary>
    public long Week { get; set; }
}
