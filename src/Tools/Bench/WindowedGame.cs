using System.Diagnostics;

namespace Tools.Bench;

/// <summary>The real program in a window on a virtual screen, which has no graphics card. Its starts share a data folder.</summary>
internal sealed class WindowedGame : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("valmoor-bench-");
    private readonly Process screen = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x720x24", "-nolisten", "tcp"])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;
    private readonly string display;

    public WindowedGame() => display = ":" + screen.StandardOutput.ReadLine();

    /// <summary>The options that have the program keep its game in the shared folder.</summary>
    public string[] InFolder => ["--data", folder.FullName];

    public Process Start(params string[] options)
    {
        var start = new ProcessStartInfo(FindProgram(), options) { RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = display;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        return Process.Start(start)!;
    }

    public void Dispose()
    {
        screen.Kill();
        screen.WaitForExit();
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
