namespace LocalServer.Players;

/// <summary>What the player has had and done today of all that there is only so often a day.</summary>
public sealed class Today : ExpiringSection
{
    /// <summary>How often, by a name of the mode's own.</summary>
    public SortedDictionary<string, int> Counts { get; set; } = new(StringComparer.Ordinal);

    public int this[string what] => Counts.GetValueOrDefault(what);

    /// <summary>Counts one more, and says how many there are with it.</summary>
    public int Count(string what) => Counts[what] = this[what] + 1;
}
