namespace LocalServer.Players;

/// <summary>
/// Makes a public static method (<see cref="EarlierDay"/> day) take over what its subsystem has given a player on that day, so that nobody has it
/// twice. <see cref="Storage.EarlierGame"/> tells when.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TakesOverAttribute : Attribute;
