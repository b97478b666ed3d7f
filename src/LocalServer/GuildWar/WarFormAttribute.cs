namespace LocalServer.GuildWar;

/// <summary>
/// Makes a public static method (<see cref="Request"/>, <see cref="JsonObject"/> reply) one war's form of an action that both wars
/// send. It gets the requests that have this parameter.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class WarFormAttribute(string action, string parameter) : Attribute
{
    public string Action { get; } = action;

    public string Parameter { get; } = parameter;
}
