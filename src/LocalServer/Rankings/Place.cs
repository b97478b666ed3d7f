namespace LocalServer.Rankings;

/// <summary>A line of a ranking.</summary>
/// <param name="Id">A player's uid or a guild's id.</param>
/// <param name="Rank">From 1; no two share one.</param>
public sealed record Place(int Id, string Name, int Score, int Rank = 0);
