using System.Diagnostics;
using System.Text;

namespace Tools.Testing;

/// <summary>Counts results and prints each failure when it happens. Any number of threads may use it.</summary>
/// <param name="classes">How many classes there are to run.</param>
/// <param name="tellsAll">Prints what passed tests have written, too.</param>
internal sealed class TestReport(int classes, bool tellsAll)
{
    private readonly Lock printing = new();
    private readonly Dictionary<string, int> skipped = [];
    private readonly long start = Stopwatch.GetTimestamp();
    private int finished;

    public int Passed { get; private set; }

    public int Failed { get; private set; }

    public void Pass(string test, string output)
    {
        lock (printing)
        {
            Passed++;
            if (tellsAll && output.Trim().Length > 0)
                Console.WriteLine($"{test} wrote:\n{Indent(output)}");
        }
    }

    public void Skip(string reason)
    {
        lock (printing)
            skipped[reason] = skipped.GetValueOrDefault(reason) + 1;
    }

    /// <param name="stack">Only the project's own lines are shown.</param>
    public void Fail(string test, string message, string stack = "", string output = "")
    {
        var text = new StringBuilder($"FAILED {test}\n").Append(Indent(message));
        text.Append(Indent(string.Join('\n', stack.Split('\n').Where(IsOurs).Select(Shorten))));
        if (output.Trim().Length > 0)
            text.Append("    It wrote:\n").Append(Indent(output));
        lock (printing)
        {
            Failed++;
            Console.WriteLine(text);
        }
    }

    /// <summary>Tells after each tenth of the classes how far the run has come.</summary>
    public void FinishClass()
    {
        lock (printing)
        {
            finished++;
            if (classes >= 20 && finished * 10 / classes > (finished - 1) * 10 / classes && finished < classes)
                Console.WriteLine($"{finished * 10 / classes * 10} % of the classes after {Stopwatch.GetElapsedTime(start).TotalSeconds:f0} s");
        }
    }

    /// <summary>The line that ends every run.</summary>
    public void PrintCounts()
    {
        foreach ((string reason, int count) in skipped)
            Console.WriteLine($"Skipped {count}: {reason}");
        string rest = skipped.Count == 0 ? "" : $", {skipped.Values.Sum()} skipped";
        Console.WriteLine($"{Passed} passed, {Failed} failed{rest}");
    }

    // Lines of the framework and of packages name no file that is here.
    private static bool IsOurs(string line) => line.Contains(" in " + Environment.CurrentDirectory, StringComparison.Ordinal);

    private static string Shorten(string line) => line.Trim().Replace(Environment.CurrentDirectory + Path.DirectorySeparatorChar, "");

    private static string Indent(string text) =>
        string.Concat(text.Split('\n').Where(line => line.Trim().Length > 0).Select(line => $"    {line.TrimEnd()}\n"));
}
