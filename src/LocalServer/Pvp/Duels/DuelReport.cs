namespace LocalServer.Pvp.Duels;

/// <summary>The battle of a duel that was fought.</summary>
/// <param name="RivalName">Who stands on the far side of the screen.</param>
/// <param name="Won">The near side won.</param>
public sealed record DuelReport(JsonObject Battle, string RivalName, bool Won);
