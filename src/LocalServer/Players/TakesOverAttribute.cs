namespace LocalServer.Players;

/// <summary>
/// Makes a public static method (<see cref="EarlierDay"/> day) take over what earlier versions have saved of a player in another way, or what its
/// subsystem has given them that day, so that nobody has it twice. <see cref="Storage.EarlierGame"/> runs it once in each game.
/// </summary>
/// <param name="name">What is taken over, by its old name: "Garden" or "Garden.Flowers". Games remember it, so it never changes.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TakesOverAttribute(string name) : Attribute
{
    public string Name => name;
}
