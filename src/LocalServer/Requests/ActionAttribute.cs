using LocalServer.Login;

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

    /// <summary>Set for what a client asks before it has the game's texts, so that it can't show a hint yet.</summary>
    public bool BeforeTexts { get; init; }

    /// <summary>
    /// Set for what is answered even while a player's <see cref="HumanCheck"/> is open: what the client asks by itself, and what it
    /// goes on without waiting for. What comes before the sign-in always is.
    /// </summary>
    public bool DuringHumanCheck { get; init; }
}
