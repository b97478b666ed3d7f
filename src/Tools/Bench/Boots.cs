using System.Diagnostics;
using System.Globalization;

namespace Tools.Bench;

/// <summary>
/// Some starts of the game by a returning player, for the figures that look at them. Each is a program of its own, for most
/// of the time goes into what happens once.
/// </summary>
internal static class Boots
{
    private const int Runs = 3;

    private static readonly Lazy<Boot[]> Measured = new(Run);

    public static double Median(Func<Boot, double> figure) => Measured.Value.Select(figure).Order().ElementAt(Runs / 2);

    private static Boot[] Run()
    {
        var folder = Directory.CreateTempSubdirectory("valmoor-bench-");
        try
        {
            // The first start fills the caches.
            Start(folder.FullName);
            return Enumerable.Range(0, Runs).Select(_ => Start(folder.FullName)).ToArray();
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static Boot Start(string folder)
    {
        long start = Stopwatch.GetTimestamp();
        using var game = AnotherRun.Start([BootRun.Verb, folder], isRead: true);
        double toHome = 0;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line == BootRun.Home)
            {
                toHome = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
            else if (toHome > 0 && double.TryParse(line, CultureInfo.InvariantCulture, out double slowest))
            {
                // At its end it still writes into the folder.
                game.WaitForExit();
                return new Boot(toHome, slowest);
            }
        }

        throw new InvalidOperationException("The game didn't get to its home screen");
    }

    /// <summary>In milliseconds.</summary>
    /// <param name="ToHome">From the program's start until the home screen has its data.</param>
    /// <param name="SlowestFrame">Of those in which the home screen opens.</param>
    public readonly record struct Boot(double ToHome, double SlowestFrame);
}
