namespace LocalServer.GuildWar.Classes;

/// <param name="Class">0 for a shared talent.</param>
/// <param name="Step">Per cent that each level gives.</param>
public sealed record Talent(int Id, int Class, TalentKind Kind, TalentEffect Effect, int Step)
{
    public const int MaxLevel = 10;

    /// <summary>Class coins that reaching a level costs, before reductions.</summary>
    public static int CostOf(int level) => 50 * level * level;

    /// <summary>Seconds that reaching a level takes, before reductions.</summary>
    public static int SecondsOf(int level) => 120 * level * level;

    public static int ClassLevelFor(int level) => 2 * level - 1;
}
