namespace LocalServer.Players;

/// <summary>
/// Makes a public static method (<see cref="EarlierDay"/> day) take over what its subsystem has given a player on that day, so that nobody has it
/// twice. All of these can go when nobody opens a game of such an early version any more.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TakesOverAttribute : Attribute;
