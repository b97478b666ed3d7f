using System.Diagnostics;

namespace Tools.Bench;

/// <summary>
/// From the program's start until the home screen has its data, for a returning player. Each run is a program of its own,
/// for most of the time goes into what happens once.
/// </summary>
internal sealed class BootToHome : Figure
{
    private const int Runs = 3;

    public override string Name => "boot_to_home";

    public override double Measure()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-bench-");
        try
        {
            // The first start fills the caches.
            Boot(folder.FullName);
            return Enumerable.Range(0, Runs).Select(_ => Boot(folder.FullName)).Order().ElementAt(Runs / 2);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static double Boot(string folder)
    {
        string program = Environment.ProcessPath!;
        string[] arguments = [BootRun.Verb, folder];
        if (Path.GetFileNameWithoutExtension(program) == "dotnet")
            arguments = [typeof(BootRun).Assembly.Location, .. arguments];
        long start = Stopwatch.GetTimestamp();
        using Process game = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line != BootRun.Home)
                continue;
            double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            game.WaitForExit();
            return milliseconds;
        }

        throw new InvalidOperationException("The game didn't get to its home screen");
    }
}
