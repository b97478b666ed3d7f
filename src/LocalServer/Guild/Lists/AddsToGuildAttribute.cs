namespace LocalServer.Guild.Lists;

/// <summary>
/// Makes a public static method (<see cref="Turn"/> turn, <see cref="GuildRecord"/> guild, JsonObject item) add to a guild as
/// lists show it. The league standings are sorted by the "stage", "winTimes" and "lastFeat" that come from there.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsToGuildAttribute : Attribute;
