using LocalServer.Battle;
using LocalServer.World;

namespace LocalServer.Towers.WorldBosses;

/// <summary>Where bosses of one grade are found: a line of "grounds.table", which explains the values.</summary>
public sealed record HuntingGround(int Number, int Cost, int Figure, int Level, int Strength, string Scene, int Seals)
{
    /// <summary>The id of the world bosses' place on the map.</summary>
    public const string CityId = "9";

    public static IReadOnlyList<HuntingGround> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Towers", "grounds.table")).Select(row => new HuntingGround(
            row.Number("number"), row.Number("cost"), row.Number("boss"),
            row.Number("level"), row.Number("strength"), row["scene"], row.Number("seals"))),
    ];

    public string Id => FormattableString.Invariant($"{CityId}_{Number}");

    /// <summary>The hardest one whose bosses this party can stand up to.</summary>
    public static HuntingGround For(int strength) => All.LastOrDefault(ground => ground.Strength <= strength) ?? All[0];

    public Boss BossOf(double lives)
    {
        var boss = Boss.Of(Figure, Level, Strength, lives);
        (boss.Place, boss.Type) = (Id, "world");
        return boss;
    }
}
