using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools.Bench;

/// <summary>From the start of the real program until its window shows the loading screen. The window is on a virtual screen.</summary>
internal sealed partial class FirstPicture : Figure
{
    private const int Runs = 5;

    public override string Name => "first_picture";

    public override double? Most => 1_000;

    public override double Measure()
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-bench-");
        using var screen = new VirtualScreen();
        try
        {
            // The first start fills the caches.
            Start(folder.FullName, screen);
            return Enumerable.Range(0, Runs).Select(_ => Start(folder.FullName, screen)).Order().ElementAt(Runs / 2);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static double Start(string folder, VirtualScreen screen)
    {
        var start = new ProcessStartInfo(FindProgram(), ["--data", folder, "--times", "--frames", "10"]) { RedirectStandardOutput = true };
        screen.Invite(start);
        using Process program = Process.Start(start)!;
        string said = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return FirstPictureLine().Match(said) is { Success: true } line
            ? double.Parse(line.Groups[1].Value, CultureInfo.InvariantCulture)
            : throw new InvalidOperationException($"The program showed no picture: {said}");
    }

    /// <summary>The newest build of the game's program, in the same kind of folder as this one.</summary>
    private static string FindProgram()
    {
        string builds = Path.GetFullPath("../../../../../Desktop/bin/Release", AppContext.BaseDirectory);
        return Directory.EnumerateFiles(builds, "valmoor", SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)
            ?? throw new FileNotFoundException($"No program was built in {builds}");
    }

    [GeneratedRegex("first picture ([0-9]+) ms")]
    private static partial Regex FirstPictureLine();
}
