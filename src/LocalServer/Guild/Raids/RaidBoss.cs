using LocalServer.Battle;
using LocalServer.World;

namespace LocalServer.Guild.Raids;

/// <summary>A line of raids.table.</summary>
public sealed record RaidBoss(int Kind, int Stars, int Strength, int Scrolls, int PrizeTier)
{
    /// <summary>
    /// The whole boss lasts this many fights of a party that is its match, and more with each member: a founder alone can slay it
    /// in an hour, and a full hall has something to do.
    /// </summary>
    private const double FewestLives = 4, LivesPerMember = 0.7;

    /// <summary>Each level's share of the boss's strength, and the most mana that it costs.</summary>
    private static readonly (double Share, int Mana)[] Steps = [(0.45, 10), (0.7, 15), (1, 20), (1.4, 25), (2, 30)];

    /// <summary>The weakest first.</summary>
    public static IReadOnlyList<RaidBoss> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Guild", "raids.table")).Select((row, index) =>
        new RaidBoss(row.Number("boss"), index + 1, row.Number("strength"), row.Number("scrolls"), row.Number("prize")))];

    public IReadOnlyList<LairLevel> Levels => [.. Steps.Select((step, index) => new LairLevel(index + 1, (int)(Strength * step.Share), step.Mana))];

    public static RaidBoss Of(int kind) => All.FirstOrDefault(boss => boss.Kind == kind) ?? throw new Refusal(ErrorCode.NotThere);

    public Boss Make(int members) => Boss.Of(Kind, level: Stars * 10, Strength, FewestLives + LivesPerMember * members);
}
