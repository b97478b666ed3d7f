namespace Game.Battle.Records;

/// <summary>How a battle record names sides and squads.</summary>
public static class BattleSides
{
    public const string Self = "self";
    public const string Rival = "rival";
    public const string Boss = "boss";

    public const int SquadCount = 3;

    private static readonly string[] Squads = ["squad1", "squad2", "squad3"];

    /// <summary>0 to 2; any other name counts as the first squad.</summary>
    public static int ParseSquadIndex(string? name) => Math.Max(Array.IndexOf(Squads, name), 0);

    public static string ParseSquadName(int index) => Squads.ElementAtOrDefault(index) ?? Squads[0];
}
