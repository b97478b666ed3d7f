namespace LocalServer.Battle;

/// <summary>
/// Makes a public static method (<see cref="Request"/> request, JsonObject reply) answer "VSService.getVSInfo" when the request
/// has all these parameters. Of several that fit, the one that names the most answers. The player's parties are in the reply
/// already; the method adds the opponent, and may replace them.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class VersusAttribute(params string[] parameters) : Attribute
{
    public IReadOnlyList<string> Parameters { get; } = parameters;
}
