namespace LocalServer.World;

/// <summary>
/// Makes a public static method (<see cref="World"/> world, JsonObject tables) add static tables that are reckoned rather than
/// written down and belong to no <see cref="IWorldBook"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsTablesAttribute : Attribute;
