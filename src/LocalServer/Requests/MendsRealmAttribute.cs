namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn) put right what an earlier version has left in a realm.
/// <see cref="Storage.EarlierGame"/> runs it once in each game.
/// </summary>
/// <param name="name">What is put right. Games remember it, so it never changes, and no other share may have it.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MendsRealmAttribute(string name) : Attribute
{
    public string Name => name;
}
