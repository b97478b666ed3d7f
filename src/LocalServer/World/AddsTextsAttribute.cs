namespace LocalServer.World;

/// <summary>
/// Makes a public static method (<see cref="TextBook"/> texts) put figures into texts for which the client has none: a price, a
/// limit or a level. It runs once for each language.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsTextsAttribute : Attribute;
