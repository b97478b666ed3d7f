namespace LocalServer.Requests;

/// <summary>
/// Makes a public static method (<see cref="Request"/> request, JsonObject reply) the answer to the action of this name.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ActionAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    /// <summary>Set for the few actions that a client sends before it has signed in.</summary>
    public bool BeforeSignIn { get; init; }
}
