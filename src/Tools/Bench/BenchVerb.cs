using System.Diagnostics;
using Host;

namespace Tools.Bench;

/// <summary>
/// Prints a line for each figure, "name value unit", and says at the end which of them break their limits. Words given as
/// arguments choose the names that have them. The exit code is 1 if one couldn't be measured, 2 if one breaks its limit, and 3 if
/// that is an exact one.
/// </summary>
internal static class BenchVerb
{
    /// <summary>Measures the one figure of this name, in this process.</summary>
    public const string OneFigure = "figure";

    // In this order they are also the exit codes.
    private enum Outcome { Fine, Failed, BreaksLimit, BreaksExactLimit }

    public static int Run(string[] words)
    {
        Figure[] figures = [.. FindFigures()];
        if (Array.Find(words, word => !Array.Exists(figures, figure => IsMeant(figure, word))) is { } unknown)
        {
            Console.Error.WriteLine(
                $"No figure has \"{unknown}\" in its name. There are {string.Join(", ", figures.Select(figure => figure.Name))}.");
            return (int)Outcome.Failed;
        }

        EngineFonts.Register();
        var outcomes = figures
            .Where(figure => words.Length == 0 || words.Any(word => IsMeant(figure, word)))
            .ToLookup(figure => figure.StartsGame ? RunAlone(figure) : Run(figure, words.Contains(figure.Name)));
        Figure[] broken = [.. outcomes[Outcome.BreaksLimit].Where(IsBelieved)];
        foreach (var figure in broken)
            Console.Error.WriteLine($"{figure.Name} breaks its limit: {TellLimit(figure)}");
        if (outcomes.Contains(Outcome.Failed))
            return (int)Outcome.Failed;
        if (Array.Exists(broken, static figure => figure.IsExact))
            return (int)Outcome.BreaksExactLimit;
        return (int)(broken.Length > 0 ? Outcome.BreaksLimit : Outcome.Fine);
    }

    public static int RunOne(string[] words)
    {
        EngineFonts.Register();
        return (int)Run(FindFigures().Single(figure => figure.Name == words[0]));
    }

    private static bool IsMeant(Figure figure, string word) => figure.Name.Contains(word, StringComparison.OrdinalIgnoreCase);

    private static Outcome Run(Figure figure, bool explains = false)
    {
        World.Reset();
        try
        {
            double value = explains ? figure.MeasureAndExplain() : figure.Measure();
            Console.WriteLine(FormattableString.Invariant($"{figure.Name} {value:0.###} {figure.Unit}"));
            return figure.Allows(value) ? Outcome.Fine : Outcome.BreaksLimit;
        }
        catch (Exception exception)
        {
            Console.Error.WriteLine($"{figure.Name} failed: {exception}");
            return Outcome.Failed;
        }
        finally
        {
            World.Reset();
        }
    }

    private static Outcome RunAlone(Figure figure)
    {
        using var run = AnotherRun.Start([OneFigure, figure.Name]);
        run.WaitForExit();
        return Enum.IsDefined((Outcome)run.ExitCode) ? (Outcome)run.ExitCode : Outcome.Failed;
    }

    /// <summary>Whether a limit is really broken. Other programs on the machine spoil most figures now and then.</summary>
    private static bool IsBelieved(Figure figure)
    {
        for (int i = 0; i < figure.Repeats; i++)
        {
            Console.Error.WriteLine($"{figure.Name} is measured again, for it should be {TellLimit(figure)}");
            if (RunAlone(figure) == Outcome.Fine)
                return false;
        }

        if (figure.IsExact || !BusyMachine.IsBusy())
            return true;
        Console.Error.WriteLine($"{figure.Name} should be {TellLimit(figure)}, but this machine is too busy to tell");
        return false;
    }

    private static string TellLimit(Figure figure) =>
        FormattableString.Invariant($"{(figure.Least == null ? "at most" : "at least")} {figure.Most ?? figure.Least} {figure.Unit}");

    private static IEnumerable<Figure> FindFigures() => typeof(Figure).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Figure)) && !type.IsAbstract)
        .Select(type => (Figure)Activator.CreateInstance(type)!)
        .OrderBy(figure => figure.Name, StringComparer.Ordinal);
}
