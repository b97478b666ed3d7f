namespace LocalServer.Rankings;

/// <summary>A line of a ranking.</summary>
/// <param name="Id">A player's uid or a guild's id.</param>
/// <param name="Rank">From 1; no two share one.</param>
/// <param name="Merit">Decides between equal scores.</param>
public sealed record Place(int Id, string Name, int Score, int Rank = 0, int Merit = 0);
