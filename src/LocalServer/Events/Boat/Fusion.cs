namespace LocalServer.Events.Boat;

/// <summary>What a slot of the boat is making. The cards are drawn when it begins.</summary>
public sealed class Fusion
{
    [Ahead(2 * Calendar.Day)]
    public long Ready { get; set; }

    public Goods[] Cards { get; set; } = [];
}
