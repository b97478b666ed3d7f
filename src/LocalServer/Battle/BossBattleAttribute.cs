namespace LocalServer.Battle;

/// <summary>
/// Makes a public static method (<see cref="Request"/> request, <see cref="Boss"/> boss, JsonObject reply) answer
/// "PVEService.battle" for the bosses of this mode. The boss is there and admits the player; the method takes the cost, fights
/// and rewards.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class BossBattleAttribute(string mode) : Attribute
{
    public string Mode { get; } = mode;
}
