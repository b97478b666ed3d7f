using LocalServer.Battle;

namespace LocalServer.Pvp.Duels;

/// <summary>The parties of an open duel, frozen when each was sent. Lists don't need them, so they have a record of their own.</summary>
public sealed record DuelSides(Side Challenger, Side? Rival = null);
