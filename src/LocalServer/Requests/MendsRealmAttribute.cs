namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn) put right what earlier versions have left in a realm. It runs once for each saved game,
/// and can go when nobody opens one of these versions any more.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MendsRealmAttribute : Attribute;
