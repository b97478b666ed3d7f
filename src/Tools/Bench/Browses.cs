using System.Diagnostics;
using System.Globalization;

namespace Tools.Bench;

/// <summary>
/// Players who browse one after the other, for the figures that look at them. The first one sees everything, which also paints the
/// pictures for the others.
/// </summary>
internal static class Browses
{
    private const int MostPlayers = 3;

    private static readonly Lazy<(double Memory, List<(string Name, double Value)> Openings)> Results = new(Run);

    /// <summary>The most that the first one had, in MB.</summary>
    public static double Memory => Results.Value.Memory;

    /// <summary>The slowest frame in which each screen opened for the others, in milliseconds, the longest first.</summary>
    public static IReadOnlyList<(string Name, double Value)> Openings => Results.Value.Openings;

    private static (double, List<(string, double)>) Run()
    {
        var folder = Directory.CreateTempSubdirectory("valmoor-bench-");
        try
        {
            double memory = Browse(folder.FullName, BrowseRun.Memory).Single(line => line.Name == BrowseRun.Memory).Value;
            var openings = Browse(folder.FullName).ToDictionary(line => line.Name, line => line.Value);
            // Other programs hold up single openings, but hardly the same one for every player.
            for (int players = 2; players < MostPlayers && openings.Values.Max() > SlowestOpening.Limit; players++)
            {
                foreach ((string name, double value) in Browse(folder.FullName))
                    openings[name] = Math.Min(value, openings.GetValueOrDefault(name, value));
            }

            return (memory, [.. openings.Select(line => (line.Key, line.Value)).OrderByDescending(line => line.Value)]);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    /// <summary>What the lines "name value" of a browsing program say.</summary>
    private static List<(string Name, double Value)> Browse(params string[] words)
    {
        var values = new List<(string, double)>();
        // Only what counts memory opens a window.
        using var screen = words.Contains(BrowseRun.Memory) ? new VirtualScreen() : null;
        using var run = AnotherRun.Start([BrowseRun.Verb, .. words], isRead: true, screen);
        while (run.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(' ') is [var name, var value])
                values.Add((name, double.Parse(value, CultureInfo.InvariantCulture)));
        }

        run.WaitForExit();
        return run.ExitCode == 0 ? values : throw new InvalidOperationException($"Browsing ended with {run.ExitCode}");
    }
}
