namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn) put right what an earlier version has left in a realm.
/// <see cref="Storage.EarlierGame"/> tells when.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MendsRealmAttribute : Attribute;
