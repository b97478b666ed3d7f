using LocalServer.Battle;
using LocalServer.World;

namespace LocalServer.Quests.Dragons;

/// <summary>A dragon of the nest. It comes back stronger each time it is beaten.</summary>
/// <param name="Kind">Its line of the boss table.</param>
/// <param name="Strength">Of a party for which it is a match in the first battle.</param>
/// <param name="Hoard">The loot table from which each victory draws.</param>
public sealed record Dragon(int Kind, int Strength, int Tickets, string Hoard)
{
    public const int Ticket = 10301;
    public const int RunsADay = 3;

    private const double Growth = 1.25;

    public static IReadOnlyList<Dragon> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "dragons.table"))
            .Select(row => new Dragon(row.Number("kind"), row.Number("strength"), row.Number("tickets"), row["hoard"])),
    ];

    /// <summary>Under which its tries of the day are counted.</summary>
    public string Mode => FormattableString.Invariant($"dragon {Kind}");

    /// <summary>The dragon as it stands after this many defeats. It isn't released.</summary>
    public Boss After(int defeats) => Boss.Of(Kind, level: defeats + 1, (int)Math.Min(Strength * Math.Pow(Growth, defeats), int.MaxValue));
}
