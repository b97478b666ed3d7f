using System.Diagnostics;
using System.Text;

namespace Desktop.Tests;

/// <summary>The real program on a virtual screen, with a data folder of its own.</summary>
internal sealed class RunningProgram : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("valmoor-data-");
    private readonly StringBuilder complaints = new();
    private readonly StringBuilder words = new();
    private readonly string screenName;
    private readonly Process process;
    private volatile string lastWords = "";

    public RunningProgram(VirtualScreen screen, params string[] options)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "valmoor"), ["--data", data.FullName, .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["DISPLAY"] = screen.Name;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        // Takes the sound and throws it away.
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        screenName = screen.Name;
        process = Process.Start(start)!;
        process.ErrorDataReceived += (_, line) => complaints.AppendLine(line.Data);
        process.BeginErrorReadLine();
        process.OutputDataReceived += (_, line) => Hear(line.Data);
        process.BeginOutputReadLine();
    }

    /// <summary>The last line that the program said.</summary>
    public string LastWords => lastWords;

    /// <summary>Waits for something to appear on the screen.</summary>
    public void WaitFor(Func<bool> condition)
    {
        for (long start = Stopwatch.GetTimestamp(); !condition(); Thread.Sleep(100))
        {
            if (process.HasExited || Stopwatch.GetElapsedTime(start) > Patience)
                Assert.Fail($"It never appeared. The program {(process.HasExited ? $"ended with {process.ExitCode}" : "runs on")}: {complaints}");
        }
    }

    /// <summary>Clicks with the screen's own mouse, as slowly as a hand.</summary>
    public void Click(int x, int y)
    {
        Move($"mousemove {x} {y} mousedown 1");
        Thread.Sleep(100);
        Move("mouseup 1");
    }

    /// <summary>Clicks faster than a hand, as a touch pad does.</summary>
    public void Tap(int x, int y) => Move($"mousemove {x} {y} click 1");

    /// <summary>Asks the program to end, as a closing desktop does, and returns what it said. It must not complain.</summary>
    public string Quit()
    {
        Process.Start("sh", ["-c", $"kill {process.Id}"]).WaitForExit();
        return End();
    }

    /// <summary>Waits until the program has ended, as it was asked to, and returns what it said. It must not complain.</summary>
    public string End(int exitCode = 0)
    {
        Assert.True(process.WaitForExit(Patience), "The program doesn't end when asked to");
        process.WaitForExit();
        Assert.Equal("", complaints.ToString().Trim());
        Assert.Equal(exitCode, process.ExitCode);
        lock (words)
            return words.ToString();
    }

    public void Dispose()
    {
        if (!process.HasExited)
            process.Kill();
        process.WaitForExit();
        process.Dispose();
        data.Delete(true);
    }

    private void Move(string orders)
    {
        var start = new ProcessStartInfo("xdotool", orders) { Environment = { ["DISPLAY"] = screenName } };
        using var mouse = Process.Start(start)!;
        mouse.WaitForExit();
    }

    private void Hear(string? line)
    {
        if (line == null)
            return;
        lastWords = line;
        lock (words)
            words.AppendLine(line);
    }
}
