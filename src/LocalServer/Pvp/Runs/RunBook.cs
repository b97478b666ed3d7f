namespace LocalServer.Pvp.Runs;

/// <summary>The runs that a player has paid for.</summary>
public sealed class RunBook
{
    /// <summary>By the mode's id.</summary>
    public Dictionary<string, Run> Runs { get; set; } = [];

    /// <summary>There while a run of the random arena is.</summary>
    public Draft? Draft { get; set; }
}
