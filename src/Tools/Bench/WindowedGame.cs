using System.Diagnostics;

namespace Tools.Bench;

/// <summary>The real program in a window on a virtual screen, which has no graphics card. Its starts share a data folder.</summary>
internal sealed class WindowedGame : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-bench-");
    private readonly VirtualScreen screen = new();

    /// <summary>The options that have the program keep its game in the shared folder.</summary>
    public string[] InFolder => ["--data", folder.FullName];

    public Process Start(params string[] options)
    {
        var start = new ProcessStartInfo(FindProgram(), options) { RedirectStandardOutput = true };
        screen.Invite(start);
        return Process.Start(start)!;
    }

    public void Dispose()
    {
        screen.Dispose();
        folder.Delete(true);
    }

    /// <summary>The newest build of the game's program, in the same kind of folder as this one.</summary>
    private static string FindProgram()
    {
        string builds = Path.GetFullPath("../../../../../Desktop/bin/Release", AppContext.BaseDirectory);
        return Directory.EnumerateFiles(builds, "valmoor", SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)
            ?? throw new FileNotFoundException($"No program was built in {builds}");
    }
}
