namespace LocalServer.Rankings;

/// <summary>What is stored of one edition of a board.</summary>
internal sealed class BoardScores
{
    /// <summary>By uid or guild id. For inhabitants it is what real encounters add to their ordinary play.</summary>
    public Dictionary<int, Earned> Scores { get; set; } = [];

    /// <summary>Counts the changes, to tell which of two within one second came first.</summary>
    public int Changes { get; set; }

    /// <summary>The list as it ended; null until its tiers have been paid.</summary>
    public List<Place>? Final { get; set; }

    /// <param name="At">The second at which the score was reached.</param>
    /// <param name="Merit">Decides between equal scores.</param>
    public readonly record struct Earned(int Points, long At, int Order = 0, int Merit = 0);
}
