using System.Diagnostics;

namespace Tools.Bench;

/// <summary>A display that exists in memory only, for programs with a window.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process server =
        Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x720x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

    private readonly string name;

    public VirtualScreen()
    {
        // Otherwise it would stand still once it has said more than anybody has read.
        server.BeginErrorReadLine();
        name = ":" + server.StandardOutput.ReadLine();
    }

    /// <summary>What a program needs to know to open its window here, and to play its sounds to nobody.</summary>
    public void Invite(ProcessStartInfo program)
    {
        program.Environment["DISPLAY"] = name;
        program.Environment["SDL_VIDEO_DRIVER"] = "x11";
        program.Environment["SDL_AUDIO_DRIVER"] = "dummy";
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
