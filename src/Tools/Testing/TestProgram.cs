using System.Diagnostics;
using System.Text.Json;

namespace Tools.Testing;

/// <summary>The built program of a test project.</summary>
internal sealed record TestProgram(string Location)
{
    private const string Folder = "tests";

    public static IEnumerable<TestProgram> FindAll() =>
        from project in Directory.EnumerateFiles(Folder, "*.csproj", SearchOption.AllDirectories)
        let built = Path.Combine(Path.GetDirectoryName(project)!, "bin", "Debug")
        where Directory.Exists(built)
        let file = Directory.EnumerateFiles(built, Path.GetFileNameWithoutExtension(project) + ".dll", SearchOption.AllDirectories)
            .MaxBy(File.GetLastWriteTimeUtc)
        where file != null
        select new TestProgram(file);

    /// <summary>Its classes, with the methods whose full names contain one of the words.</summary>
    public IReadOnlyList<TestClass> List(string[] words)
    {
        using var process = Start("-list", "methods/json");
        var complaints = process.StandardError.ReadToEndAsync();
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        // Colour codes may follow the list.
        string list = output[..(output.LastIndexOf(']') + 1)];
        if (process.ExitCode != 0 || list == "")
            throw new InvalidOperationException($"{Location} doesn't list its tests: {output}{complaints.Result}");
        return JsonSerializer.Deserialize<string[]>(list)!
            .GroupBy(method => method[..method.LastIndexOf('.')])
            .Select(methods => Choose(methods.Key, [.. methods], words))
            .Where(chosen => chosen.Methods.Count > 0)
            .ToArray();
    }

    public Process Start(params IEnumerable<string> arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Location, "-noColor", .. arguments])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        // Many tests gather complaints in a list, which has to be empty. By itself the framework shows 50 letters of each.
        start.Environment["XUNIT_PRINT_MAX_STRING_LENGTH"] = "500";
        start.Environment["XUNIT_PRINT_MAX_ENUMERABLE_LENGTH"] = "20";
        return Process.Start(start)!;
    }

    private TestClass Choose(string name, string[] methods, string[] words)
    {
        string[] chosen =
            Array.FindAll(methods, method => words.Length == 0 || words.Any(word => method.Contains(word, StringComparison.OrdinalIgnoreCase)));
        return new TestClass(this, name, chosen, chosen.Length == methods.Length);
    }
}
