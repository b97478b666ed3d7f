namespace LocalServer.Events.Boat;

/// <summary>What a slot of the boat is making. The cards are drawn when it begins.</summary>
public sealed class Fusion
{
    public long Ready { get; set; }

    public Goods[] Cards { get; set; } = [];
}
