using System.Diagnostics;
using System.Globalization;
using Host;

namespace Tools.Bench;

/// <summary>Prints a line for each figure, "name value unit". Words given as arguments choose the names that have them.</summary>
internal static class BenchVerb
{
    /// <summary>Measures the one figure of this name, in this process.</summary>
    public const string OneFigure = "figure";

    public static int Run(string[] words)
    {
        EngineFonts.Register();
        int failed = FindFigures()
            .Where(figure => words.Length == 0 || words.Any(word => figure.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            .Count(figure => !(figure.StartsGame ? RunAlone(figure) : Run(figure, words.Contains(figure.Name))));
        return failed == 0 ? 0 : 1;
    }

    public static int RunOne(string[] words)
    {
        EngineFonts.Register();
        return Run(FindFigures().Single(figure => figure.Name == words[0])) ? 0 : 1;
    }

    private static bool Run(Figure figure, bool explains = false)
    {
        World.Reset();
        try
        {
            string value = (explains ? figure.MeasureAndExplain() : figure.Measure()).ToString("0.###", CultureInfo.InvariantCulture);
            Console.WriteLine($"{figure.Name} {value} {figure.Unit}");
            return true;
        }
        catch (Exception exception)
        {
            Console.Error.WriteLine($"{figure.Name} failed: {exception}");
            return false;
        }
        finally
        {
            World.Reset();
        }
    }

    private static bool RunAlone(Figure figure)
    {
        using Process run = AnotherRun.Start([OneFigure, figure.Name]);
        run.WaitForExit();
        return run.ExitCode == 0;
    }

    private static IEnumerable<Figure> FindFigures() => typeof(Figure).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Figure)) && !type.IsAbstract)
        .Select(type => (Figure)Activator.CreateInstance(type)!)
        .OrderBy(figure => figure.Name, StringComparer.Ordinal);
}
