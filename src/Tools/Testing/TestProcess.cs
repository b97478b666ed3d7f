using System.Diagnostics;
using System.Text.Json;

namespace Tools.Testing;

/// <summary>One process of a test program with some of its classes.</summary>
internal sealed class TestProcess(IReadOnlyList<TestClass> classes, TestReport report, ClassTimes times)
{
    // No test takes this long, even on a busy machine.
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    private readonly Dictionary<string, TestClass> left = classes.ToDictionary(tests => tests.Name);
    private readonly Dictionary<string, string> running = [];
    private readonly Dictionary<string, Failure> failures = [];
    private readonly List<string> noise = [];
    private TestClass? current;
    private long classStart;
    private bool isFinished;

    /// <summary>Runs them and returns those that a crash kept from starting.</summary>
    public IReadOnlyList<TestClass> Run()
    {
        using var process = classes[0].Program.Start([.. classes.SelectMany(tests => tests.Arguments), "-automated", "async", "-parallel", "none"]);
        process.ErrorDataReceived += (_, line) => Note(line.Data);
        process.BeginErrorReadLine();
        bool hangs = !Listen(process);
        if (hangs)
            process.Kill(entireProcessTree: true);
        process.WaitForExit();
        if (isFinished)
            return [];

        string end = hangs ? $"It did nothing for {Patience.TotalMinutes} minutes." : $"The test program ended with {process.ExitCode}.";
        lock (noise)
            end += "\n" + string.Join('\n', noise.TakeLast(20));
        foreach (string test in running.Values.DefaultIfEmpty(string.Join(", ", left.Keys)))
            report.Fail(test, end);
        // With no test under way the next process would fare no better.
        return running.Count == 0 ? [] : [.. left.Values];
    }

    /// <summary>Follows the run to its end; false when it hangs.</summary>
    private bool Listen(Process process)
    {
        while (true)
        {
            var line = process.StandardOutput.ReadLineAsync();
            if (!line.Wait(Patience))
                return false;
            if (line.Result == null)
                return true;
            if (line.Result.StartsWith("{\"$type\":", StringComparison.Ordinal))
                Hear(JsonDocument.Parse(line.Result).RootElement);
            else
                Note(line.Result);
        }
    }

    private void Hear(JsonElement message)
    {
        string Text(string name) => message.TryGetProperty(name, out var value) ? value.ToString() : "";
        string id = Text("TestUniqueID");
        switch (Text("$type"))
        {
            case "test-class-starting":
                left.Remove(Text("TestClassName"), out current);
                classStart = Stopwatch.GetTimestamp();
                break;
            case "test-class-finished" when current != null:
                times.Measure(current, Stopwatch.GetElapsedTime(classStart).TotalSeconds);
                report.FinishClass();
                break;
            case "test-starting":
                running[id] = Text("TestDisplayName");
                break;
            case "test-passed":
                report.Pass(running.GetValueOrDefault(id, ""), Text("Output"));
                break;
            case "test-skipped":
                report.Skip(Text("Reason"));
                break;
            case "test-failed":
                failures[id] = Failure.Read(message);
                break;
            case "test-finished":
                running.Remove(id, out string? test);
                if (failures.Remove(id, out var failure))
                    report.Fail(test!, failure.Message, failure.Stack, Text("Output"));
                break;
            case "test-assembly-finished":
                isFinished = true;
                break;
            case "error-message" or [.., 'f', 'a', 'i', 'l', 'u', 'r', 'e']:
                var trouble = Failure.Read(message);
                report.Fail(classes[0].Program.Location, trouble.Message, trouble.Stack);
                break;
        }
    }

    private void Note(string? line)
    {
        if (line == null)
            return;
        lock (noise)
            noise.Add(line);
    }

    private sealed record Failure(string Message, string Stack)
    {
        public static Failure Read(JsonElement message) =>
            new(string.Join('\n', Texts(message, "Messages")), string.Join('\n', Texts(message, "StackTraces")));

        private static IEnumerable<string> Texts(JsonElement message, string name) =>
            message.TryGetProperty(name, out var list) ? list.EnumerateArray().Select(text => text.ToString()) : [];
    }
}
