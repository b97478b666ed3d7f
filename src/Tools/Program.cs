using Tools.Bench;
using Tools.Testing;

namespace Tools;

/// <summary>The developers' tools: tools VERB ARGUMENTS.</summary>
internal static class Program
{
    private static readonly Dictionary<string, Func<string[], int>> Verbs = new()
    {
        ["bench"] = BenchVerb.Run,
        [BenchVerb.OneFigure] = BenchVerb.RunOne,
        [BootRun.Verb] = BootRun.Run,
        [BrowseRun.Verb] = BrowseRun.Run,
        ["sheet"] = Sheet.Run,
        ["shot"] = Shot.Run,
        ["test"] = TestVerb.Run,
    };

    private static int Main(string[] arguments)
    {
        if (arguments.Length > 0 && Verbs.TryGetValue(arguments[0], out var run))
            return run(arguments[1..]);
        Console.Error.WriteLine($"tools {string.Join('|', Verbs.Keys)} ...");
        return 2;
    }
}
