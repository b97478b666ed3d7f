using Tour;

namespace Game.Tests.WildPlay;

/// <summary>What the random plays share: where they begin, and what none of them may end in.</summary>
internal static class Plays
{
    /// <summary>As many seeds in a row as there are stops begin once at each, and neighbours far from each other.</summary>
    private const int Stride = 7919;

    /// <summary>Longer than any answer is held back, and than a request waits for one.</summary>
    private const float CalmSeconds = 32;

    /// <summary>The module that lies on top; empty when there is none.</summary>
    public static string Top => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() ?? "";

    public static ModuleMediator? TopModule => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule(0) as ModuleMediator;

    private static string? AskedFor => Environment.GetEnvironmentVariable("VALMOOR_SEEDS");

    /// <summary>All stops, or those with one of the words of VALMOOR_PLACES in their names.</summary>
    private static IReadOnlyList<Stop> Places { get; } = Environment.GetEnvironmentVariable("VALMOOR_PLACES") is { } words
        ? [.. Stop.All.Where(stop => words.Split(' ').Any(word => stop.Name.Contains(word, StringComparison.Ordinal)))]
        : Stop.All;

    /// <summary>The seeds that VALMOOR_SEEDS asks for, such as "7" or "100-400", or the usual ones.</summary>
    public static IEnumerable<TheoryDataRow<int>> SeedsOr(string usual) => Read(AskedFor ?? usual).Select(seed => new TheoryDataRow<int>(seed));

    /// <summary>The same with the stop where each begins.</summary>
    public static IEnumerable<TheoryDataRow<string, int>> StopsOr(IEnumerable<(string Stop, int Seed)> usual) =>
        (AskedFor is { } seeds ? Read(seeds).Select(seed => (Stop: StopOf(seed).Name, Seed: seed)) : usual)
        .Select(game => new TheoryDataRow<string, int>(game.Stop, game.Seed));

    public static Stop StopOf(int seed) => Places[(int)((long)seed * Stride % Places.Count)];

    /// <summary>
    /// Lets somebody play in place of a stop's own steps. The server may refuse what was never meant to be asked; all else is a fault.
    /// </summary>
    public static void Hold(Stop start, Action<Visit> play)
    {
        string[] faults =
            [.. (start with { Way = play }).Walk(new TourOptions()).Where(fault => !fault.Contains(" was refused with ", StringComparison.Ordinal))];
        Assert.True(faults.Length == 0, $"From {start.Name}:\n{string.Join('\n', faults)}");
    }

    /// <summary>From now on every answer arrives, and those that were held back have come.</summary>
    public static void Calm(Visit visit)
    {
        visit.Server.Trouble.Clear();
        visit.Game.Step(CalmSeconds);
    }

    /// <summary>
    /// Goes to a stop once more; false where the player has used up what its steps count on. What the game does wrong on the way is
    /// among the visit's faults.
    /// </summary>
    public static bool ComesBackTo(Stop stop, Visit visit)
    {
        try
        {
            visit.GoTo(stop);
            return true;
        }
        catch (Exception)
        {
            return false;
        }
    }

    private static IEnumerable<int> Read(string seeds)
    {
        int[] ends = [.. seeds.Split('-').Select(int.Parse)];
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
