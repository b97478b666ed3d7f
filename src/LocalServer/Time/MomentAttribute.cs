namespace LocalServer.Time;

/// <summary>
/// Makes a public static method (<see cref="Journey"/> journey) the way to a moment of the realm that tests, the tour and
/// "./play --at" can ask for: "war.battle".
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MomentAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
