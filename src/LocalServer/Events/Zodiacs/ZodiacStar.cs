using LocalServer.World;

namespace LocalServer.Events.Zodiacs;

/// <summary>A line of the zodiac's table.</summary>
public sealed record ZodiacStar(int Sign, int Number, int[] Cards, int Seal, int Level, int Strength, int Gold)
{
    public static IReadOnlyList<ZodiacStar> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Events", "zodiac.table")).Select(row => new ZodiacStar(
            row.Number("sign"), row.Number("star"), Array.ConvertAll(row["cards"].Split(' '), int.Parse),
            row.Number("seal"), row.Number("level"), row.Number("strength"), row.Number("gold"))),
    ];

    public string Key => FormattableString.Invariant($"{Sign}_{Number}");
}
