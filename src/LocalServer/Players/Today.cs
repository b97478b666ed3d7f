namespace LocalServer.Players;

/// <summary>What the player has had today of all that comes once a day.</summary>
public sealed class Today() : Passing
{
    public SortedSet<string> Had { get; set; } = new(StringComparer.Ordinal);
}
