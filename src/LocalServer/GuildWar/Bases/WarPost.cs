namespace LocalServer.GuildWar.Bases;

/// <summary>Where a member stands: the index of a building, and whether they shield it or march out of it.</summary>
public sealed record WarPost(int Building, bool IsDefender);
