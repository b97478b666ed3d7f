namespace LocalServer.Players;

/// <summary>
/// Marks the public static method bool (<see cref="Player"/> blank) that fills in an inhabitant, or answers false when nobody
/// has that uid. It is asked for uids that aren't real players', once in a server's life, at the time of the realm's
/// founding. What it puts into the player's own sections is never stored; only sections that play changes later are. All
/// else that it changes is forgotten. Its luck must come from <see cref="GameServer.Luck"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MakesInhabitantAttribute : Attribute;
