namespace LocalServer.Battle;

/// <summary>
/// Makes a public static method (<see cref="Request"/> request, <see cref="Boss"/> boss, JsonObject reply) add to the versus
/// screen of this mode's bosses, for instance a limit of cost. A mode that adds nothing needs none.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class BossVersusAttribute(string mode) : Attribute
{
    public string Mode { get; } = mode;
}
