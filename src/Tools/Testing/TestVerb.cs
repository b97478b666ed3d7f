using System.Diagnostics;

namespace Tools.Testing;

/// <summary>./test: runs the test classes in several processes side by side, one after another within each.</summary>
internal static class TestVerb
{
    /// <param name="words">Only tests with one of these in their full names; none for all.</param>
    public static int Run(string[] words)
    {
        long start = Stopwatch.GetTimestamp();
        // Reviews must find everything after all tests, and know that they come last.
        Environment.SetEnvironmentVariable("VALMOOR_TESTS", words.Length == 0 ? "all" : "some");
        var times = new ClassTimes();
        var classes = TestProgram.FindAll().AsParallel().SelectMany(program => program.List(words)).ToArray();
        var report = new TestReport(classes.Length, tellsAll: words.Length > 0);
        if (classes.Length == 0)
        {
            Console.WriteLine(words.Length == 0 ? "There are no tests." : $"No test has \"{string.Join("\" or \"", words)}\" in its name.");
            report.PrintCounts();
            return 1;
        }

        foreach (var round in classes.GroupBy(IsReview).OrderBy(round => round.Key))
            RunRound([.. round], report, times);
        times.Save();
        Console.WriteLine($"{classes.Length} {(classes.Length == 1 ? "class" : "classes")} in {Stopwatch.GetElapsedTime(start).TotalSeconds:f0} s");
        report.PrintCounts();
        return report.Failed == 0 && report.Passed > 0 ? 0 : 1;
    }

    /// <summary>Classes named "...Review" look at what all others have left behind, so they come last.</summary>
    private static bool IsReview(TestClass tests) => tests.Name.EndsWith("Review", StringComparison.Ordinal);

    private static void RunRound(TestClass[] classes, TestReport report, ClassTimes times)
    {
        int workers = Math.Min(Environment.ProcessorCount, classes.Length);
        var queue = new TestQueue(classes, times, workers);
        var running = Enumerable.Range(0, workers)
            .Select(_ => Task.Factory.StartNew(() => Work(queue, report, times), TaskCreationOptions.LongRunning)).ToArray();
        Task.WaitAll(running);
    }

    private static void Work(TestQueue queue, TestReport report, ClassTimes times)
    {
        while (queue.TakeSome() is { Count: > 0 } classes)
            queue.GiveBack(new TestProcess(classes, report, times).Run());
    }
}
