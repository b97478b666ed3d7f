namespace LocalServer.Players;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player) take a player out of its subsystem's realm records, such as a
/// guild or a board. It is called just before they move to another realm or begin anew.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OnLeavingAttribute : Attribute;
