using System.Diagnostics;
using System.Globalization;

namespace Tools.Bench;

/// <summary>
/// The longest frame between a tap and its screen, over the main screens of all subsystems, with pictures from an earlier run.
/// Asked for by its full name it also tells the slowest screens.
/// </summary>
internal sealed class SlowestOpening : Figure
{
    private const int Told = 12;

    public override string Name => "slowest_opening";

    public override double Measure() => Measure(tellsWorst: false);

    public override double MeasureAndExplain() => Measure(tellsWorst: true);

    /// <summary>What the lines "name value" of a browsing program say.</summary>
    internal static List<(string Name, double Value)> Browse(params string[] words)
    {
        var values = new List<(string, double)>();
        using Process run = AnotherRun.Start([BrowseRun.Verb, .. words], isRead: true);
        while (run.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(' ') is [var name, var value])
                values.Add((name, double.Parse(value, CultureInfo.InvariantCulture)));
        }

        run.WaitForExit();
        return run.ExitCode == 0 ? values : throw new InvalidOperationException($"Browsing ended with {run.ExitCode}");
    }

    private static double Measure(bool tellsWorst)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-bench-");
        try
        {
            // The first run paints the pictures.
            Browse(folder.FullName);
            List<(string Name, double Value)> openings = Browse(folder.FullName);
            openings.Sort((a, b) => b.Value.CompareTo(a.Value));
            foreach ((string name, double value) in tellsWorst ? openings.Take(Told) : [])
                Console.Error.WriteLine($"{value,6:0} ms {name}");
            return openings[0].Value;
        }
        finally
        {
            folder.Delete(true);
        }
    }
}
