namespace LocalServer.Pvp.Leaderboards;

/// <summary>Makes a public static method <see cref="Leaderboard"/> (<see cref="Turn"/> turn) a tab of the leaderboards.</summary>
/// <param name="type">
/// Tabs stand in the order of their types. Divided by 10,000 it tells the client how to show a score: 0 to 2 as it is, 3 as
/// "map_quest", 4 as a deck rank.
/// </param>
/// <param name="key">The texts are "leader.KEY.tab" and "leader.KEY.score".</param>
/// <param name="icon">A sprite of the client.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LeaderboardAttribute(int type, string key, string icon) : Attribute
{
    public int Type { get; } = type;

    public string Key { get; } = key;

    public string Icon { get; } = icon;
}
