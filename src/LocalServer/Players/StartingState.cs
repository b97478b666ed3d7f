namespace LocalServer.Players;

/// <summary>The states in which a test can ask for a player.</summary>
public enum StartingState
{
    /// <summary>As on the very first start.</summary>
    New,

    /// <summary>Through the tutorial, with the first cards and a little money.</summary>
    Settled,

    /// <summary>Far in the game, with plenty of everything.</summary>
    Rich,
    Banned,
    Suspended,

    /// <summary>With a player in each of two realms that close into a third.</summary>
    Merging,

    /// <summary>Settled, but the server wants to see a human first.</summary>
    Suspected,
}
